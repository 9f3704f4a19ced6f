import { StyleSheet, View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { Sports } from '@/constants/sports';
import { CardAvatar } from '@/features/lineupBuilder/CardAvatar';
import { usePositionName } from '@/features/lineupBuilder/cards/LineupEmptySummaryCard';
import { useT } from '@/hooks/useT';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { isTextKey } from '@/i18n/translate';
import { IconButton } from '@/kit/buttons/IconButton';
import { Icon } from '@/kit/icons/Icon';
import { WhiteWatermark } from '@/kit/icons/WhiteWatermark';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import { changePosition } from '@/store/lineupBuilder/actions';
import { removeCardFromLineup } from '@/store/lineupBuilder/lineupsSlice';
import {
  selectAverageRemainingPlayerCost,
  selectLineupBuilderSelectedCompetitionRules,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderPositionSelected, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { averageOrUndefined } from '@/utils/playerAverages';
import { getMatchName } from '@/utils/playerNames';

const AVATAR_SIZE = 52;
export const PLAYER_TILE_WIDTH = 60;
/** Height of a player's tile, including the label that extends below the picture. */
export const PLAYER_TILE_HEIGHT = 70;

interface SelectedPlayerProps {
  lineupId: string;
  /** Name of the position, or the slot's index in basketball. */
  position: string | number;
  card: LineupBuilderCardRecord | null;
  isMvp?: boolean;
}

const AddPlayer = () => (
  <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={[styles.avatar, styles.empty]}>
    <View style={styles.mark}>
      <WhiteWatermark color={useThemeColor('transparentInverseSurfaceLow')} opacity={1} width={52} height={73} />
    </View>
    <Icon name="AddCircle" colorRef="onSurfaceVariant" />
  </ThemedView>
);

/** Label below the picture: the card's cost, the average cost left for an empty slot, or the position. */
const LineupPlayerExtraData = ({ card, position }: Pick<SelectedPlayerProps, 'card' | 'position'>) => {
  const translate = useTranslate();
  const isBasketball = useAppSelector(selectLineupBuilderSport) === Sports.VexaloBasketball;
  const isCapped = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.isCapped;
  const averageRemainingCost = useAppSelector(selectAverageRemainingPlayerCost);
  if (card && (isCapped || isBasketball)) return <Cost small cost={averageOrUndefined(card.cost ?? 0)} />;
  if (!isBasketball) {
    const textKey = `playerPositionsShort.${String(position).toLowerCase()}`;
    return (
      <ThemedView backgroundColorRef="surfaceContainerHighest" style={styles.position}>
        <Label size="small">{(isTextKey(textKey) ? translate(textKey) : String(position)).toUpperCase()}</Label>
      </ThemedView>
    );
  }
  if (!isCapped || averageRemainingCost <= 0) return null;
  return (
    <ThemedView backgroundColorRef="surfaceContainer" style={styles.average}>
      <Label size="small" colorRef="onSurfaceVariant">
        {Math.floor(averageRemainingCost)}
      </Label>
    </ThemedView>
  );
};

/** A slot of the lineup. Tapping it selects the slot. */
export const SelectedPlayer = ({ lineupId, position, card, isMvp = false }: SelectedPlayerProps) => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const isSelected = useAppSelector(selectLineupBuilderPositionSelected) === position;
  const isFooterReduced = useAppSelector(({ lineupSelection }) => lineupSelection.isHeaderReduced);
  const playerName = card ? getMatchName(card.player) : '';
  const positionName = usePositionName(position);
  const slotName = typeof position === 'number' ? String(position + 1) : positionName || position;
  return (
    <View collapsable={false} style={styles.tile}>
      <ThemedTouchableOpacity
        role="button"
        aria-label={[slotName, playerName].filter(Boolean).join(', ')}
        aria-selected={isSelected}
        disabled={isFooterReduced}
        backgroundColorRef="transparent"
        borderColorRef={isSelected ? 'primary' : 'transparent'}
        onPress={() => dispatch(changePosition(position))}
        style={styles.frame}
      >
        {card ? <CardAvatar entry={card} style={[styles.avatar, styles.picture]} /> : <AddPlayer />}
        {isMvp && (
          <ThemedView backgroundColorRef="vexaloBrand" style={styles.mvp}>
            <Label size="small" colorRef="white">
              {translate('playerPositions.mvp').toUpperCase()}
            </Label>
          </ThemedView>
        )}
      </ThemedTouchableOpacity>
      <View style={styles.extra}>
        <LineupPlayerExtraData card={card} position={position} />
      </View>
      {card && (
        <ThemedView backgroundColorRef="surfaceContainerHighest" style={styles.remove}>
          <IconButton
            neutral
            small
            closed={['left']}
            icon="Close"
            label={`${t('buttons.delete')}: ${playerName}`}
            disabled={isFooterReduced}
            onPress={() => dispatch(removeCardFromLineup(lineupId, card.card.TokenId))}
          />
        </ThemedView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { height: PLAYER_TILE_HEIGHT, width: PLAYER_TILE_WIDTH },
  frame: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    borderWidth: 2,
    height: PLAYER_TILE_WIDTH,
    justifyContent: 'center',
    width: PLAYER_TILE_WIDTH,
  },
  picture: { borderRadius: BORDER_RADIUS.xs },
  avatar: { height: AVATAR_SIZE, width: AVATAR_SIZE },
  empty: { alignItems: 'center', borderRadius: BORDER_RADIUS.small, justifyContent: 'center', overflow: 'hidden' },
  mark: { position: 'absolute', top: 0 },
  mvp: {
    alignItems: 'center',
    borderBottomRightRadius: BORDER_RADIUS.xs,
    borderTopLeftRadius: BORDER_RADIUS.xs,
    height: 16,
    justifyContent: 'center',
    left: 2,
    opacity: 0.8,
    position: 'absolute',
    top: 2,
    width: 31,
  },
  extra: { alignItems: 'center', bottom: 0, left: 0, pointerEvents: 'none', position: 'absolute', right: 0 },
  position: { alignItems: 'center', borderRadius: BORDER_RADIUS.xs, height: 20, justifyContent: 'center', width: 34 },
  average: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
  remove: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    height: 24,
    justifyContent: 'center',
    position: 'absolute',
    right: -SPACING.s,
    top: -SPACING.xxs,
    width: 24,
  },
});
