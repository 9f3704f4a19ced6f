import { StyleSheet, View } from 'react-native';
import { UnknownPlayerAvatar } from '@/components/players/UnknownPlayerAvatar';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Spoken } from '@/kit/text/Spoken';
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
import { ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getLineupCardsByPositionAndSport } from '@/utils/lineupCards';
import { getMvpPlace } from '@/utils/lineupCosts';
import { DRAFT_LINEUP_FOOTER_HEIGHT, getDraftLineupDimensions } from './draftSizes';

const AVATAR = 32;
const OVERLAP = -12;
const MVP = 40;

interface LineupPlayerAvatarProps {
  player: LineupBuilderCardRecord | null;
  index: number;
  isMvp: boolean;
  sport: Sports;
}

const LineupPlayerAvatar = ({ player, index, isMvp, sport }: LineupPlayerAvatarProps) => {
  const style = { marginLeft: index ? OVERLAP : 0, zIndex: 10 - index };
  if (!player) {
    return (
      <ThemedView backgroundColorRef="surfaceContainerHighest" style={[styles.avatar, style]}>
        <UnknownPlayerAvatar size={AVATAR} sport={sport} />
      </ThemedView>
    );
  }
  const source = player.card.AvatarUrl;
  const picture = (
    <ThemedView backgroundColorRef="surfaceContainerHighest" style={[styles.avatar, !isMvp && style]}>
      {!!source && <Image source={source} recyclingKey={source} style={styles.picture} />}
    </ThemedView>
  );
  if (!isMvp) return picture;
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="costLinearStartFixed" style={[styles.mvp, style]}>
      {picture}
    </ThemedView>
  );
};

/** A basketball or baseball lineup in one row. */
export const DraftLineup = ({ item }: { item: LineupBuilderLineupRecord }) => {
  const { competition, draftUniqueId } = item;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const sport = useAppSelector(selectLineupBuilderSport);
  const rules = useAppSelector((state) =>
    selectFullCompetitionRulesFromDraft(state, draftUniqueId, competition.competition_id),
  );
  const { containerHeight, headerHeight } = getDraftLineupDimensions(item, sport);
  const isBaseball = sport === Sports.VexaloBaseball;
  const cards = getLineupCardsByPositionAndSport(item, sport);
  const mvpPlace = getMvpPlace(rules, cards);
  const open = () => {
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
            activeOpacity={ACTIVE_OPACITIES.middle}
            backgroundColorRef="transparent"
            onPress={open}
            style={[styles.area, isBaseball && styles.areaInColumn]}
          >
            <Label size="large" style={!isBaseball && styles.name} {...singleLineCropped}>
              {competition.display_name}
            </Label>
            <Spoken text={cards.flatMap((entry) => entry?.player.DisplayName ?? []).join(', ')} style={styles.avatars}>
              {cards.map((player, index) => (
                <LineupPlayerAvatar
                  key={player?.card.TokenId ?? index}
                  player={player}
                  index={index}
                  isMvp={index === mvpPlace}
                  sport={sport}
                />
              ))}
            </Spoken>
          </ThemedTouchableOpacity>
          <IconButton
            dim
            icon="MoreHoriz"
            of={competition.display_name}
            onPress={() => push('LineupMenuModal', { lineup: item })}
          />
        </View>
        {item.is_complete === false && (
          <ThemedView borderColorRef="transparentInverseSurfaceLow" style={styles.incomplete}>
            <Icon name="Error" width={14} colorRef="onSurfaceVariant" />
            <Body size="small" colorRef="onSurfaceVariant">
              {write('lineupBuilder.lineupIncomplete')}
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
  upper: { alignItems: 'center', flexDirection: 'row' },
  area: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.s, paddingLeft: SPACING.m },
  areaInColumn: { alignItems: 'flex-start', flexDirection: 'column', gap: SPACING.xs },
  name: { flex: 1 },
  avatars: { alignItems: 'center', flexDirection: 'row', height: MVP },
  avatar: { borderRadius: BORDER_RADIUS.fullCircle, height: AVATAR, overflow: 'hidden', width: AVATAR },
  picture: { height: '100%', width: '100%' },
  mvp: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    borderWidth: 2,
    height: MVP,
    justifyContent: 'center',
    width: MVP,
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
