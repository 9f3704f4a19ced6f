import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { getLiveMarketData } from '@/store/playerPage/operations';
import { setPlayerMarketCurrency, setPlayerMarketScarcity } from '@/store/playerPage/playerStatsPageSlice';
import { selectSafeMarketCurrencies, selectSafeMarketScarcity } from '@/store/playerPage/selectors';
import { useAppDispatch } from '@/store/store';

/** Filters for the scarcity and currency of the cards on sale. They apply only to this player's page. */
export const PlayerStatsMarketFilters = ({ route }: ScreenProps<'PlayerStatsMarketFilters'>) => {
  const { id = '' } = route.params;
  const t = useT();
  const dispatch = useAppDispatch();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surface',
    noHandle: true,
  });
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          backgroundColorRef="surface"
          title={t('filters.filters')}
          closeBottomSheet={closeBottomSheet}
        />
      }
    >
      <ScrollViewInDynamicList>
        <SegmentedButtonScarcitySelector
          selectedItemsSelector={(state) => selectSafeMarketScarcity(state, id)}
          onPressItem={(marketScarcity) => {
            dispatch(setPlayerMarketScarcity({ id, marketScarcity }));
            void dispatch(getLiveMarketData({ routeId: id }));
          }}
        />
        <BottomSheetCurrencyFilter
          currencySelectorFunction={(state) => selectSafeMarketCurrencies(state, id)[0]}
          onSelectCurrency={(marketCurrency) => dispatch(setPlayerMarketCurrency({ id, marketCurrency }))}
        />
      </ScrollViewInDynamicList>
    </BottomSheet>
  );
};
