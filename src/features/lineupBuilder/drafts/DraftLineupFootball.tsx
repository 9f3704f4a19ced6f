import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { LineupInvalidReason } from '@/constants/lineupBuilder';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Divider } from '@/kit/themed/Divider';
import { ThemedPressable } from '@/kit/themed/ThemedPressable';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { navigate } from '@/platform/navigation';
import type { FootballLineupBuilderLineupRecord, LineupBuilderCompetitionRecord } from '@/records/lineupBuilder';
import { selectCompetitionLogoFromDraft } from '@/store/lineupBuilder/draftSelectors';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import {
  selectLineupBuilderFootballLineupById,
  selectLineupStrengthByLineupId,
} from '@/store/lineupBuilder/selectedLineup';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getRarityColorRef } from '@/theme/scarcityColors';
import { SMALL_ICON_WIDTH, ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getSortedLineupCardsByPosition } from '@/utils/lineupCards';
import { upperFirst } from '@/utils/upperFirst';
import { DRAFT_LINEUP_HEIGHT, getFootballDraftLineupDimensions } from './draftSizes';
import { LineupPlayerAvatarFootball } from './LineupPlayerAvatarFootball';
import { getStrengthText, LineupStrength } from './LineupStrength';

const DELETE_BUTTON_WIDTH = 64;

/**
 * Returns the reasons why a lineup is invalid as a single text. If the lineup is incomplete, the other reasons are left
 * out.
 */
const useInvalidReasonsText = (reasons: readonly string[] = []) => {
  const translate = useTranslate();
  const { Incomplete } = LineupInvalidReason;
  const reasonKeys = (reasons.includes(Incomplete) ? [Incomplete] : reasons).map(
    (reason) => Object.values(LineupInvalidReason).find((knownReason) => knownReason === reason) ?? 'UNKNOWN',
  );
  return upperFirst(
    [...new Set(reasonKeys)].map((reason) => translate(`lineupBuilder.invalidReasons.${reason}`)).join(', '),
  );
};

interface DeleteLineupButtonProps {
  lineup: FootballLineupBuilderLineupRecord;
  height: number;
  /** `false` while the row covers the button. */
  isVisible: boolean;
  close: () => void;
}

const DeleteLineupButton = ({ lineup, height, isVisible, close }: DeleteLineupButtonProps) => {
  const t = useT();
  const openDeleteModal = () => {
    close();
    navigate('DeleteLineupModal', { lineup });
  };
  return (
    <ThemedTouchableOpacity
      role="button"
      aria-hidden={!isVisible}
      aria-label={t('buttons.delete')}
      activeOpacity={ACTIVE_OPACITIES.light}
      backgroundColorRef="error"
      onPress={openDeleteModal}
      style={[styles.delete, { height }]}
    >
      <Icon name="Delete" colorRef="white" />
    </ThemedTouchableOpacity>
  );
};

interface DraftLineupFootballProps {
  id: string;
  competition: LineupBuilderCompetitionRecord;
}

/** Draft row with a football lineup. Tapping it opens the lineup, and swiping left reveals a delete button. */
export const DraftLineupFootball = ({ id, competition }: DraftLineupFootballProps) => {
  const lineup = useAppSelector((state) => selectLineupBuilderFootballLineupById(state, id));
  return lineup && <LineupRow lineup={lineup} competition={competition} />;
};

interface LineupRowProps {
  lineup: FootballLineupBuilderLineupRecord;
  competition: LineupBuilderCompetitionRecord;
}

