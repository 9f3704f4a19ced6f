import { PlayersInWatchlistsSortOrders, WatchlistsSortOrders } from '@/constants/sortOrders';
import { WatchlistPrivacy, WatchlistsTabs } from '@/constants/watchlists';
import { upperFirst } from '@/utils/upperFirst';
import { toOption } from './toOption';
import { translate, t } from './translate';

interface Watchlist {
  id: string;
  name: string;
  ownerDisplayName?: string;
  nbItems?: number;
}

export const getWatchlistsAsBottomSheetItems = (watchlists: readonly Watchlist[]) =>
  watchlists.map(({ id, name, ownerDisplayName = '', nbItems = 0 }) => ({
    name,
    value: id,
    secondaryLabel: `${t('watchlists.createdBy')} ${ownerDisplayName}`,
    tagProps: { neutral: true, label: translate('player.playersCount', { count: nbItems }) },
  }));

const PRIVACY_ICONS = { private: 'LockPerson', unlisted: 'Group', public: 'Visibility' } as const;
export const getWatchlistPrivacyOptions = () =>
  Object.values(WatchlistPrivacy).map((value) => ({
    ...toOption(value, `watchlists.privacy.${value}`),
    icon: PRIVACY_ICONS[value],
  }));

export const getWatchlistsTabs = () =>
  Object.values(WatchlistsTabs).map((value) => toOption(value, `watchlists.${value}`));

const COMMUNITY_SORT_ORDERS = [
  'createdAsc',
  'createdDesc',
  'nbFollowersAsc',
  'nbFollowersDesc',
  'nbItemsAsc',
  'nbItemsDesc',
  'updatedAsc',
  'updatedDesc',
  'relevance',
  'nameAsc',
  'nameDesc',
] as const;
export const getCommunityWatchlistsSortOrders = () =>
  COMMUNITY_SORT_ORDERS.map((order) =>
    toOption(
      WatchlistsSortOrders[upperFirst(order) as Capitalize<typeof order>],
      `watchlists.communityWatchlistsSortOrders.${order}`,
    ),
  );

const PLAYER_SORT_ORDERS = [
  'AddedDesc',
  'AddedAsc',
  'L5Asc',
  'L5Desc',
  'L15Asc',
  'L15Desc',
  'L40Asc',
  'L40Desc',
  'RealTimeLimitedAsc',
  'RealTimeLimitedDesc',
  'RealTimeRareAsc',
  'RealTimeRareDesc',
  'RealTimeSuperRareAsc',
  'RealTimeSuperRareDesc',
  'RealTimeUniqueAsc',
  'RealTimeUniqueDesc',
  'RankingPositionAsc',
  'RankingPositionDesc',
  'RankingOverallAsc',
  'RankingOverallDesc',
] as const;
export const getPlayersInWatchlistSortOrders = () =>
  PLAYER_SORT_ORDERS.map((order) =>
    toOption(PlayersInWatchlistsSortOrders[order], `watchlists.playersInWatchlistsSortOrders.${order}`),
  );
