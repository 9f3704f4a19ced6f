import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import type { TeamGameRecord } from '@/records/teamPage';

interface GameTileScoreProps extends Pick<TeamGameRecord, 'game' | 'home'> {
  tiny?: boolean;
}

const getScoreColorRef = (goalDifference: number) => {
  if (goalDifference > 0) return 'qualityScaleVeryGoodOnSurfaceContainer';
  return goalDifference < 0 ? 'qualityScaleTerribleOnSurfaceContainer' : 'onSurfaceVariant';
};

/** The game's score. Its color shows whether the team won, drew or lost. */
export const GameTileScore = ({ game: { HomeGoals = 0, AwayGoals = 0 }, home, tiny = false }: GameTileScoreProps) => {
  const colorRef = getScoreColorRef(home ? HomeGoals - AwayGoals : AwayGoals - HomeGoals);
  const score = `${HomeGoals} - ${AwayGoals}`;
  return tiny ? (
    <Label size="large" colorRef={colorRef}>
      {score}
    </Label>
  ) : (
    <Title size="small" colorRef={colorRef}>
      {score}
    </Title>
  );
};
