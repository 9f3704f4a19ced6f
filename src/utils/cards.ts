import { CardSeasonTypes } from '@/constants/cards';
import type { CardRecord } from '@/store/cards/records';

type SeasonCard = Pick<CardRecord, 'CardPower'>;

/** Whether the card has the bonus of the running season. */
export const getCardIsInSeason = (card: SeasonCard): boolean => Number(card.CardPower?.season) > 0;

export const getCardSeasonType = (card: SeasonCard) =>
  getCardIsInSeason(card) ? CardSeasonTypes.InSeason : CardSeasonTypes.Classic;
