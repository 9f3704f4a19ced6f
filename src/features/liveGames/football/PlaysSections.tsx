import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { Sports } from '@/constants/sports';
import type { LiveGameScroll } from '@/features/liveGames/LiveGameContainer';
import { useWrite } from '@/hooks/useWrite';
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

/** The first row. The list holds on to the first row in sight: whoever waits at the top sees what comes in below this one. */
const TITLE = 'title';

/** What happened in a game, in words. */
export const PlaysSections = ({ gameId, refreshAllowed, onRefresh, scrollY }: LiveGameScroll & { gameId: string }) => {
  const write = useWrite();
  const pull = usePullToRefresh(onRefresh);
  const commentary = useAppSelector((state) => selectLiveFootballCommentaryByGameId(state, gameId));
  const rows: (FootballCommentaryEntryRecord | typeof TITLE)[] = commentary.length ? [TITLE, ...commentary] : [];
  return (
    <FlashList
      data={rows}
      keyExtractor={(row) => (row === TITLE ? TITLE : row.id)}
      getItemType={(row) => (row === TITLE ? TITLE : 'commentary')}
      renderItem={({ item }) =>
        item === TITLE ? (
          <Title role="heading" size="small" style={styles.title}>
            {write('gameDetails.sections.plays')}
          </Title>
        ) : (
          <CommentaryCard commentary={item} />
        )
      }
      renderScrollComponent={animateHeaderOnScroll(scrollY)}
      refreshControl={refreshAllowed ? <RefreshControlCustom {...pull} /> : undefined}
      ListEmptyComponent={<SmallEmptyState icon="message" text={write('gameDetails.sections.noCommentaries')} />}
      contentContainerStyle={styles.list}
    />
  );
};

const CommentaryCard = ({ commentary }: { commentary: FootballCommentaryEntryRecord }) => {
  const write = useWrite();
  const { type, time = '', comment, playerRef1: first, playerRef2: second, teamRef1 } = commentary;
  const titleKey = getCommentaryTitleKey(type);
  const icons = getCommentaryIcons(type, second?.exists);
  const minute = time.trim();
  return (
    <ThemedView style={styles.card}>
      <View style={styles.left}>
        {first?.exists && (
          <View style={styles.row}>
            <PlayerAvatar small avatar={first.avatar} sport={Sports.VexaloFootball} />
            {second?.exists && second.avatar !== first.avatar && (
              <View style={styles.second}>
                <PlayerAvatar xs avatar={second.avatar} sport={Sports.VexaloFootball} />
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
          <Label size="large">{titleKey ? write(titleKey) : type}</Label>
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
