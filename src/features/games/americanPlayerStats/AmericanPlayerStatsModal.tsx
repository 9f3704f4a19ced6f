import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from '@/kit/buttons/IconButton';
import { DragIndicator } from '@/kit/icons/DragIndicator';
import { ScrollArea } from '@/kit/sheets/ScrollArea';
import { ThemedView } from '@/kit/themed/ThemedView';
import { SheetFocusTrap } from '@/platform/SheetFocusTrap';
import type { ListedPlayer } from '@/records/games';
import {
  layout,
  MAIN_CONTAINER_PADDING,
  MODAL_BORDER_TOP,
  MODAL_HEADER_HEIGHT,
  BORDER_RADIUS,
  SPACING,
} from '@/theme/sizes';
import { PlayersAvatarsFlatlist } from './PlayersAvatarsFlatlist';

interface AmericanPlayerStatsModalProps {
  closeModal: () => void;
  players: readonly { id: string; player: ListedPlayer }[];
  /** Id of the player's stats, not of the player. */
  initialPlayerId: string;
  /** Renders the selected player's stats. */
  children: (statsByGameId: string) => ReactNode;
}

/** Modal with a list of players at the top and the selected player's stats below. */
export const AmericanPlayerStatsModal = ({
  closeModal,
  players,
  initialPlayerId,
  children,
}: AmericanPlayerStatsModalProps) => {
  const [initialIndex] = useState(() =>
    Math.max(
      0,
      players.findIndex(({ id }) => id === initialPlayerId),
    ),
  );
  const [index, setIndex] = useState(initialIndex);
  const selectedPlayer = players[index];
  return (
    <ThemedView backgroundColorRef="surface" style={styles.sheet}>
      <SheetFocusTrap onEscape={closeModal} />
      <View style={styles.header}>
        <DragIndicator />
        <View style={styles.close}>
          <IconButton neutral icon="Close" onPress={closeModal} />
        </View>
      </View>
      <ScrollArea>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          {players.length > 0 && (
            <PlayersAvatarsFlatlist initialIndex={initialIndex} players={players} setIndex={setIndex} />
          )}
          {selectedPlayer && (
            <View key={selectedPlayer.id} style={styles.statistics}>
              {children(selectedPlayer.id)}
            </View>
          )}
        </ScrollView>
      </ScrollArea>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: BORDER_RADIUS.large,
    borderTopRightRadius: BORDER_RADIUS.large,
    flex: 1,
    marginTop: MODAL_BORDER_TOP,
    overflow: 'hidden',
  },
  header: { alignItems: 'center', height: MODAL_HEADER_HEIGHT, justifyContent: 'center' },
  close: { left: SPACING.m, position: 'absolute', top: SPACING.m },
  content: { gap: SPACING.l, paddingBottom: layout.bottomInset + SPACING.xl },
  statistics: { gap: SPACING.l, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
