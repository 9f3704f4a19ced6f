import { ScoringTile } from './ScoringTile';

export default {
  'with decisive actions': (
    <ScoringTile
      vx5Score={72.4}
      decisiveScore={60}
      allAroundScore={12.25}
      position="Goalkeeper"
      stats={{ Goals: 2, AdjustedGoalAssist: 1, CleanSheet: 1, PenaltySave: 1, PenaltySaves: 1, RedCard: 1 }}
    />
  ),
  'without a game': <ScoringTile vx5Score={0} decisiveScore={0} allAroundScore={0} />,
};
