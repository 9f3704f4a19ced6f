import { StyleSheet, View } from 'react-native';
import { UnknownPlayerAvatar } from '@/components/players/UnknownPlayerAvatar';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import type { LineupBuilderCardRecord, LineupBuilderLineupRecord } from '@/records/lineupBuilder';
import { selectFullCompetitionRulesFromDraft } from '@/store/lineupBuilder/draftSelectors';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { selectLineupBuilderSport } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { getRarityColorRef } from '@/theme/scarcityColors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getLineupCardsByPositionAndSport } from '@/utils/lineupCards';
import { getMvpIndex } from '@/utils/lineupCosts';
import { DRAFT_LINEUP_FOOTER_HEIGHT, getDraftLineupDimensions } from './draftSizes';

const AVATAR_SIZE = 32;
const AVATAR_OVERLAP_MARGIN = -12;
const MVP_AVATAR_SIZE = 40;

interface LineupPlayerAvatarProps {
  player: LineupBuilderCardRecord | null;
  index: number;
  isMvp: boolean;
  sport: Sports;
}

const LineupPlayerAvatar = ({ player, index, isMvp, sport }: LineupPlayerAvatarProps) => {
  const stackStyle = { marginLeft: index ? AVATAR_OVERLAP_MARGIN : 0, zIndex: 10 - index };
  if (!player) {
    return (
      <ThemedView backgroundColorRef="surfaceContainerHighest" style={[styles.avatar, stackStyle]}>
        <UnknownPlayerAvatar size={AVATAR_SIZE} sport={sport} />
      </ThemedView>
    );
  }
  const source = player.card.AvatarUrl;
  const avatar = (
    <ThemedView backgroundColorRef="surfaceContainerHighest" style={[styles.avatar, !isMvp && stackStyle]}>
      {!!source && <Image source={source} recyclingKey={source} style={styles.picture} />}
    </ThemedView>
  );
  if (!isMvp) return avatar;
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="costLinearStartFixed" style={[styles.mvp, stackStyle]}>
      {avatar}
    </ThemedView>
  );
};

/** Draft row with a basketball or baseball lineup. Tapping it opens the lineup. */
export const DraftLineup = ({ item }: { item: LineupBuilderLineupRecord }) => {
  const { competition, draftUniqueId } = item;
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const sport = useAppSelector(selectLineupBuilderSport);
  const rules = useAppSelector((state) =>
    selectFullCompetitionRulesFromDraft(state, draftUniqueId, competition.competition_id),
  );
  const { containerHeight, headerHeight } = getDraftLineupDimensions(item, sport);
  const isBaseball = sport === Sports.VexaloBaseball;
  const cards = getLineupCardsByPositionAndSport(item, sport);
  const mvpIndex = getMvpIndex(rules, cards);
  const openSummary = () => {
    dispatch(setLineupBuilderSelectedLineup({ lineup: item }));
    push('LineupSummary', { editMode: true });
  };
  return (
    <ThemedView backgroundColorRef="surfaceContainerHigh" style={[styles.row, { height: containerHeight }]}>
      <ThemedView backgroundColorRef={getRarityColorRef(competition.rarity)} style={styles.stripe} />
      <View style={styles.content}>
        <View style={[styles.upper, { height: headerHeight }]}>
          <ThemedTouchableOpacity
            role="button"
            backgroundColorRef="transparent"
            onPress={openSummary}
            style={[styles.area, isBaseball && styles.areaInColumn]}
          >
            <Label size="large" style={!isBaseball && styles.name} {...singleLineCropped}>
              {competition.display_name}
            </Label>
            <SpokenLabel
              text={cards.flatMap((lineupCard) => lineupCard?.player.DisplayName ?? []).join(', ')}
              style={styles.avatars}
            >
              {cards.map((lineupCard, index) => (
                <LineupPlayerAvatar
                  key={lineupCard?.card.TokenId ?? index}
                  player={lineupCard}
                  index={index}
                  isMvp={index === mvpIndex}
                  sport={sport}
                />
              ))}
            </SpokenLabel>
          </ThemedTouchableOpacity>
          <IconButton
            dim
            closed={['right']}
            icon="MoreHoriz"
            of={competition.display_name}
            onPress={() => push('LineupMenuModal', { lineup: item })}
          />
        </View>
        {item.is_complete === false && (
          <ThemedView borderColorRef="transparentInverseSurfaceLow" style={styles.incomplete}>
            <Icon name="Error" width={14} colorRef="onSurfaceVariant" />
            <Body size="small" colorRef="onSurfaceVariant">
              {t('lineupBuilder.lineupIncomplete')}
            </Body>
          </ThemedView>
        )}
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  row: { borderRadius: BORDER_RADIUS['extra-small'], flexDirection: 'row', overflow: 'hidden' },
  stripe: { height: '100%', width: 4 },
  content: { flex: 1 },
  upper: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  area: {
    alignItems: 'center',
    alignSelf: 'stretch',
    flex: 1,
    flexDirection: 'row',
    gap: SPACING.s,
    paddingLeft: SPACING.m,
  },
  areaInColumn: { alignItems: 'flex-start', flexDirection: 'column', gap: SPACING.xs, justifyContent: 'center' },
  name: { flex: 1 },
  avatars: { alignItems: 'center', flexDirection: 'row', height: MVP_AVATAR_SIZE },
  avatar: {
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: 0, // without it, Android would hide the picture of a player who is no longer the MVP
    height: AVATAR_SIZE,
    overflow: 'hidden',
    width: AVATAR_SIZE,
  },
  picture: { height: '100%', width: '100%' },
  mvp: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: 2,
    height: MVP_AVATAR_SIZE,
    justifyContent: 'center',
    width: MVP_AVATAR_SIZE,
  },
  incomplete: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: SPACING.xs,
    height: DRAFT_LINEUP_FOOTER_HEIGHT,
    paddingHorizontal: SPACING.s,
  },
});
