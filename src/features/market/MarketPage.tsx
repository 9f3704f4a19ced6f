import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { MarketPageTabs } from '@/constants/market';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { updatePresets } from '@/store/market/presets';
import { selectMarketPageSelectedTab } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { fetchOwnedAndFollowedWatchlistsIfStoreEmpty } from '@/store/watchlists/listOperations';
import { MARKET_PAGE_HEADER_HEIGHT } from '@/theme/marketSizes';
import { MarketPageLiveBundles } from './bundles/MarketPageLiveBundles';
import { MarketPageHeader } from './MarketPageHeader';
import { MarketPageLiveAuctions } from './MarketPageLiveAuctions';
import { MarketPageLiveOffers } from './MarketPageLiveOffers';

/** Home screen of the market tab. Each list is reloaded whenever its tab is selected. */
export const MarketPage = () => {
  const dispatch = useAppDispatch();
  const selectedTab = useAppSelector(selectMarketPageSelectedTab);
  useEffect(() => {
    // Load the presets and watchlists, which the filters offer as options.
    dispatch(updatePresets());
    void dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty());
  }, [dispatch]);
  return (
    <MainContainer>
      <CustomStatusbar />
      <MarketPageHeader />
      <ListContainer style={styles.belowHeader}>
        {selectedTab === MarketPageTabs.liveAuctions && <MarketPageLiveAuctions />}
        {selectedTab === MarketPageTabs.liveOffers && <MarketPageLiveOffers />}
        {selectedTab === MarketPageTabs.liveBundles && <MarketPageLiveBundles />}
      </ListContainer>
    </MainContainer>
  );
};

// The list starts below the header, because it keeps its first visible row in place, and a row behind the header would
// count as visible. Android's screen reader would also read the header last if the list started at the same height.
const styles = StyleSheet.create({ belowHeader: { marginTop: MARKET_PAGE_HEADER_HEIGHT } });
