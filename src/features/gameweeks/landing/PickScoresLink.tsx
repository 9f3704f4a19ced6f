import { Cost } from '@/components/players/Cost';
import { PickScore } from '@/components/players/PickScore';
import { LandingPageTiles } from '@/constants/games';
import { useWrite } from '@/hooks/useWrite';
import { Titled } from '@/kit/text/Titled';
import type { PickScoreRecord } from '@/records/analysis';
import {
  selectGameOfPickScore,
  selectPickScoreSelectedEligibleCompetitionName,
  selectPickScoresTileAnswer,
  selectPickScoresAreNarrowed,
  selectSortedPickScoreForLandingPage,
} from '@/store/analysis/pickScoresSelectors';
import { useAppSelector } from '@/store/store';
import { EmptyTile } from './EmptyTile';
import { PlayerCell } from './PlayerCell';
import { TileOfThree } from './TileOfThree';
import { useTileData } from './useTileData';

/** To the players by how good a choice they are for the gameweek. */
export const PickScoresLink = () => {
  const write = useWrite();
  const answer = useAppSelector(selectPickScoresTileAnswer);
  const pickScores = useAppSelector(selectSortedPickScoreForLandingPage);
  const competitions = useAppSelector(selectPickScoreSelectedEligibleCompetitionName);
  const isNarrowed = useAppSelector(selectPickScoresAreNarrowed);
  return (
    <TileOfThree
      title="gwCenter.landing.gameweekAnalysis"
      page="GameweekAnalysis"
      subtitle={`${write('gwCenter.landing.pickScoreDescription')} ${competitions}`}
      isSubtitleCropped
      to={useTileData(LandingPageTiles.TilePickScores, answer)}
      cells={pickScores.map((item) => (
        <LandingPagePickScore key={item.id} item={item} />
      ))}
      none={
        <EmptyTile title="gwCenter.landing.gameweekAnalysis" narrowedOn={isNarrowed ? 'GameweekAnalysis' : undefined} />
      }
    />
  );
};

const LandingPagePickScore = ({ item: { player, teamId, cost, pickScore } }: { item: PickScoreRecord }) => {
  const write = useWrite();
  const game = useAppSelector((state) => selectGameOfPickScore(state, teamId));
  return (
    <PlayerCell player={player} game={game} isHome={!!game && game.home_team_id === teamId}>
      <Titled title={write('lineupBuilder.selection.legendTitle.cost')}>
        <Cost small cost={cost} />
      </Titled>
      <Titled title={write('lineupBuilder.selection.legendTitle.pickScore')}>
        <PickScore pickScore={pickScore.score} />
      </Titled>
    </PlayerCell>
  );
};
