import type { ViewStyle } from 'react-native';
import type { AnimatedStyle } from 'react-native-reanimated';
import { FavoritePlayerIndicator } from '@/components/players/FavoritePlayerIndicator';
import { GraphicSheetTopBar } from '@/kit/sheets/GraphicSheetTopBar';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';

interface FootballPlayerStatsTopBarProps {
  closeModal: () => void;
  playerStats?: FootballPlayerStatsByGameRecord;
  opacityAnimStyle: AnimatedStyle<ViewStyle>;
}

export const FootballPlayerStatsTopBar = ({
  closeModal,
  playerStats,
  opacityAnimStyle,
}: FootballPlayerStatsTopBarProps) => (
  <GraphicSheetTopBar
    closeModal={closeModal}
    title={playerStats?.displayName ?? ''}
    opacityAnimStyle={opacityAnimStyle}
  >
    <FavoritePlayerIndicator mono playerId={playerStats?.playerId ?? ''} playerName={playerStats?.playerName ?? ''} />
  </GraphicSheetTopBar>
);
