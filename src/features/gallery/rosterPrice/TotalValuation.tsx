import { StyleSheet } from 'react-native';
import type { Currencies } from '@/constants/currencies';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { displayPriceOrDashes } from '@/i18n/displayValues';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useGetRoasterPriceValuationQuery } from '@/store/gallery/galleryApi';
import { selectGalleryManagerSlug } from '@/store/gallery/gallerySlice';
import { selectRoasterPriceRequestFilters } from '@/store/gallery/rosterPrice';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS } from '@/theme/sizes';
import { getPriceInCurrency } from '@/utils/priceRecords';

const VALUATION_HEIGHT = 65;

/** Total value of the cards that match the filters, in the user's main and secondary currencies. */
export const TotalValuation = ({ id }: { id: string }) => {
  const formatPrice = useFormatPrice();
  const [mainCurrency, secondaryCurrency] = useGlobalCurrencies();
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  const filters = useAppSelector((state) => selectRoasterPriceRequestFilters(state, id));
  const { currentData, isFetching, isUninitialized, refetch } = useGetRoasterPriceValuationQuery(
    { managerSlug, filters },
    { skip: !managerSlug },
  );
  if (!currentData && (isFetching || isUninitialized))
    return <ContainerSkeleton height={VALUATION_HEIGHT} width="100%" />;
  if (!currentData) return <RequestErrorMessage onRetry={() => void refetch()} />;
  const renderTotal = (currency: Currencies) => (
    <Title size="small">
      {displayPriceOrDashes(formatPrice(getPriceInCurrency(currency, currentData.total_price), currency))}
    </Title>
  );
  return (
    <ThemedView style={styles.box}>
      {renderTotal(mainCurrency)}
      {secondaryCurrency && secondaryCurrency !== mainCurrency && (
        <>
          <Divider height="50%" />
          {renderTotal(secondaryCurrency)}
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
    height: VALUATION_HEIGHT,
    justifyContent: 'space-evenly',
    width: '100%',
  },
});
