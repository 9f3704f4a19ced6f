import type { ViewStyle } from 'react-native';
import type { AnimatedStyle } from 'react-native-reanimated';
import { FavoritePlayerIndicator } from '@/components/players/FavoritePlayerIndicator';
import { Sports } from '@/constants/sports';
import { GraphicSheetTopBar } from '@/kit/sheets/GraphicSheetTopBar';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { selectPlayerById } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';

interface FootballPlayerStatsTopBarProps {
  closeModal: () => void;
  playerId: string;
  /** `undefined` until the stats are loaded. */
  playerStats?: FootballPlayerStatsByGameRecord;
  opacityAnimStyle: AnimatedStyle<ViewStyle>;
}

export const FootballPlayerStatsTopBar = ({
  closeModal,
  playerId,
  playerStats,
  opacityAnimStyle,
}: FootballPlayerStatsTopBarProps) => {
  const displayName = useAppSelector((state) => selectPlayerById(state, playerId)?.DisplayName) ?? '';
  return (
    <GraphicSheetTopBar
      closeModal={closeModal}
      title={playerStats?.displayName ?? displayName}
      opacityAnimStyle={opacityAnimStyle}
    >
      <FavoritePlayerIndicator
        mono
        playerId={playerId}
        playerName={playerStats?.playerName ?? displayName}
        sport={Sports.VexaloFootball}
      />
    </GraphicSheetTopBar>
  );
};
