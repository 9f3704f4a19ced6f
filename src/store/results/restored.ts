import { AsyncStorageKeys } from '@/platform/asyncStorage';
import { restored } from '@/store/restored';
import { setFootballLineupsSortOrder } from './footballLineupsResultsScreenSlice';

export const restoreFootballLineupsSortOrder = restored(
  AsyncStorageKeys.FootballLineupsSortOrder,
  setFootballLineupsSortOrder,
);
