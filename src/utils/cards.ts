import { CardSeasonTypes } from '@/constants/cards';
import type { CardPowerFiguresRecord, CardRecord, LiteCardRecord, PowerBreakdownRecord } from '@/records/cards';

type CardWithPower = Pick<CardRecord, 'CardPower'>;

/** Whether the card gets the bonus for the current season. */
export const getCardIsInSeason = (card: CardWithPower): boolean => Number(card.CardPower?.season) > 0;

export const getSeasonType = (isInSeason: boolean) => (isInSeason ? CardSeasonTypes.InSeason : CardSeasonTypes.Classic);
export const getCardSeasonType = (card: CardWithPower) => getSeasonType(getCardIsInSeason(card));

export const isLiteCard = (card: CardRecord | LiteCardRecord): card is LiteCardRecord => 'scarcity' in card;

/** Converts a lite card record to the field names of a full one. Full records are returned as they are. */
export const toFullCardFields = (card: CardRecord | LiteCardRecord): Omit<CardRecord, 'TokenId'> =>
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

export const hasSeasonBonus = ({ season }: CardPowerFiguresRecord): boolean => Number(season) > 0;
