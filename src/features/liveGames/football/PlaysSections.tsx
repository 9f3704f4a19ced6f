import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { Sports } from '@/constants/sports';
import type { LiveGameScrollProps } from '@/features/liveGames/LiveGameContainer';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { TeamImage } from '@/kit/images/TeamImage';
import { animateHeaderOnScroll } from '@/kit/lists/animateHeaderOnScroll';
import { FlashList } from '@/kit/lists/FlashList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { usePullToRefresh } from '@/kit/lists/usePullToRefresh';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballCommentaryEntryRecord } from '@/records/liveGames';
import { selectLiveFootballCommentaryByGameId } from '@/store/liveGames/selectors';
import { useAppSelector } from '@/store/store';
import { SMALL_ICON_WIDTH, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getCommentaryIcons, getCommentaryTitleKey } from './commentary';

/**
 * The section's title is the first row of the list. The list keeps its first visible row in place when rows are added,
 * so if the user is at the top, the title stays where it is and new commentary appears below it.
 */
const TITLE_ROW = 'title';

/** Tab with the live commentary on a football game. */
export const PlaysSections = ({
  gameId,
  refreshAllowed,
  onRefresh,
  scrollY,
}: LiveGameScrollProps & { gameId: string }) => {
  const t = useT();
  const refreshControlProps = usePullToRefresh(onRefresh);
  const commentary = useAppSelector((state) => selectLiveFootballCommentaryByGameId(state, gameId));
  const rows: (FootballCommentaryEntryRecord | typeof TITLE_ROW)[] = commentary.length
    ? [TITLE_ROW, ...commentary]
    : [];
  return (
    <FlashList
      data={rows}
      keyExtractor={(row) => (row === TITLE_ROW ? TITLE_ROW : row.id)}
      getItemType={(row) => (row === TITLE_ROW ? TITLE_ROW : 'commentary')}
      renderItem={({ item }) =>
        item === TITLE_ROW ? (
          <Title role="heading" size="small" style={styles.title}>
            {t('gameDetails.sections.plays')}
          </Title>
        ) : (
          <CommentaryCard commentary={item} />
        )
      }
      renderScrollComponent={animateHeaderOnScroll(scrollY)}
      refreshControl={refreshAllowed ? <RefreshControlCustom {...refreshControlProps} /> : undefined}
      ListEmptyComponent={<SmallEmptyState icon="message" text={t('gameDetails.sections.noCommentaries')} />}
      contentContainerStyle={styles.list}
    />
  );
};

const CommentaryCard = ({ commentary }: { commentary: FootballCommentaryEntryRecord }) => {
  const t = useT();
  const { type, time = '', comment, playerRef1: player, playerRef2: secondPlayer, teamRef1 } = commentary;
  const titleKey = getCommentaryTitleKey(type);
  const icons = getCommentaryIcons(type, secondPlayer?.exists);
  const minute = time.trim();
  return (
    <ThemedView style={styles.card}>
      <View style={styles.left}>
        {player?.exists && (
          <View style={styles.row}>
            <PlayerAvatar small avatar={player.avatar} sport={Sports.VexaloFootball} />
            {secondPlayer?.exists && secondPlayer.avatar !== player.avatar && (
              <View style={styles.second}>
                <PlayerAvatar xs avatar={secondPlayer.avatar} sport={Sports.VexaloFootball} />
              </View>
            )}
          </View>
        )}
        <View style={styles.icons}>
          {icons.map((icon) => (
            <Icon key={icon} name={icon} width={icons.length > 1 ? SMALL_ICON_WIDTH : undefined} />
          ))}
        </View>
      </View>
      <View style={styles.middle}>
        <Label size="large" colorRef="onSurfaceVariant">
          {minute && `${minute} `}
          <Label size="large">{titleKey ? t(titleKey) : type}</Label>
        </Label>
        <Body size="small" colorRef="onSurfaceVariant">
          {comment}
        </Body>
      </View>
      <View style={styles.logo}>{!!teamRef1?.avatar && <TeamImage source={teamRef1.avatar} />}</View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  list: { paddingBottom: SPACING.l, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingTop: SPACING.m },
  title: { marginBottom: SPACING.m },
  card: {
    borderRadius: BORDER_RADIUS.medium,
    flexDirection: 'row',
    gap: SPACING.m,
    marginBottom: SPACING.s,
    paddingHorizontal: SPACING.s,
    paddingVertical: SPACING.l,
  },
  left: { alignItems: 'center', gap: SPACING.xxs, width: 48 },
  row: { alignItems: 'flex-end', flexDirection: 'row' },
  second: { marginLeft: -SPACING.m },
  icons: { flexDirection: 'row', gap: SPACING.xxxs },
  middle: { flex: 1, gap: SPACING.xxs },
  logo: { alignItems: 'flex-end', width: 24 },
});
