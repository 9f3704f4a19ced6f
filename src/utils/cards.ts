import { CardSeasonTypes } from '@/constants/cards';
import type { CardPowerFiguresRecord, CardRecord, LiteCardRecord, PowerBreakdownRecord } from '@/records/cards';

type SeasonCard = Pick<CardRecord, 'CardPower'>;

/** Whether the card gets the bonus for the current season. */
export const getCardIsInSeason = (card: SeasonCard): boolean => Number(card.CardPower?.season) > 0;

export const getSeasonType = (isInSeason: boolean) => (isInSeason ? CardSeasonTypes.InSeason : CardSeasonTypes.Classic);
export const getCardSeasonType = (card: SeasonCard) => getSeasonType(getCardIsInSeason(card));

export const isLiteCard = (card: CardRecord | LiteCardRecord): card is LiteCardRecord => 'scarcity' in card;

/** Returns the fields that full and lite card records have in common, with the field names of a full record. */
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

/** Converts a power breakdown to the format that `CardPowerDetails` expects. */
export const getCardPowerFromAdjustedPowerAfterBuy = (power?: PowerBreakdownRecord | null): CardPowerFiguresRecord => ({
  collection: String(power?.Collection ?? 0),
  power: String(power?.Power ?? 0),
  scarcity: String(power?.Scarcity ?? 0),
  season: String(power?.Season ?? 0),
  xp: String(power?.Xp ?? 0),
});

export const getPowerIsInSeason = ({ season }: CardPowerFiguresRecord): boolean => Number(season) > 0;
