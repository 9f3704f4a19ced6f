import { StyleSheet, View } from 'react-native';
import { CardAccessibilityTarget } from '@/components/cards/CardAccessibilityTarget';
import { NextGameWithPickScore } from '@/components/cards/NextGameWithPickScore';
import { PlayerCardSeason } from '@/components/cards/PlayerCardSeason';
import { TransactionPlayerId } from '@/components/cards/TransactionPlayerId';
import { BaseballScoreAverage } from '@/components/players/BaseballScoreAverage';
import { CardImage } from '@/components/players/CardImage';
import { PlayerCardClassicPrices } from '@/components/players/PlayerCardClassicPrices';
import { PlayerScoreAverages, type ScoreAveragesRecord } from '@/components/players/PlayerScoreAverages';
import { CardSeasonTypes } from '@/constants/cards';
import { Sports } from '@/constants/sports';
import { useGetDisplayableBonus } from '@/hooks/useGetDisplayableBonus';
import { useT } from '@/hooks/useT';
import { useTimeLeft } from '@/hooks/useTimeLeft';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { getScarcityNameKey } from '@/i18n/scarcityNames';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { CardRecord } from '@/records/cards';
import type { PlayerAvailabilityRecord, PlayerRecord } from '@/records/players';
import { selectNextGameweekGame } from '@/store/gameweeks/calendarSelectors';
import { selectMarketPagePlayerTeam } from '@/store/market/selectors';
import { useAppSelector } from '@/store/store';
import { selectTeamPictureUrl } from '@/store/teams/selectors';
import {
  LIVE_TRANSACTION_CARD_LEFT_COLUMN_WIDTH,
  LIVE_TRANSACTION_CARD_SECOND_LINE_HEIGHT,
  LIVE_TRANSACTION_CARD_THIRD_LINE_HEIGHT,
  LIVE_TRANSACTION_PADDING,
  LIVE_TRANSACTION_VEXALO_CARD_WIDTH,
} from '@/theme/marketSizes';
import { MAIN_CONTAINER_PADDING, ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { BasketballCost } from './BasketballCost';
import { BasketballNextGames } from './BasketballNextGames';
import { BasketballNextGamesDiffs } from './BasketballNextGamesDiffs';
import { TransactionCardRemainingTime } from './TransactionCardRemainingTime';

export interface TransactionCardProps {
  card: CardRecord;
  player: PlayerRecord;
  playerAvailability?: PlayerAvailabilityRecord;
  /** Only for auctions. Adds a button for price alerts. */
  auctionId?: string;
  /** ISO date. */
  endingDate: string;
  // Formatted prices
  price: string;
  floorPrice: string;
  recentAverage: string;
  /** What the recent average is based on, such as "7d". */
  valuationOrigin?: string;
  /** Season type of the card and its floor price. */
  split?: CardSeasonTypes;
  scarcity: string;
  /** The card's multiplier for the player's score, such as "1.05". */
  power: string;
  averages: ScoreAveragesRecord;
  // For basketball: the player's average score, which is also their cost, and average minutes per game.
  avg5: number;
  minutesPlayed: number;
  onPress?: () => void;
  disabled?: boolean;
  /** Whether the card is part of a bundle. */
  isBundle?: boolean;
}

/** A card for sale, with its price, the time left, and the player's form and next games. */
export const TransactionCard = (props: TransactionCardProps) => {
  const { card, player, isBundle = false, disabled = false } = props;
  const getBonus = useGetDisplayableBonus();
  const translate = useTranslate();
  const timeLeft = useTimeLeft(props.endingDate);
  const seasonName = translate(
    `card.seasonTypeSingular.${props.split === CardSeasonTypes.InSeason ? 'inSeason' : 'classic'}`,
  );
  const floorPriceText = `${translate('market.floorShort')} ${displayPriceOrDashes(props.floorPrice)}`;
  const accessibilityLabel = [
    player.DisplayName,
    translate(getScarcityNameKey(props.scarcity)),
    seasonName,
    props.price,
    timeLeft,
    floorPriceText,
  ]
    .filter(Boolean)
    .join(', ');
  // The market's lists include the players' clubs. The details of a bundle don't, so the stored teams are used instead.
  const clubLogoUrl = useAppSelector(
    (state) =>
      selectMarketPagePlayerTeam(state, player.TeamId ?? '')?.pictureUrl ??
      selectTeamPictureUrl(state, player.TeamId ?? ''),
  );
  return (
    <ThemedTouchableOpacity
      accessible={false}
      disabled={disabled}
      onPress={props.onPress}
      activeOpacity={ACTIVE_OPACITIES.light}
      style={styles.card}
    >
      <CardAccessibilityTarget
        label={accessibilityLabel}
        onPress={disabled ? undefined : props.onPress}
        style={[styles.picture, isBundle && styles.bundleColumn]}
      >
        <CardImage uri={card.PictureUrl} width={LIVE_TRANSACTION_CARD_LEFT_COLUMN_WIDTH} />
        <TransactionCardRemainingTime endingDate={props.endingDate} />
      </CardAccessibilityTarget>
      <View style={styles.lines}>
        <TransactionPlayerId
          playerId={player.PlayerId}
          name={player.DisplayName ?? ''}
          bonus={getBonus(props.power)}
          playerAvailability={props.playerAvailability}
          playingStatus={player.PlayingStatus}
          position={card.Position || player.Position}
          teamImageUrl={clubLogoUrl}
          auctionId={props.auctionId}
        />
        <View aria-hidden style={styles.prices}>
          <View style={styles.first}>
            <PlayerCardSeason
              isInSeason={props.split === CardSeasonTypes.InSeason}
              scarcity={props.scarcity}
              seasonOrPrice={props.price}
            />
          </View>
          <PlayerCardClassicPrices
            floorPrice={props.floorPrice}
            average={props.recentAverage}
            valuationOrigin={props.valuationOrigin}
          />
        </View>
        <View style={styles.form}>
          <Form {...props} />
        </View>
      </View>
    </ThemedTouchableOpacity>
  );
};

/** The player's form and next games, with the stats of their sport. */
const Form = ({ player, power, averages, avg5, minutesPlayed }: TransactionCardProps) => {
  const t = useT();
  const { PlayerId: playerId, TeamId: teamId, NationalTeam: nationalTeam, Sport: sport } = player;
  const nextGame = useAppSelector((state) => selectNextGameweekGame(state, teamId, nationalTeam));
  const projection = nextGame?.projected_scores?.findLast((projectedScore) => projectedScore.playerId === playerId);
  const { score = 0, minutes = 0 } = projection ?? {};
  /**
   * Until the next games are loaded, the projection is hidden, because a zero would look as if the player had no game.
   */
  const areGamesLoaded = nextGame !== null;
  if (sport === Sports.VexaloBasketball) {
    return (
      <>
        <BasketballCost cost={avg5} minutesPlayed={minutesPlayed} />
        <BasketballNextGames teamId={teamId} nationalTeamId={nationalTeam} power={power} projectedScore={score} />
        {areGamesLoaded ? (
          <BasketballNextGamesDiffs
            avgScore={avg5}
            projectedScore={score}
            avgTime={minutesPlayed}
            projectTime={minutes}
          />
        ) : (
          <View style={styles.projection} />
        )}
      </>
    );
  }
  const shownSport = sport || Sports.VexaloFootball;
  return (
    <>
      <View style={styles.first}>
        <PlayerScoreAverages averages={averages} sport={shownSport} displayPercentage={false} include40={false} />
      </View>
      <NextGameWithPickScore playerId={playerId} teamId={teamId} nationalTeam={nationalTeam} sport={shownSport} />
      {sport === Sports.VexaloBaseball && (
        <View style={styles.projection}>
          {areGamesLoaded && <BaseballScoreAverage label={t('market.proj')} score={score} />}
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.large,
    flexDirection: 'row',
    gap: SPACING.s,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: LIVE_TRANSACTION_PADDING,
  },
  picture: { gap: SPACING.xxs },
  bundleColumn: { justifyContent: 'center', width: LIVE_TRANSACTION_VEXALO_CARD_WIDTH },
  lines: { flex: 1, justifyContent: 'space-between' },
  prices: { flexDirection: 'row', height: LIVE_TRANSACTION_CARD_SECOND_LINE_HEIGHT },
  form: { alignItems: 'flex-start', flexDirection: 'row', height: LIVE_TRANSACTION_CARD_THIRD_LINE_HEIGHT },
  first: { alignItems: 'flex-start', width: LIVE_TRANSACTION_CARD_LEFT_COLUMN_WIDTH },
  projection: { flex: 0.5 },
});
