import { useEffect, useEffectEvent, useRef, useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { AwaitedImages, AwaitedImagesContext, useAwaitedImage } from '@/components/players/awaitedImages';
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
import { singleLineCropped } from '@/theme/fonts';
import { OPACITY_VALUES } from '@/theme/opacityValues';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { ellipsizeAt } from '@/utils/texts';
import { FIELDS } from './SummaryField';

const PICTURE = { width: 570, height: 712.5 };
/** Of seven cards in three rows, and of five in two. */
const SMALL_CARD = { lineupCardHeight: 186, lineupCardWidth: 101, playerPictureWidth: 101 - 2 * SPACING.s };
const LARGE_CARD = {
  lineupCardHeight: SUMMARY_CARD_HEIGHT,
  lineupCardWidth: SUMMARY_CARD_WIDTH,
  playerPictureWidth: CARD_WIDTH,
};
const LONGEST_NICKNAME = 20;
/** In milliseconds. After that the picture is taken without the cards that are missing. */
const LONGEST_WAIT = 5000;

interface ShareableLineupSummaryProps<Slot> {
  tournament: string;
  gameweekNumber: string;
  /** Of a football lineup whose division has a measure. */
  strength?: number;
  rows: readonly (readonly Slot[])[];
  /** The front of a card; nothing for an empty place. */
  renderCard: (slot: Slot, card: LineupCardSizes) => ReactElement | undefined;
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

/** Large as it is, it may come after the cards, which the phone still remembers. */
const Field = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  return <Image source={FIELDS[sport]} onLoadEnd={useAwaitedImage()} contentFit="cover" style={styles.field} />;
};

const SharedPicture = <Slot extends string | number>({
  tournament,
  gameweekNumber,
  strength,
  rows,
  renderCard,
}: ShareableLineupSummaryProps<Slot>) => {
  const dispatch = useAppDispatch();
  const nickname = useAppSelector(selectUserNickname);
  const pictureUrl = useAppSelector(selectUserPictureUrl);
  const view = useRef<View>(null);
  const [images] = useState(() => new AwaitedImages());
  const card = rows.length > 2 ? SMALL_CARD : LARGE_CARD;

  const share = useEffectEvent(async (isWanted: () => boolean) => {
    await images.allThere(LONGEST_WAIT);
    if (!isWanted()) return;
    await shareView(view, `${tournament} - GW # ${gameweekNumber}`);
    if (isWanted()) dispatch(setSharingLineup(false));
  });
  useEffect(() => {
    let isWanted = true;
    void share(() => isWanted);
    return () => {
      isWanted = false;
      // The next summary is not to share its own lineup.
      dispatch(setSharingLineup(false));
    };
  }, [dispatch]);
  return (
    <AwaitedImagesContext value={images}>
      {/* Only a view that the phone really has can be made a picture. */}
      <View ref={view} aria-hidden collapsable={false} style={styles.picture}>
        <Field />
        <View style={styles.header}>
          <View style={styles.left}>
            <Title colorRef="white" {...singleLineCropped}>
              {tournament}
            </Title>
            <Label size="large" colorRef="white">{`GW #${gameweekNumber}`}</Label>
          </View>
          <View style={styles.right}>
            <Title colorRef="white" {...singleLineCropped} style={styles.nickname}>
              {ellipsizeAt(nickname, LONGEST_NICKNAME)}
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
              {row.map((slot, place) => (
                <View
                  key={slot}
                  style={[
                    { height: card.lineupCardHeight, width: card.lineupCardWidth },
                    card === LARGE_CARD && row.length > 2 && place === 1 && styles.lowered,
                  ]}
                >
                  {renderCard(slot, card) ?? <ShareableLineupEmptySummaryCard position={slot} />}
                </View>
              ))}
            </View>
          ))}
        </View>
      </View>
    </AwaitedImagesContext>
  );
};

/** The lineup as a picture for other apps. It is drawn out of sight, and only when the manager shares it. */
export const ShareableLineupSummary = <Slot extends string | number>(props: ShareableLineupSummaryProps<Slot>) =>
  useAppSelector(selectSharingLineup) ? <SharedPicture {...props} /> : null;

const HEADER_HEIGHT = 52;

const styles = StyleSheet.create({
  picture: {
    ...PICTURE,
    left: 5000,
    overflow: 'hidden',
    paddingVertical: SPACING.xxl,
    position: 'absolute',
    top: 5000,
  },
  field: { ...PICTURE, left: 0, position: 'absolute', top: 0 },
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
