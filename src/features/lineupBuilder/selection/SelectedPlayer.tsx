import { StyleSheet, View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { Sports } from '@/constants/sports';
import { CardAvatar } from '@/features/lineupBuilder/CardAvatar';
import { usePositionName } from '@/features/lineupBuilder/cards/LineupEmptySummaryCard';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { hasText } from '@/i18n/translate';
import { IconButton } from '@/kit/buttons/IconButton';
import { Icon } from '@/kit/icons/Icon';
import { WhiteWatermark } from '@/kit/icons/WhiteWatermark';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { LineupBuilderCardRecord } from '@/records/lineupBuilder';
import { fillPosition } from '@/store/lineupBuilder/actions';
import { emptyPosition } from '@/store/lineupBuilder/lineupsSlice';
import {
  selectAverageRemainingPlayerCost,
  selectLineupBuilderSelectedCompetitionRules,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderPositionSelected, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { knownAverage } from '@/utils/playerAverages';
import { getMatchName } from '@/utils/playerNames';

const AVATAR_SIZE = 52;
export const TILE_WIDTH = 60;
/** With what stands out below the tile. */
export const TILE_HEIGHT = 70;

interface SelectedPlayerProps {
  lineupId: string;
  /** In basketball the place of the slot. */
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

/** What stands below a tile: what its card costs or may cost, else the position. */
const LineupPlayerExtraData = ({ card, position }: Pick<SelectedPlayerProps, 'card' | 'position'>) => {
  const translate = useTranslate();
  const isBasketball = useAppSelector(selectLineupBuilderSport) === Sports.VexaloBasketball;
  const isCapped = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.isCapped;
  const average = useAppSelector(selectAverageRemainingPlayerCost);
  if (card && (isCapped || isBasketball)) return <Cost small cost={knownAverage(card.cost ?? 0)} />;
  if (!isBasketball) {
    const key = `playerPositionsShort.${String(position).toLowerCase()}`;
    return (
      <ThemedView backgroundColorRef="surfaceContainerHighest" style={styles.position}>
        <Label size="small">{(hasText(key) ? translate(key) : String(position)).toUpperCase()}</Label>
      </ThemedView>
    );
  }
  if (!isCapped || average <= 0) return null;
  return (
    <ThemedView backgroundColorRef="surfaceContainer" style={styles.average}>
      <Label size="small" colorRef="onSurfaceVariant">
        {Math.floor(average)}
      </Label>
    </ThemedView>
  );
};

/** A position of the lineup; a press fills it, the cross empties it. */
export const SelectedPlayer = ({ lineupId, position, card, isMvp = false }: SelectedPlayerProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const isSelected = useAppSelector(selectLineupBuilderPositionSelected) === position;
  const isReduced = useAppSelector(({ lineupSelection }) => lineupSelection.isHeaderReduced);
  const name = card ? getMatchName(card.player) : '';
  const positionName = usePositionName(position);
  const place = typeof position === 'number' ? String(position + 1) : positionName || position;
  return (
    <View collapsable={false} style={styles.tile}>
      <ThemedTouchableOpacity
        role="button"
        aria-label={[place, name].filter(Boolean).join(', ')}
        aria-selected={isSelected}
        disabled={isReduced}
        activeOpacity={ACTIVE_OPACITIES.middle}
        backgroundColorRef="transparent"
        borderColorRef={isSelected ? 'primary' : 'transparent'}
        onPress={() => dispatch(fillPosition(position))}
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
            label={`${write('buttons.delete')}: ${name}`}
            disabled={isReduced}
            onPress={() => dispatch(emptyPosition(lineupId, card.card.TokenId))}
          />
        </ThemedView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { height: TILE_HEIGHT, width: TILE_WIDTH },
  frame: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    borderWidth: 2,
    height: TILE_WIDTH,
    justifyContent: 'center',
    width: TILE_WIDTH,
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
