import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BidCard } from '@/components/cards/BidCard';
import { BIDS_PER_COLUMN } from '@/constants/market';
import { useFlatListViewRef } from '@/hooks/useFlatListViewRef';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { FlatList } from '@/kit/lists/FlatList';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { AuctionBidRecord } from '@/records/cards';
import { layout, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { groupArrayItems } from '@/utils/groupArrayItems';

interface MixedListsFooterProps {
  /** Index of the current page. */
  index: number;
  numberOfPages: number;
  goToIndex: (index: number) => void;
}

/** Page number, with buttons for the previous and next page. */
const MixedListsFooter = ({ index, numberOfPages, goToIndex }: MixedListsFooterProps) => {
  const t = useT();
  return (
    <ThemedView style={styles.footer}>
      <Label colorRef="onSurfaceVariant">{`${index + 1} / ${numberOfPages}`}</Label>
      <Divider height={SPACING.l} />
      <IconButton
        small
        neutral
        icon="ArrowBack"
        label={t('app.previousPage')}
        disabled={index === 0}
        onPress={() => goToIndex(index - 1)}
      />
      <Divider height={SPACING.l} />
      <IconButton
        small
        neutral
        icon="ArrowForward"
        label={t('app.nextPage')}
        disabled={index + 1 >= numberOfPages}
        onPress={() => goToIndex(index + 1)}
      />
    </ThemedView>
  );
};

const renderBids = ({ item: bids }: { item: AuctionBidRecord[] }) => (
  <View collapsable={false} style={styles.page}>
    {bids.map((bid, index) => (
      <BidCard key={index} compact auctionBid={bid} isFirst={index === 0} isLast={index === bids.length - 1} />
    ))}
  </View>
);
const getItemLayout = (_: unknown, index: number) => ({ index, length: layout.width, offset: index * layout.width });

/** Bids on a bundle, split into pages. */
export const BundleBids = ({ bids }: { bids: readonly AuctionBidRecord[] }) => {
  const t = useT();
  const listRef = useRef<FlatList<AuctionBidRecord[]>>(null);
  const [index, setIndex] = useState(0);
  const [onViewableItemsChanged, viewabilityConfig] = useFlatListViewRef(setIndex);
  if (!bids.length) return null;
  const pages = groupArrayItems(bids, BIDS_PER_COLUMN);
  return (
    <View style={styles.section}>
      <Label size="large" style={styles.title}>
        {`${t('market.bundleBids')} (${bids.length})`}
      </Label>
      <FlatList
        ref={listRef}
        horizontal
        pagingEnabled
        bounces={pages.length > 1}
        showsHorizontalScrollIndicator={false}
        data={pages}
        keyExtractor={(_, pageIndex) => String(pageIndex)}
        renderItem={renderBids}
        getItemLayout={getItemLayout}
        onViewableItemsChanged={onViewableItemsChanged}
        viewabilityConfig={viewabilityConfig}
      />
      {pages.length > 1 && (
        <MixedListsFooter
          index={index}
          numberOfPages={pages.length}
          goToIndex={(pageIndex) => listRef.current?.scrollToOffset({ offset: pageIndex * layout.width })}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: SPACING.s },
  title: { paddingHorizontal: MAIN_CONTAINER_PADDING },
  page: { paddingHorizontal: MAIN_CONTAINER_PADDING, width: layout.width },
  footer: {
    alignItems: 'center',
    alignSelf: 'flex-end',
    borderRadius: BORDER_RADIUS.halfCircle,
    flexDirection: 'row',
    gap: SPACING.s,
    marginRight: MAIN_CONTAINER_PADDING,
    paddingHorizontal: SPACING.m,
    paddingVertical: SPACING.xxs,
  },
});
