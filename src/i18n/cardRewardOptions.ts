import { optionOf } from './optionOf';

/** Stands for the rewards of every manager. */
export const getAllManagersRewards = () => optionOf('', 'card.cardRewards.allManagers');
