import { useState } from 'react';

/**
 * For a `RefreshControlCustom`: it turns for as long as the answer takes. Lists side by side have one each, since iPhones
 * move the content of every list that shows a refresh.
 */
export const usePullToRefresh = (ask: () => Promise<unknown>) => {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await ask();
    setRefreshing(false);
  };
  return { refreshing, onRefresh: () => void refresh() };
};
