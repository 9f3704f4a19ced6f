import { StyleSheet, View } from 'react-native';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { useT } from '@/hooks/useT';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { setOverviewCardScarcity } from '@/store/playerPage/playerStatsPageSlice';
import { selectOverviewCardScarcity, selectPlayerId } from '@/store/playerPage/selectors';
import { selectPlayerInfo } from '@/store/players/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { GLOBAL_VERTICAL_SEPARATOR_SPACE, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { MarketPricesSeason } from './MarketPricesSeason';

/** Market prices of a player's cards in the selected scarcity. */
export const MarketPricesFlatList = ({ routeId }: { routeId: string }) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const prices = useAppSelector((state) => selectPlayerInfo(state, playerId)?.prices);
  const scarcity = useAppSelector((state) => selectOverviewCardScarcity(state, routeId));
  if (!prices) return null;
  return (
    <View style={styles.section}>
      <ScreenSectionTitle withBottomMargin withTopMargin={false} label={t('playerPage.overviewTab.marketPrice')} />
      <SegmentedButtonScarcitySelector
        selectedItemsSelector={(state) => selectOverviewCardScarcity(state, routeId)}
        onPressItem={(overviewCardScarcity) =>
          void dispatch(setOverviewCardScarcity({ overviewCardScarcity, id: routeId }))
        }
      />
      <View style={styles.spacer} />
      <MarketPricesSeason data={prices.split?.[scarcity]} scarcity={scarcity} />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginBottom: GLOBAL_VERTICAL_SEPARATOR_SPACE, width: WIDTH_WITH_PADDING },
  spacer: { height: SPACING.s },
});
