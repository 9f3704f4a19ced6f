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

/** The home of the market tab. Each list begins anew when its tab is chosen. */
export const MarketPage = () => {
  const dispatch = useAppDispatch();
  const tab = useAppSelector(selectMarketPageSelectedTab);
  useEffect(() => {
    // What the filters offer
    dispatch(updatePresets());
    void dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty());
  }, [dispatch]);
  return (
    <MainContainer>
      <CustomStatusbar />
      <MarketPageHeader />
      <ListContainer style={styles.belowHeader}>
        {tab === MarketPageTabs.liveAuctions && <MarketPageLiveAuctions />}
        {tab === MarketPageTabs.liveOffers && <MarketPageLiveOffers />}
        {tab === MarketPageTabs.liveBundles && <MarketPageLiveBundles />}
      </ListContainer>
    </MainContainer>
  );
};

// A list holds on to the first row in sight: one under the header would count as such. And Android's screen reader would
// come to the header last, if both began at the same height.
const styles = StyleSheet.create({ belowHeader: { marginTop: MARKET_PAGE_HEADER_HEIGHT } });
