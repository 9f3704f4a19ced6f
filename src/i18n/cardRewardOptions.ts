import { upperFirst } from '@/utils/upperFirst';
import { translate } from './translate';

/** Stands for the rewards of every manager. */
export const getAllManagersRewards = () => ({ name: upperFirst(translate('card.cardRewards.allManagers')), value: '' });
