import { BottomSheetCurrencyFilter } from '@/components/filters/BottomSheetCurrencyFilter';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { getLiveMarketData } from '@/store/playerPage/operations';
import { setPlayerMarketCurrency, setPlayerMarketScarcity } from '@/store/playerPage/playerStatsPageSlice';
import { selectSafeMarketCurrencies, selectSafeMarketScarcity } from '@/store/playerPage/selectors';
import { useAppDispatch } from '@/store/store';

/** Which of a player's cards on sale are listed, and in which currency: on his page alone. */
export const PlayerStatsMarketFilters = ({ route }: ScreenProps<'PlayerStatsMarketFilters'>) => {
  const { id = '' } = route.params;
  const write = useWrite();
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
          title={write('filters.filters')}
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
