import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import {
  getPrecisePositionText,
  getStatusAdditionalData,
  getStatusIconFromStats,
  type InGameStats,
} from './inGameStatus';

interface PlayerInGameStatusProps {
  playerStats: InGameStats;
  positionText?: string;
}

/** A tag that shows whether a player started a game, came on or didn't play, and their playing time. */
export const PlayerInGameStatus = ({ playerStats, positionText }: PlayerInGameStatusProps) => {
  const { icon, backgroundColorRef, colorRef } = getStatusIconFromStats(playerStats);
  return (
    <DefaultTag
      icon={icon}
      label={[positionText, getStatusAdditionalData(playerStats)].filter(Boolean).join(' · ')}
      graphicBackgroundColorRef={backgroundColorRef}
      graphicColorRef={colorRef}
    />
  );
};

interface PlayerStatusesProps {
  playerStats: InGameStats;
  precisePosition?: string;
  bench?: boolean;
  outOfGameSheet?: boolean;
}

/** A player's status in a game, with their position or the reason why they didn't play. */
export const PlayerStatuses = ({
  playerStats,
  precisePosition = '',
  bench = false,
  outOfGameSheet = false,
}: PlayerStatusesProps) => {
  const translate = useTranslate();
  if (!playerStats) return null;
  const getPositionText = () => {
    if (bench) return translate('playingStatus.sub');
    return outOfGameSheet ? translate('playingStatus.out') : getPrecisePositionText(playerStats, precisePosition);
  };
  return <PlayerInGameStatus playerStats={playerStats} positionText={getPositionText()} />;
};

export const PlayerPosition = ({
  playerStats,
  precisePosition,
}: {
  playerStats: InGameStats;
  precisePosition: string;
}) => {
  return <DefaultTag label={getPrecisePositionText(playerStats, precisePosition).toUpperCase()} />;
};
