import { StyleSheet, View } from 'react-native';
import { MarketPageTabs } from '@/constants/market';
import { useT } from '@/hooks/useT';
import { HeaderTabsFlatlist } from '@/kit/lists/HeaderTabsFlatlist';
import { TabItem } from '@/kit/lists/TabItem';
import { headerStyles } from '@/kit/text/headerStyles';
import { Title } from '@/kit/text/Title';
import { setMarketPageSelectedTab } from '@/store/market/marketPageSlice';
import { selectMarketPageSelectedTab } from '@/store/market/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLineCropped } from '@/theme/fonts';
import { MARKET_PAGE_HEADER_HEIGHT } from '@/theme/marketSizes';
import { isVerySmallDevice, MAIN_CONTAINER_PADDING } from '@/theme/sizes';

const MARKET_TABS = [
  ['market.auctionTitle', MarketPageTabs.liveAuctions],
  ['market.offerTitle', MarketPageTabs.liveOffers],
  ['market.bundleTitle', MarketPageTabs.liveBundles],
] as const;

interface MarketTab {
  name: string;
  value: MarketPageTabs;
}

const MarketPageTab = ({ item: { name, value } }: { item: MarketTab }) => {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector((state) => selectMarketPageSelectedTab(state) === value);
  return (
    <TabItem onSecondary label={name} active={isActive} onPress={() => dispatch(setMarketPageSelectedTab(value))} />
  );
};
const renderMarketPageTabs = ({ item }: { item: MarketTab }) => <MarketPageTab item={item} />;

export const MarketPageHeader = () => {
  const t = useT();
  const tabs = MARKET_TABS.map(([titleKey, value]) => ({ name: t(titleKey), value }));
  return (
    <View style={[headerStyles.headerContainer, styles.header]}>
      <HeaderTabsFlatlist data={tabs} renderTabs={renderMarketPageTabs} fixed={!isVerySmallDevice} />
      {/* The title is rendered last so that it's in front of the tabs. */}
      <View style={styles.title}>
        <Title role="heading" colorRef="white" {...singleLineCropped}>
          {t('market.market')}
        </Title>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { height: MARKET_PAGE_HEADER_HEIGHT },
  title: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 40,
    justifyContent: 'space-between',
    left: 0,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
    top: 0,
  },
});
