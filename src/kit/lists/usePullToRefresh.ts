import { useState } from 'react';

/**
 * Returns the props for a `RefreshControlCustom` that spins until the request ends. Lists that are side by side must
 * each call this hook, because iOS moves the content of every list that is refreshing.
 */
export const usePullToRefresh = (request: () => Promise<unknown>) => {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await request();
    setRefreshing(false);
  };
  return { refreshing, onRefresh: () => void refresh() };
};
