import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  LINEUP_SUMMARY_CONTAINER_HEIGHT,
  LINEUP_SUMMARY_VERTICAL_PADDING,
} from '@/features/lineupBuilder/lineupSummarySizes';
import { useGetLineupSummaryLayout } from '@/features/lineupBuilder/useGetLineupSummaryLayout';
import type { Cap240OddsRecord } from '@/records/lineupBuilder';
import { layout } from '@/theme/sizes';

/** Props of every page in the football carousel. */
export interface SummaryPageProps {
  indicators?: Cap240OddsRecord;
}

/** Returns the card sizes and the page height of the football carousel. */
export const useCarouselLayout = () =>
  useGetLineupSummaryLayout()({ containerHeight: LINEUP_SUMMARY_CONTAINER_HEIGHT, withCarousel: true });

/** Page of the football carousel, as wide as the screen and as tall as the page with the cards. */
export const SummaryPage = ({ children }: { children: ReactNode }) => (
  <View style={[styles.page, { height: useCarouselLayout().lineupCardsContainerHeight }]}>{children}</View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: LINEUP_SUMMARY_VERTICAL_PADDING, width: layout.width },
});
