import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { TAB_ITEM_HEIGHT, TabItem } from '@/kit/lists/TabItem';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetList } from '@/kit/sheets/SheetList';
import { Body } from '@/kit/text/Body';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { RootParamList } from '@/navigation/routeParameters';
import type { PlayerCollectionCardRecord } from '@/records/gallery';
import { useGetPlayerCollectionCardsQuery } from '@/store/gallery/galleryApi';
import { WIDTH_WITH_DOUBLE_PADDING, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { toArray } from '@/utils/toArray';
import { withFields } from '@/utils/withFields';
import { PlayerCollectionCard } from './PlayerCollectionCard';

type PlayerCollectionCardsProps = RootParamList['PlayerCollectionCardsModal'] & {
  closeModal: () => void;
  /** Shows the selected card. */
  openCard: () => void;
};

const CARD_SKELETON_HEIGHT = 350;
/** Whether a card is still for sale. If it isn't, its offer has an empty id. */
const isForSale = ({ offer }: PlayerCollectionCardRecord) => offer?.OfferId !== '';
const getCardId = ({ card }: PlayerCollectionCardRecord) => card.TokenId;

export const PlayerCollectionCards = ({
  collectionScore = 0,
  managerSlug = '',
  playerId = '',
  playerName = '',
  scarcity = 'LIMITED',
  season = '',
  teamId = '',
  teamName = '',
  closeModal,
  openCard,
}: PlayerCollectionCardsProps) => {
  const t = useT();
  const request = useGetPlayerCollectionCardsQuery(
    { managerSlug, teamSlug: teamId, scarcity, season: Number(season), playerId },
    { skip: !playerId },
  );
  const { data } = request;
  const owned = withFields(toArray(data?.owned), 'card');
  const onSale = withFields(toArray(data?.notOwned), 'card').filter(isForSale);
  // Switches to the tab with cards for sale if new data, fetched or cached, has no owned cards. Apart from that, the
  // tab only changes when the user selects it.
  const [selection, setSelection] = useState<{ response?: typeof data; isOwned: boolean }>({ isOwned: true });
  if (selection.response !== data) setSelection({ response: data, isOwned: selection.isOwned && owned.length > 0 });
  const { isOwned } = selection;
  const selectTab = (isOwnedTab: boolean) => setSelection({ response: data, isOwned: isOwnedTab });

  const getText = (name: 'title' | 'empty') => t(`gallery.collections.playerCollectionCards.${name}`);
  return (
    <View style={styles.page}>
      <BottomSheetHeader displayDragIndicator title={getText('title')} closeBottomSheet={closeModal} />
      <Body size="small" colorRef="onSurfaceVariant" style={styles.names}>
        {[teamName, playerName].filter(Boolean).join(' · ')}
      </Body>
      <RequestResult
        request={request}
        hasData={owned.length + onSale.length > 0}
        loading={
          <View style={styles.skeleton}>
            <View style={styles.tabSkeletons}>
              <ContainerSkeleton height={TAB_ITEM_HEIGHT} width={WIDTH_WITH_DOUBLE_PADDING / 2} />
              <ContainerSkeleton height={TAB_ITEM_HEIGHT} width={WIDTH_WITH_DOUBLE_PADDING / 2} />
            </View>
            <ContainerSkeleton height={CARD_SKELETON_HEIGHT} width={WIDTH_WITH_PADDING} />
          </View>
        }
        empty={<SmallEmptyState text={getText('empty')} />}
      >
        <ThemedView role="tablist" backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.tabs}>
          <TabItem
            onContainerHigh
            active={isOwned}
            count={owned.length}
            label={t('gallery.collections.playerCollectionCards.tabs.owned', { count: owned.length })}
            onPress={() => selectTab(true)}
          />
          <TabItem
            onContainerHigh
            active={!isOwned}
            count={onSale.length}
            label={t('gallery.collections.playerCollectionCards.tabs.onSale')}
            onPress={() => selectTab(false)}
          />
        </ThemedView>
        <SheetList
          data={isOwned ? owned : onSale}
          keyExtractor={getCardId}
          renderItem={({ item }) => (
            <PlayerCollectionCard
              entry={item}
              isOwned={isOwned}
              collectionScore={collectionScore}
              highestOwnedScore={data?.highestOwnedScore ?? 0}
              playerName={playerName}
              openCard={openCard}
            />
          )}
        />
      </RequestResult>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  names: { paddingVertical: SPACING.s, textAlign: 'center' },
  skeleton: { alignSelf: 'center', gap: SPACING.m },
  tabSkeletons: { flexDirection: 'row', justifyContent: 'space-between' },
  tabs: { borderBottomWidth: 1, flexDirection: 'row', justifyContent: 'space-evenly', marginBottom: SPACING.m },
});
