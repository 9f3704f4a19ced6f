import { CustomStatusbar } from '@/components/CustomStatusbar';
import { ListContainer } from '@/components/lists/ListContainer';
import { MainContainer } from '@/components/lists/MainContainer';
import { MarketPageTabs } from '@/constants/market';
import { selectMarketPageSelectedTab } from '@/store/market/selectors';
import { useAppSelector } from '@/store/store';
import { MarketPageHeader } from './MarketPageHeader';
import { MarketPageLiveAuctions } from './MarketPageLiveAuctions';

/** The home of the market tab: one list at a time. The others forget their place, and load again when they are chosen. */
export const MarketPage = () => {
  const tab = useAppSelector(selectMarketPageSelectedTab);
  return (
    <MainContainer>
      <CustomStatusbar />
      <MarketPageHeader />
      <ListContainer>{tab === MarketPageTabs.liveAuctions && <MarketPageLiveAuctions />}</ListContainer>
    </MainContainer>
  );
};
