import { useEffect, useEffectEvent, useRef, useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { PendingImages, PendingImagesContext, usePendingImage } from '@/components/players/pendingImages';
import type { LineupCardSizes } from '@/features/lineupBuilder/cards/LineupCardFace';
import { usePositionName } from '@/features/lineupBuilder/cards/LineupEmptySummaryCard';
import { LineupStrengthComponent } from '@/features/lineupBuilder/drafts/LineupStrength';
import { CARD_WIDTH, SUMMARY_CARD_HEIGHT, SUMMARY_CARD_WIDTH } from '@/features/lineupBuilder/lineupSummarySizes';
import { useThemeColor } from '@/hooks/useThemeColor';
import { WhiteWatermark } from '@/kit/icons/WhiteWatermark';
import { RoundImage } from '@/kit/images/RoundImage';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { Image } from '@/platform/image';
import { shareView } from '@/platform/shareView';
import { setSharingLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { selectLineupBuilderSport, selectSharingLineup } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectUserNickname, selectUserPictureUrl } from '@/store/user/selectors';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { OPACITY_VALUES } from '@/theme/opacityValues';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { ellipsizeAt } from '@/utils/texts';
import { FIELD_IMAGES } from './SummaryField';

const SHARED_IMAGE_SIZE = { width: 570, height: 712.5 };
/** Card sizes for lineups with three rows. Lineups with two rows use `LARGE_CARD_SIZES`. */
const SMALL_CARD_SIZES = { lineupCardHeight: 186, lineupCardWidth: 101, playerPictureWidth: 101 - 2 * SPACING.s };
const LARGE_CARD_SIZES = {
  lineupCardHeight: SUMMARY_CARD_HEIGHT,
  lineupCardWidth: SUMMARY_CARD_WIDTH,
  playerPictureWidth: CARD_WIDTH,
};
const MAX_NICKNAME_LENGTH = 20;
/** After this time, the lineup is shared without the pictures that are still loading. */
const MAX_IMAGE_WAIT_MS = 5000;

interface ShareableLineupSummaryProps<Slot> {
  tournament: string;
  gameweekNumber: string;
  /** From 0 to 100. Only set for football lineups in divisions with a maximum score. */
  strength?: number;
  rows: readonly (readonly Slot[])[];
  /** Renders the front of a card. Returns `undefined` for an empty slot. */
  renderCard: (slot: Slot, cardSizes: LineupCardSizes) => ReactElement | undefined;
}

const ShareableLineupEmptySummaryCard = ({ position }: { position: string | number }) => (
  <ThemedView
    backgroundColorRef="transparent"
    borderColorRef="white"
    style={[styles.empty, { backgroundColor: useThemeColor('white', undefined, OPACITY_VALUES['[40]']) }]}
  >
    <View style={styles.watermark}>
      <WhiteWatermark opacity={0.16} />
    </View>
    <Label colorRef="white">{usePositionName(position)}</Label>
  </ThemedView>
);

/**
 * Background image of the field. Sharing waits for it too, because it may load after the card pictures, which are
 * usually cached.
 */
const FieldBackground = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  return <Image source={FIELD_IMAGES[sport]} onLoadEnd={usePendingImage()} contentFit="cover" style={styles.field} />;
};

