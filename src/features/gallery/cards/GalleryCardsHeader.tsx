import { StyleSheet, View } from 'react-native';
import { GALLERY_MAX_CARDS_BY_LINE, GALLERY_MIN_CARDS_BY_LINE } from '@/constants/gallery';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetSlider } from '@/kit/filters/BottomSheetSlider';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import type { CardsSplitRecord } from '@/records/gallery';
import { selectGalleryCardsActiveFilters } from '@/store/gallery/cards';
import {
  selectGalleryCardsGridCardsByLine,
  selectGalleryCardsIsGridMode,
  setGalleryCardsGridCardsByLine,
  setGalleryCardsGridMode,
} from '@/store/gallery/gallerySlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { GalleryCardsBreakdown } from './GalleryCardsBreakdown';

const BREAKDOWN_HEIGHT = 300;

interface Split {
  data?: CardsSplitRecord[];
  isFetching: boolean;
  refetch: () => unknown;
}

const Breakdown = ({ data, isFetching, refetch }: Split) => {
  if (data) return <GalleryCardsBreakdown split={data} />;
  return isFetching ? (
    <ContainerSkeleton height={BREAKDOWN_HEIGHT} width="100%" />
  ) : (
    <RequestErrorMessage onRetry={refetch} />
  );
};

/** Header of the card list, with a breakdown of the cards, the display settings, and a button for the filters. */
export const GalleryCardsHeader = ({ id, split }: { id: string; split: Split }) => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const isGrid = useAppSelector((state) => selectGalleryCardsIsGridMode(state, id));
  const cardsPerRow = useAppSelector((state) => selectGalleryCardsGridCardsByLine(state, id));
  return (
    <View style={styles.column}>
      <Breakdown {...split} />
      <View style={styles.row}>
        <View style={styles.mode}>
          <SegmentedButton
            largeIcons
            data={[
              { value: true, name: '', icon: 'ViewModule', label: t('app.grid') },
              { value: false, name: '', icon: 'TableRowsNarrow', label: t('app.list') },
            ]}
            selectedItem={isGrid}
            onPressItem={(gridMode) => dispatch(setGalleryCardsGridMode({ id, gridMode }))}
          />
        </View>
        <FilledButton
          neutral
          autoWidth
          icon="FilterAlt"
          title={t('filters.filters')}
          notificationCountSelector={(state) => selectGalleryCardsActiveFilters(state, id)}
          onPress={() => push('GalleryCardsFiltersModal', { id })}
        />
      </View>
      {isGrid && (
        <BottomSheetSlider
          title={translate('gallery.cards.display')}
          min={GALLERY_MIN_CARDS_BY_LINE}
          max={GALLERY_MAX_CARDS_BY_LINE}
          value={cardsPerRow}
          onValueChanged={(gridCardsByLine) => dispatch(setGalleryCardsGridCardsByLine({ id, gridCardsByLine }))}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: SPACING.m, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  mode: { width: 120 },
});
