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

/** Whether a player started a game, came on or was missing, and for how long he played. */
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

/** The same with his position in the game, or why he had none. */
export const PlayerStatuses = ({
  playerStats,
  precisePosition = '',
  bench = false,
  outOfGameSheet = false,
}: PlayerStatusesProps) => {
  const translate = useTranslate();
  if (!playerStats) return null;
  const getText = () => {
    if (bench) return translate('playingStatus.sub');
    return outOfGameSheet ? translate('playingStatus.out') : getPrecisePositionText(playerStats, precisePosition);
  };
  return <PlayerInGameStatus playerStats={playerStats} positionText={getText()} />;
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