const SharedLineupImage = <Slot extends string | number>({
  tournament,
  gameweekNumber,
  strength,
  rows,
  renderCard,
}: ShareableLineupSummaryProps<Slot>) => {
  const dispatch = useAppDispatch();
  const nickname = useAppSelector(selectUserNickname);
  const pictureUrl = useAppSelector(selectUserPictureUrl);
  const viewRef = useRef<View>(null);
  const [pendingImages] = useState(() => new PendingImages());
  const cardSizes = rows.length > 2 ? SMALL_CARD_SIZES : LARGE_CARD_SIZES;

  const shareImage = useEffectEvent(async (isMounted: () => boolean) => {
    await pendingImages.waitForAll(MAX_IMAGE_WAIT_MS);
    if (!isMounted()) return;
    await shareView(viewRef, `${tournament} - GW # ${gameweekNumber}`);
    if (isMounted()) dispatch(setSharingLineup(false));
  });
  useEffect(() => {
    let isMounted = true;
    void shareImage(() => isMounted);
    return () => {
      isMounted = false;
      // Turns sharing off. Otherwise, the next summary would share its lineup immediately.
      dispatch(setSharingLineup(false));
    };
  }, [dispatch]);
  return (
    <PendingImagesContext value={pendingImages}>
      {/* Prevents React Native from flattening this view, because only native views can be captured as an image. */}
      <View ref={viewRef} aria-hidden collapsable={false} style={styles.picture}>
        <FieldBackground />
        <View style={styles.header}>
          <View style={styles.left}>
            <Title colorRef="white" {...singleLineCropped}>
              {tournament}
            </Title>
            <Label size="large" colorRef="white">{`GW #${gameweekNumber}`}</Label>
          </View>
          <View style={styles.right}>
            <Title size="large" colorRef="white" {...singleLine} style={styles.nickname}>
              {ellipsizeAt(nickname, MAX_NICKNAME_LENGTH)}
            </Title>
            {!!pictureUrl && (
              <View style={styles.manager}>
                <RoundImage uri={pictureUrl} />
              </View>
            )}
            {strength !== undefined && (
              <View style={styles.strength}>
                <LineupStrengthComponent score={strength} />
              </View>
            )}
          </View>
        </View>
        <View style={styles.cards}>
          {rows.map((row) => (
            <View key={row[0]} style={styles.row}>
              {row.map((slot, index) => (
                <View
                  key={slot}
                  style={[
                    { height: cardSizes.lineupCardHeight, width: cardSizes.lineupCardWidth },
                    cardSizes === LARGE_CARD_SIZES && row.length > 2 && index === 1 && styles.lowered,
                  ]}
                >
                  {renderCard(slot, cardSizes) ?? <ShareableLineupEmptySummaryCard position={slot} />}
                </View>
              ))}
            </View>
          ))}
        </View>
      </View>
    </PendingImagesContext>
  );
};

/** Renders the lineup offscreen while the user is sharing it, and captures it as an image for other apps. */
export const ShareableLineupSummary = <Slot extends string | number>(props: ShareableLineupSummaryProps<Slot>) =>
  useAppSelector(selectSharingLineup) ? <SharedLineupImage {...props} /> : null;

const HEADER_HEIGHT = 52;

const styles = StyleSheet.create({
  picture: {
    ...SHARED_IMAGE_SIZE,
    left: 5000,
    overflow: 'hidden',
    paddingVertical: SPACING.xxl,
    position: 'absolute',
    top: 5000,
  },
  field: { ...SHARED_IMAGE_SIZE, left: 0, position: 'absolute', top: 0 },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: HEADER_HEIGHT,
    marginBottom: SPACING.xl,
    paddingHorizontal: SPACING.l,
  },
  left: { flex: 1, paddingRight: SPACING.xxl },
  right: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    height: '100%',
    justifyContent: 'flex-end',
    paddingLeft: SPACING.xxl,
  },
  nickname: { flexShrink: 1, paddingRight: SPACING.m, textAlign: 'right' },
  manager: { height: 40, width: 40 },
  strength: { position: 'absolute', right: 0, top: HEADER_HEIGHT + SPACING.xl },
  cards: { alignItems: 'center', flex: 1, gap: SPACING.m, justifyContent: 'flex-end' },
  row: { flexDirection: 'row', gap: SPACING.m },
  lowered: { marginTop: SPACING.xl },
  empty: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.medium,
    borderWidth: 1,
    flex: 1,
    justifyContent: 'center',
    paddingTop: SPACING.s,
  },
  watermark: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
