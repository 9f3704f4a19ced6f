import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';
import { Sports } from '@/constants/sports';
import { WatchlistPrivacy, WatchlistTypes } from '@/constants/watchlists';
import type { WatchlistRecord } from '@/records/watchlists';
import { setWatchlistsGlimpseIds } from '@/store/scouting/scoutPlayersSlice';
import { useAppDispatch } from '@/store/store';
import { upsertWatchlists } from '@/store/watchlists/watchlistsSlice';
import { layout, MAIN_CONTAINER_PADDING } from '@/theme/sizes';
import { CommunityWatchlistRow } from './CommunityWatchlistRow';
import { EmptyWatchlist } from './EmptyWatchlist';
import { WatchlistDetailsTags } from './WatchlistDetailsTags';
import { WatchlistGlimpseFlatList } from './WatchlistGlimpseFlatList';
import { WatchlistsSkeleton } from './WatchlistsSkeleton';
import { WatchlistTile } from './WatchlistTile';

const createWatchlist = (id: string, fields: Partial<WatchlistRecord> = {}): WatchlistRecord => ({
  id: `shown ${id}`,
  name: 'Rising stars',
  privacy: WatchlistPrivacy.Public,
  sport: Sports.VexaloFootball,
  type: WatchlistTypes.Player,
  enabled: true,
  isOwned: false,
  isFollowed: true,
  isPinned: false,
  isDefault: false,
  nbFollowers: 12_345,
  nbItems: 12,
  owner: 'milo',
  ownerDisplayName: 'Milo Dervane',
  pictureUrl: '',
  created: '2026-03-05T10:00:00Z',
  updated: '2026-12-01T10:00:00Z',
  ...fields,
});
const WATCHLISTS = [
  createWatchlist('followed'),
  createWatchlist('pinned', { name: 'For me alone', privacy: WatchlistPrivacy.Private, isPinned: true }),
  createWatchlist('long', {
    name: 'Everyone worth a second look before the transfer window closes',
    ownerDisplayName: 'The Honourable Maximilian of Kestenthal and Brückenstedt',
    nbFollowers: 1_234_567,
  }),
  createWatchlist('disabled', { enabled: false, isOwned: true, isFollowed: false, nbFollowers: 0 }),
];
const WATCHLIST_IDS = WATCHLISTS.map(({ id }) => id);

const WithWatchlists = ({ children }: { children: ReactNode }) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(upsertWatchlists(WATCHLISTS));
    dispatch(setWatchlistsGlimpseIds(WATCHLIST_IDS.slice(0, 3)));
  }, [dispatch]);
  return <View style={{ gap: 8, marginHorizontal: -MAIN_CONTAINER_PADDING, width: layout.width }}>{children}</View>;
};

export default {
  tags: (
    <>
      <WatchlistDetailsTags
        watchlist={{ sport: Sports.VexaloBasketball, privacy: WatchlistPrivacy.Unlisted, nbItems: 1 }}
      />
      <WatchlistDetailsTags watchlist={{ sport: Sports.Multi, nbItems: 0 }} />
    </>
  ),
  'owned and followed watchlists': (
    <WithWatchlists>
      {WATCHLIST_IDS.map((id) => (
        <WatchlistTile key={id} watchlistId={id} />
      ))}
    </WithWatchlists>
  ),
  'community watchlists': (
    <WithWatchlists>
      {WATCHLIST_IDS.map((id) => (
        <CommunityWatchlistRow key={id} watchlistId={id} />
      ))}
    </WithWatchlists>
  ),
  'scout overview': (
    <WithWatchlists>
      <WatchlistGlimpseFlatList />
    </WithWatchlists>
  ),
  loading: <WatchlistsSkeleton />,
  none: <EmptyWatchlist />,
};
