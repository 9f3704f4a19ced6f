import { Sports } from '@/constants/sports';
import { baseball } from './baseball/baseball';
import { basketball } from './basketball/basketball';
import { football } from './football/football';
import type { Sport } from './gameweeks';
import type { SportWorld } from './sportWorld';

const WORLDS: Record<Sport, SportWorld> = {
  [Sports.VexaloFootball]: football,
  [Sports.VexaloBasketball]: basketball,
  [Sports.VexaloBaseball]: baseball,
};
export const getWorld = (sport: Sport) => WORLDS[sport];
