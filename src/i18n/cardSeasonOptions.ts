import { CardSeasonTypes } from '@/constants/cards';
import { optionOf } from './optionOf';

export const getCardSeasonList = () => [
  optionOf(CardSeasonTypes.All, 'card.seasonType.all'),
  optionOf(CardSeasonTypes.InSeason, 'card.seasonTypeSingular.inSeason'),
  optionOf(CardSeasonTypes.Classic, 'card.seasonTypeSingular.classic'),
];
