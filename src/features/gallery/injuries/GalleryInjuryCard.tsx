import { StyleSheet, View } from 'react-native';
import { PlayerAvailability } from '@/components/players/PlayerAvailability';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { Sports } from '@/constants/sports';
import { longLocalizedDate } from '@/constants/time';
import { useFormatDistanceToNow } from '@/hooks/useFormatDistanceToNow';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { getUnavailabilityReasonText } from '@/i18n/unavailabilityMotives';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { GalleryInjuryRecord } from '@/records/gallery';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { reduceAndSortCardsByScarcity } from '@/utils/reduceAndSortCardsByScarcity';
import { toArray } from '@/utils/toArray';
import { upperFirst } from '@/utils/upperFirst';

export const GALLERY_INJURY_CARD_HEIGHT = 108;
const GALLERY_INJURY_CARD_FIRST_LINE_HEIGHT = 58;
const CARD_WITH_NUMBER_ICON_WIDTH = 16;
const CARD_WITH_NUMBER_ICON_SEPARATOR_WIDTH = 20;
const MAX_CARD_COUNTS_WIDTH = 120;

const CardWithCount = ({ scarcity, total }: { scarcity: string; total: number }) => (
  <View style={styles.count}>
    <Label size="small" {...singleLine}>{`${total}x`}</Label>
    <VexaloCardIcon small scarcity={scarcity} label={upperFirst(scarcity.toLowerCase())} />
  </View>
);

interface GalleryInjuryCardProps {
  injury: GalleryInjuryRecord;
  /** Sport of all players in the list. */
  sport: Sports;
}

const GalleryInjuryCardFirstLine = ({ injury: { player, status, cards }, sport }: GalleryInjuryCardProps) => {
  const countsByScarcity = reduceAndSortCardsByScarcity(toArray(cards));
  const totalSeparatorWidth = (countsByScarcity.length - 1) * CARD_WITH_NUMBER_ICON_SEPARATOR_WIDTH;
  const countsWidth = Math.min(
    MAX_CARD_COUNTS_WIDTH,
    totalSeparatorWidth + countsByScarcity.length * CARD_WITH_NUMBER_ICON_WIDTH,
  );
  return (
    <View style={styles.first}>
      <PlayerAvatar small avatar={player.Avatar} sport={sport} cardPicture={sport !== Sports.VexaloFootball} />
      <View style={styles.player}>
        <Label size="large" {...singleLineCropped}>
          {player.DisplayName}
        </Label>
        <View style={styles.motive}>
          {status && <PlayerAvailability playerAvailability={status} />}
          <Body size="small" style={styles.shrinking} {...singleLineCropped}>
            {getUnavailabilityReasonText(status?.description)}
          </Body>
        </View>
      </View>
      <View style={[styles.counts, { width: Math.max(0, countsWidth) }]}>
        {countsByScarcity.map(({ scarcity, cards: total }) => (
          <CardWithCount key={scarcity} scarcity={scarcity} total={total} />
        ))}
      </View>
    </View>
  );
};

const GalleryInjuryCardSecondLine = ({ availabilityStatus }: { availabilityStatus: GalleryInjuryRecord['status'] }) => {
  const t = useT();
  const formatDate = useGetLocalizedDate();
  const formatDistanceToNow = useFormatDistanceToNow();
  const { until, origins = '', updatedAt } = availabilityStatus ?? {};
  return (
    <View style={styles.second}>
      <View>
        <Body {...singleLine}>{t('date.untilDay')}</Body>
        <Body size="small" colorRef="onSurfaceVariant" {...singleLine}>
          {until ? formatDate(until, longLocalizedDate) : t('date.unknownDate')}
        </Body>
      </View>
      <View style={styles.source}>
        <Body {...singleLineCropped}>{origins}</Body>
        <Body size="small" colorRef="onSurfaceVariant" {...singleLine}>
          {updatedAt ? formatDistanceToNow(updatedAt) : ''}
        </Body>
      </View>
    </View>
  );
};

/** An unavailable player, with the reason, the expected return, and how many of their cards the manager owns. */
export const GalleryInjuryCard = ({ injury, sport }: GalleryInjuryCardProps) => {
  const push = useNavigationPush();
  return (
    <ThemedTouchableOpacity
      role="button"
      onPress={() => push('SelectedPlayer', { id: injury.player.PlayerId })}
      style={styles.card}
    >
      <GalleryInjuryCardFirstLine injury={injury} sport={sport} />
      <Divider />
      <GalleryInjuryCardSecondLine availabilityStatus={injury.status} />
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.medium,
    height: GALLERY_INJURY_CARD_HEIGHT,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    paddingHorizontal: SPACING.s,
  },
  first: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    height: GALLERY_INJURY_CARD_FIRST_LINE_HEIGHT,
  },
  player: { flex: 1, gap: SPACING.xxs },
  motive: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  shrinking: { flexShrink: 1 },
  counts: { flexDirection: 'row', justifyContent: 'space-between' },
  count: {
    alignItems: 'center',
    height: 42,
    justifyContent: 'space-between',
    width: CARD_WITH_NUMBER_ICON_WIDTH,
  },
  second: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.s, justifyContent: 'space-between' },
  source: { alignItems: 'flex-end', flexShrink: 1 },
});
