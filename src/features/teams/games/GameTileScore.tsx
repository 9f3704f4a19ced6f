import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import type { TeamGameRecord } from '@/records/teamPage';

interface GameTileScoreProps extends Pick<TeamGameRecord, 'game' | 'home'> {
  tiny?: boolean;
}

const getColorRef = (lead: number) => {
  if (lead > 0) return 'qualityScaleVeryGoodOnSurfaceContainer';
  return lead < 0 ? 'qualityScaleTerribleOnSurfaceContainer' : 'onSurfaceVariant';
};

/** The result, in the colour of what it was for the team. */
export const GameTileScore = ({ game: { HomeGoals = 0, AwayGoals = 0 }, home, tiny = false }: GameTileScoreProps) => {
  const colorRef = getColorRef(home ? HomeGoals - AwayGoals : AwayGoals - HomeGoals);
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
