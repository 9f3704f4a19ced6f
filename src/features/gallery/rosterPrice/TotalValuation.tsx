import { StyleSheet } from 'react-native';
import type { Currencies } from '@/constants/currencies';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useGetRoasterPriceValuationQuery } from '@/store/gallery/galleryApi';
import { selectGalleryManagerSlug } from '@/store/gallery/gallerySlice';
import { selectRoasterPriceFiltersInForce } from '@/store/gallery/rosterPrice';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS } from '@/theme/sizes';
import { getPriceOfValues } from '@/utils/priceRecords';

const HEIGHT = 65;

/** What the cards that pass the filters are worth together, in the manager's own currencies. */
export const TotalValuation = ({ id }: { id: string }) => {
  const formatPrice = useFormatPrice();
  const [mainCurrency, secondaryCurrency] = useGlobalCurrencies();
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const filters = useAppSelector((state) => selectRoasterPriceFiltersInForce(state, id));
  const { currentData, isFetching, isUninitialized, refetch } = useGetRoasterPriceValuationQuery(
    { managerSlug, filters },
    { skip: !managerSlug },
  );
  // What is held stays while it is asked for anew.
  if (!currentData && (isFetching || isUninitialized)) return <ContainerSkeleton height={HEIGHT} width="100%" />;
  if (!currentData) return <RequestFailure onRetry={() => void refetch()} />;
  const total = (currency: Currencies) => (
    <Title size="small">
      {displayPriceOrDashes(formatPrice(getPriceOfValues(currency, currentData.total_price), currency))}
    </Title>
  );
  return (
    <ThemedView style={styles.box}>
      {total(mainCurrency)}
      {secondaryCurrency && secondaryCurrency !== mainCurrency && (
        <>
          <Divider height="50%" />
          {total(secondaryCurrency)}
        </>
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.large,
    flexDirection: 'row',
    height: HEIGHT,
    justifyContent: 'space-evenly',
    width: '100%',
  },
});
