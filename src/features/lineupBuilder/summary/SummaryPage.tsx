import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  LINEUP_SUMMARY_CONTAINER_HEIGHT,
  LINEUP_SUMMARY_VERTICAL_PADDING,
} from '@/features/lineupBuilder/lineupSummarySizes';
import { useGetLineupSummaryLayout } from '@/features/lineupBuilder/useGetLineupSummaryLayout';
import type { Cap240OddsRecord } from '@/records/lineupBuilder';
import { layout } from '@/theme/sizes';

/** What every page of the football carousel is given. */
export interface SummaryPageProps {
  indicators?: Cap240OddsRecord;
}

/** The sizes of the cards, and the height of every page of the football carousel. */
export const useCarouselLayout = () =>
  useGetLineupSummaryLayout()({ containerHeight: LINEUP_SUMMARY_CONTAINER_HEIGHT, withCarousel: true });

/** Fills the width of the screen, and is as high as the cards. */
export const SummaryPage = ({ children }: { children: ReactNode }) => (
  <View style={[styles.page, { height: useCarouselLayout().lineupCardsContainerHeight }]}>{children}</View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: LINEUP_SUMMARY_VERTICAL_PADDING, width: layout.width },
});