const LineupRow = ({ lineup, competition }: LineupRowProps) => {
  const { id, draftUniqueId, competitionId, lineupInvalidReasons } = lineup;
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const t = useT();
  const push = useNavigationPush();
  const strength = useAppSelector((state) => selectLineupStrengthByLineupId(state, id));
  const teamLogo = useAppSelector((state) => selectCompetitionLogoFromDraft(state, draftUniqueId, competitionId));
  const reasons = useInvalidReasonsText(lineupInvalidReasons);
  const swipeableRef = useRef<SwipeableMethods>(null);
  const [isSwiped, setIsSwiped] = useState(false);
  const { containerHeight: height } = getFootballDraftLineupDimensions(lineup);
  const openSummary = () => {
    dispatch(setLineupBuilderSelectedLineup({ lineup }));
    push('LineupSummary', { editMode: true });
  };
  const openDeleteModal = () => navigate('DeleteLineupModal', { lineup });
  const cards = getSortedLineupCardsByPosition(lineup);
  const accessibilityLabelParts = [
    competition.shortName,
    lineup.managerTeam && lineup.lineupTeamNumber,
    `${t('lineupBuilder.strength.title')} ${getStrengthText(strength)}`,
    reasons,
    ...cards.map(
      (lineupCard) =>
        lineupCard &&
        `${lineupCard.player.DisplayName ?? ''}${lineupCard.captain ? ` (${translate('app.captain')})` : ''}`,
    ),
  ];
  return (
    <ReanimatedSwipeable
      ref={swipeableRef}
      overshootLeft={false}
      overshootRight={false}
      onSwipeableWillOpen={() => setIsSwiped(true)}
      onSwipeableWillClose={() => setIsSwiped(false)}
      renderRightActions={() => (
        <DeleteLineupButton
          lineup={lineup}
          height={height}
          isVisible={isSwiped}
          close={() => swipeableRef.current?.close()}
        />
      )}
    >
      <ThemedPressable
        role="button"
        aria-label={accessibilityLabelParts.filter(Boolean).join(', ')}
        accessibilityActions={[{ name: 'delete', label: t('buttons.delete') }]}
        onAccessibilityAction={openDeleteModal}
        onPress={openSummary}
        backgroundColorRef="surfaceContainerHigh"
        pressedBackgroundColorRef="containersSurfacePressNeutralTint"
        viewStyle={[styles.row, { height }]}
      >
        <ThemedView backgroundColorRef={getRarityColorRef(competition.rarity)} style={styles.stripe} />
        <View style={styles.content}>
          <View style={styles.line}>
            <View style={styles.logo}>
              <TeamImage source={lineup.logoUrl || teamLogo || competition.logoUrl} length={26} />
            </View>
            <View style={styles.avatars}>
              {cards.map((lineupCard, index) => (
                <LineupPlayerAvatarFootball
                  key={lineupCard?.player.PlayerId ?? index}
                  index={index}
                  player={lineupCard}
                />
              ))}
            </View>
            <Divider height={40} />
            <LineupStrength isFooter={false} strength={strength} />
          </View>
          {!!reasons && (
            <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.reasons}>
              <Icon name="EmergencyHome" width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />
              <Body size="small" colorRef="onSurfaceVariant" numberOfLines={2} style={styles.text}>
                {reasons}
              </Body>
            </ThemedView>
          )}
        </View>
      </ThemedPressable>
    </ReanimatedSwipeable>
  );
};

const styles = StyleSheet.create({
  row: { borderRadius: BORDER_RADIUS.xs, flexDirection: 'row', overflow: 'hidden', width: '100%' },
  stripe: { height: '100%', width: 4 },
  content: { flex: 1 },
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    height: DRAFT_LINEUP_HEIGHT,
    paddingHorizontal: SPACING.s,
  },
  logo: { alignItems: 'center', height: 32, justifyContent: 'center', width: 32 },
  avatars: { flex: 1, flexDirection: 'row', justifyContent: 'space-evenly' },
  reasons: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.xs, paddingHorizontal: SPACING.s },
  text: { flexShrink: 1 },
  delete: {
    alignItems: 'center',
    borderBottomRightRadius: BORDER_RADIUS.xs,
    borderTopRightRadius: BORDER_RADIUS.xs,
    justifyContent: 'center',
    width: DELETE_BUTTON_WIDTH,
  },
});
