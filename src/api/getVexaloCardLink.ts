import type { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { config } from '@/platform/config';

const PATHS: Partial<Record<string, string>> = {
  [Sports.VexaloFootball]: 'football/cards/',
  [Sports.VexaloBasketball]: 'nba/cards/',
  [Sports.VexaloBaseball]: 'mlb/cards/',
};

const linkTo = (path: string) => {
  const { gameClickId } = config;
  const query = gameClickId && `?irclickid=${encodeURIComponent(gameClickId)}&irgwc=1`;
  return `${config.gameSite()}/${path}${query}`;
};

/** A card's page on the outside game's web site. */
export const getVexaloCardLink = (
  playerSlug: string,
  season: string | number,
  scarcity: UppercaseScarcities,
  serialNumber: number,
  sport?: Sports | '',
): string => {
  const card = [encodeURIComponent(playerSlug), season, scarcity.toLowerCase().replace(' ', '_'), serialNumber];
  return linkTo((PATHS[sport ?? ''] ?? 'cards/') + card.join('-'));
};

/** A bundle's page there. */
export const getBundleLink = (auctionId: string): string =>
  `${config.gameSite()}/bundled_auctions/${encodeURIComponent(auctionId)}`;
