import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { LINEUP_BUILDER_ANIMATION_DURATION } from '@/constants/lineupBuilder';
import { useFreshDraft } from '@/features/lineupBuilder/useFreshDraft';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { TextButton } from '@/kit/buttons/TextButton';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { DraftRecord } from '@/records/lineupBuilder';
import { setLineupBuilderDraftOpenedById } from '@/store/lineupBuilder/lineupBuilderSlice';
import { selectLineupsForDraft } from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderDraftOpenedById, selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { DraftLineup } from './DraftLineup';
import {
  DRAFT_FOOTER_HEIGHT,
  DRAFT_HEADER_HEIGHT,
  DRAFT_LINEUP_SEPARATOR_HEIGHT,
  DRAFT_SMALL_FOOTER_HEIGHT,
  DRAFT_SMALL_HEADER_HEIGHT,
  getDraftLineupDimensions,
} from './draftSizes';
import { DraftsRaritiesCount } from './DraftsRaritiesCount';

interface DraftPartProps {
  draft: DraftRecord;
  isExpanded: boolean;
}

const ERROR_ICON_WIDTH = 14;

const DraftHeader = ({ draft, isExpanded }: DraftPartProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const lineups = useAppSelector((state) => selectLineupsForDraft(state, draft.id));
  const name = draft.draft_name || write('lineupBuilder.defaultName');
  const count = lineups.length;
  const hasSummary = count > 0 && !isExpanded;
  return (
    <View style={[styles.header, { height: hasSummary ? DRAFT_HEADER_HEIGHT : DRAFT_SMALL_HEADER_HEIGHT }]}>
      <ThemedTouchableOpacity
        role="button"
        aria-expanded={isExpanded}
        disabled={!count}
        activeOpacity={ACTIVE_OPACITIES.middle}
        backgroundColorRef="transparent"
        onPress={() => dispatch(setLineupBuilderDraftOpenedById(isExpanded ? '' : draft.draft_id))}
        style={styles.column}
      >
        <View style={styles.line}>
          <Title colorRef="primary" {...singleLineCropped}>
            {name}
          </Title>
          {count > 0 && <Icon name={isExpanded ? 'ExpandLess' : 'ExpandMore'} colorRef="primary" />}
        </View>
        <View style={styles.line}>
          <Label size="large" colorRef="onSurfaceVariant">
            {write('lineupBuilder.lineups', { count })}
          </Label>
          {lineups.some(({ is_complete }) => is_complete === false) && (
            <Icon name="Error" width={ERROR_ICON_WIDTH} colorRef="onSurfaceVariant" />
          )}
        </View>
        {hasSummary && <DraftsRaritiesCount lineups={lineups} />}
      </ThemedTouchableOpacity>
      <IconButton
        filled
        dim
        icon="MoreHoriz"
        of={name}
        onPress={() => push('DraftMenuModal', { draft, title: name })}
      />
    </View>
  );
};

const DraftBody = ({ draft, isExpanded }: DraftPartProps) => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const lineups = useAppSelector((state) => selectLineupsForDraft(state, draft.id));
  const isShown = isExpanded && lineups.length > 0;
  const height = useSharedValue(0);
  const opacity = useSharedValue(0);
  const heights = lineups.map(
    (lineup) => getDraftLineupDimensions(lineup, sport).containerHeight + DRAFT_LINEUP_SEPARATOR_HEIGHT,
  );
  const target = isShown ? heights.reduce((sum, one) => sum + one, 2 * SPACING.m - DRAFT_LINEUP_SEPARATOR_HEIGHT) : 0;
  useEffect(() => {
    const duration = LINEUP_BUILDER_ANIMATION_DURATION;
    height.set(withTiming(target, { duration }));
    opacity.set(withTiming(target ? 1 : 0, { duration }));
  }, [height, opacity, target]);
  const growing = useAnimatedStyle(() => ({ height: height.get(), opacity: opacity.get() }));
  if (!isShown) return null;
  return (
    <ThemedView borderColorRef="transparentInverseSurfaceLow" style={styles.bodyLine}>
      <Animated.View style={[styles.body, growing]}>
        {lineups.map((lineup) => (
          <DraftLineup key={lineup.id} item={lineup} />
        ))}
      </Animated.View>
    </ThemedView>
  );
};

const DraftFooter = ({ draft, isExpanded }: DraftPartProps) => {
  const write = useWrite();
  const push = useNavigationPush();
  const hasLineups = useAppSelector((state) => selectLineupsForDraft(state, draft.id).length > 0);
  const height = isExpanded && hasLineups ? DRAFT_FOOTER_HEIGHT : DRAFT_SMALL_FOOTER_HEIGHT;
  return (
    <View style={[styles.footer, { height }]}>
      <TextButton
        primary
        autoWidth
        icon="Add"
        title={write('lineupBuilder.addLineup')}
        of={draft.draft_name || write('lineupBuilder.defaultName')}
        onPress={() => push('CreateLineup', { draftId: draft.draft_id, draftUniqueId: draft.id })}
      />
    </View>
  );
};

/** A basketball or baseball draft, with its lineups while it is open. */
export const Draft = ({ item }: { item: DraftRecord }) => {
  const isExpanded = useAppSelector(selectLineupBuilderDraftOpenedById) === item.draft_id;
  useFreshDraft(item.id, { when: isExpanded });
  return (
    <ThemedView backgroundColorRef="surfaceContainer" style={styles.block}>
      <DraftHeader draft={item} isExpanded={isExpanded} />
      <DraftBody draft={item} isExpanded={isExpanded} />
      <DraftFooter draft={item} isExpanded={isExpanded} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  block: { borderRadius: BORDER_RADIUS.small, overflow: 'hidden' },
  header: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, paddingHorizontal: SPACING.m },
  column: { flex: 1, gap: SPACING.xs, justifyContent: 'center' },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  bodyLine: { borderTopWidth: 1 },
  body: { gap: DRAFT_LINEUP_SEPARATOR_HEIGHT, overflow: 'hidden', padding: SPACING.m },
  footer: { alignItems: 'center', justifyContent: 'center' },
});
