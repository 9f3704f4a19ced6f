import { CardSeasonTypes } from '@/constants/cards';
import type { CardPowerFiguresRecord, CardRecord, LiteCardRecord, PowerBreakdownRecord } from '@/records/cards';

type SeasonCard = Pick<CardRecord, 'CardPower'>;

/** Whether the card has the bonus of the running season. */
export const getCardIsInSeason = (card: SeasonCard): boolean => Number(card.CardPower?.season) > 0;

export const getSeasonType = (isInSeason: boolean) => (isInSeason ? CardSeasonTypes.InSeason : CardSeasonTypes.Classic);
export const getCardSeasonType = (card: SeasonCard) => getSeasonType(getCardIsInSeason(card));

export const isLiteCard = (card: CardRecord | LiteCardRecord): card is LiteCardRecord => 'scarcity' in card;

/** What every card has, in whichever form it came. */
export const getCardFields = (card: CardRecord | LiteCardRecord): Omit<CardRecord, 'TokenId'> =>
  isLiteCard(card)
    ? {
        Scarcity: card.scarcity,
        Season: card.season,
        SerialNumber: card.serialNumber,
        Position: card.position,
        Power: card.power,
        PictureUrl: card.pictureUrl,
      }
    : card;

/** As `CardPowerDetails` takes it. */
export const getCardPowerFromAdjustedPowerAfterBuy = (power?: PowerBreakdownRecord | null): CardPowerFiguresRecord => ({
  collection: String(power?.Collection ?? 0),
  power: String(power?.Power ?? 0),
  scarcity: String(power?.Scarcity ?? 0),
  season: String(power?.Season ?? 0),
  xp: String(power?.Xp ?? 0),
});

export const getPowerIsInSeason = ({ season }: CardPowerFiguresRecord): boolean => Number(season) > 0;
