import { CardSeasonTypes } from '@/constants/cards';
import { upperFirst } from '@/utils/upperFirst';
import { translate } from './translate';

export const getCardSeasonList = () => [
  { name: upperFirst(translate('card.seasonType.all')), value: CardSeasonTypes.All },
  { name: upperFirst(translate('card.seasonTypeSingular.inSeason')), value: CardSeasonTypes.InSeason },
  { name: upperFirst(translate('card.seasonTypeSingular.classic')), value: CardSeasonTypes.Classic },
];
