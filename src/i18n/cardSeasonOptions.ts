import { CardSeasonTypes } from '@/constants/cards';
import { toOption } from './toOption';

export const getCardSeasonList = () => [
  toOption(CardSeasonTypes.All, 'card.seasonType.all'),
  toOption(CardSeasonTypes.InSeason, 'card.seasonTypeSingular.inSeason'),
  toOption(CardSeasonTypes.Classic, 'card.seasonTypeSingular.classic'),
];
