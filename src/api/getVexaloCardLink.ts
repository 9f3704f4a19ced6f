import type { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { config } from '@/platform/config';

const CARD_PATH_BY_SPORT: Partial<Record<string, string>> = {
  [Sports.VexaloFootball]: 'football/cards/',
  [Sports.VexaloBasketball]: 'nba/cards/',
  [Sports.VexaloBaseball]: 'mlb/cards/',
};

const toGameSiteUrl = (path: string) => {
  const { gameClickId } = config;
  const query = gameClickId && `?irclickid=${encodeURIComponent(gameClickId)}&irgwc=1`;
  return `${config.gameSiteUrl()}/${path}${query}`;
};

/** Returns the URL of a card's page on the game's website. */
export const getVexaloCardLink = (
  playerSlug: string,
  season: string | number,
  scarcity: UppercaseScarcities,
  serialNumber: number,
  sport?: Sports | '',
): string => {
  const slugParts = [encodeURIComponent(playerSlug), season, scarcity.toLowerCase().replace(' ', '_'), serialNumber];
  return toGameSiteUrl((CARD_PATH_BY_SPORT[sport ?? ''] ?? 'cards/') + slugParts.join('-'));
};

/** Returns the URL of a bundle's page on the game's website. */
export const getBundleLink = (auctionId: string): string =>
  `${config.gameSiteUrl()}/bundled_auctions/${encodeURIComponent(auctionId)}`;
