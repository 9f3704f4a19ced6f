import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { LINEUP_BUILDER_ANIMATION_DURATION } from '@/constants/lineupBuilder';
import { useDraftAutoRefresh } from '@/features/lineupBuilder/useDraftAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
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
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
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

interface DraftSectionProps {
  draft: DraftRecord;
  isExpanded: boolean;
}

const ERROR_ICON_WIDTH = 14;

const DraftHeader = ({ draft, isExpanded }: DraftSectionProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const lineups = useAppSelector((state) => selectLineupsForDraft(state, draft.id));
  const draftName = draft.draft_name || t('lineupBuilder.defaultName');
  const lineupCount = lineups.length;
  const hasSummary = lineupCount > 0 && !isExpanded;
  return (
    <View style={[styles.header, { height: hasSummary ? DRAFT_HEADER_HEIGHT : DRAFT_SMALL_HEADER_HEIGHT }]}>
      <ThemedTouchableOpacity
        role="button"
        aria-expanded={isExpanded}
        disabled={!lineupCount}
        backgroundColorRef="transparent"
        onPress={() => dispatch(setLineupBuilderDraftOpenedById(isExpanded ? '' : draft.draft_id))}
        style={styles.column}
      >
        <View style={styles.line}>
          <Title colorRef="primary" {...singleLineCropped}>
            {draftName}
          </Title>
          {lineupCount > 0 && <Icon name={isExpanded ? 'ExpandLess' : 'ExpandMore'} colorRef="primary" />}
        </View>
        <View style={styles.line}>
          {/* The lineups of a copied draft load after the draft, together with its `Competitions`. */}
          {draft.Competitions && (
            <Label size="large" colorRef="onSurfaceVariant">
              {t('lineupBuilder.lineups', { count: lineupCount })}
            </Label>
          )}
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
        of={draftName}
        onPress={() => push('DraftMenuModal', { draft, title: draftName })}
      />
    </View>
  );
};

const DraftBody = ({ draft, isExpanded }: DraftSectionProps) => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const lineups = useAppSelector((state) => selectLineupsForDraft(state, draft.id));
  const isShown = isExpanded && lineups.length > 0;
  const height = useSharedValue(0);
  const opacity = useSharedValue(0);
  const rowHeights = lineups.map(
    (lineup) => getDraftLineupDimensions(lineup, sport).containerHeight + DRAFT_LINEUP_SEPARATOR_HEIGHT,
  );
  const targetHeight = isShown
    ? rowHeights.reduce((sum, rowHeight) => sum + rowHeight, 2 * SPACING.m - DRAFT_LINEUP_SEPARATOR_HEIGHT)
    : 0;
  useEffect(() => {
    const duration = LINEUP_BUILDER_ANIMATION_DURATION;
    height.set(withTiming(targetHeight, { duration }));
    opacity.set(withTiming(targetHeight ? 1 : 0, { duration }));
  }, [height, opacity, targetHeight]);
  const animatedStyle = useAnimatedStyle(() => ({ height: height.get(), opacity: opacity.get() }));
  if (!isShown) return null;
  return (
    <ThemedView borderColorRef="transparentInverseSurfaceLow" style={styles.bodyLine}>
      <Animated.View style={[styles.body, animatedStyle]}>
        {lineups.map((lineup) => (
          <DraftLineup key={lineup.id} item={lineup} />
        ))}
      </Animated.View>
    </ThemedView>
  );
};

const DraftFooter = ({ draft, isExpanded }: DraftSectionProps) => {
  const t = useT();
  const push = useNavigationPush();
  const hasLineups = useAppSelector((state) => selectLineupsForDraft(state, draft.id).length > 0);
  const height = isExpanded && hasLineups ? DRAFT_FOOTER_HEIGHT : DRAFT_SMALL_FOOTER_HEIGHT;
  return (
    <View style={[styles.footer, { height }]}>
      <TextButton
        primary
        autoWidth
        icon="Add"
        title={t('lineupBuilder.addLineup')}
        of={draft.draft_name || t('lineupBuilder.defaultName')}
        onPress={() => push('CreateLineup', { draftId: draft.draft_id, draftUniqueId: draft.id })}
      />
    </View>
  );
};

/** A basketball or baseball draft that expands to show its lineups. */
export const Draft = ({ item }: { item: DraftRecord }) => {
  const isExpanded = useAppSelector(selectLineupBuilderDraftOpenedById) === item.draft_id;
  useDraftAutoRefresh(item.id, { enabled: isExpanded });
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
