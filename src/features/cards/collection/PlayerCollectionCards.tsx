import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { TabItem } from '@/kit/lists/TabItem';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetList } from '@/kit/sheets/SheetList';
import { Body } from '@/kit/text/Body';
import type { RootRoutes } from '@/navigation/routeParameters';
import type { PlayerCollectionCardRecord } from '@/records/gallery';
import { useGetPlayerCollectionCardsQuery } from '@/store/gallery/galleryApi';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { asList } from '@/utils/asList';
import { entriesWith } from '@/utils/entriesWith';
import { PlayerCollectionCard } from './PlayerCollectionCard';

type PlayerCollectionCardsProps = RootRoutes['PlayerCollectionCardsModal'] & {
  closeModal: () => void;
  /** Shows the chosen card. */
  openCard: () => void;
};

const CARD_HEIGHT = 350;
/** One that was for sale and no longer is has an offer without an id. */
const canBeBought = ({ offer }: PlayerCollectionCardRecord) => offer?.OfferId !== '';
const getKey = ({ card }: PlayerCollectionCardRecord) => card.TokenId;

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
  const write = useWrite();
  const { data, isFetching, refetch } = useGetPlayerCollectionCardsQuery(
    { managerSlug, teamSlug: teamId, scarcity, season: Number(season), playerId },
    { skip: !playerId },
  );
  const owned = entriesWith(asList(data?.owned), 'card');
  const onSale = entriesWith(asList(data?.notOwned), 'card').filter(canBeBought);
  // Each answer without own cards leads to those for sale, also one that is known already; otherwise only the manager
  // changes the tab.
  const [choice, setChoice] = useState<{ answer?: typeof data; isOwned: boolean }>({ isOwned: true });
  if (choice.answer !== data) setChoice({ answer: data, isOwned: choice.isOwned && owned.length > 0 });
  const { isOwned } = choice;
  const choose = (next: boolean) => setChoice({ answer: data, isOwned: next });

  const getText = (name: 'title' | 'empty') => write(`gallery.collections.playerCollectionCards.${name}`);
  return (
    <View style={styles.page}>
      <BottomSheetHeader displayDragIndicator title={getText('title')} closeBottomSheet={closeModal} />
      <Body size="small" colorRef="onSurfaceVariant" style={styles.names}>
        {[teamName, playerName].filter(Boolean).join(' · ')}
      </Body>
      {!data && isFetching && (
        <View style={styles.skeleton}>
          <ContainerSkeleton height={CARD_HEIGHT} width={WIDTH_WITH_PADDING} />
        </View>
      )}
      {!data && !isFetching && <RequestFailure onRetry={() => void refetch()} />}
      {data && !owned.length && !onSale.length && <SmallEmptyState text={getText('empty')} />}
      {data && owned.length + onSale.length > 0 && (
        <>
          <View role="tablist" style={styles.tabs}>
            <TabItem
              onContainerHigh
              active={isOwned}
              count={owned.length}
              label={write('gallery.collections.playerCollectionCards.tabs.owned', { count: owned.length })}
              onPress={() => choose(true)}
            />
            <TabItem
              onContainerHigh
              active={!isOwned}
              count={onSale.length}
              label={write('gallery.collections.playerCollectionCards.tabs.onSale')}
              onPress={() => choose(false)}
            />
          </View>
          <SheetList
            data={isOwned ? owned : onSale}
            keyExtractor={getKey}
            renderItem={({ item }) => (
              <PlayerCollectionCard
                entry={item}
                isOwned={isOwned}
                collectionScore={collectionScore}
                highestOwnedScore={data.highestOwnedScore ?? 0}
                playerName={playerName}
                openCard={openCard}
              />
            )}
          />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  names: { paddingVertical: SPACING.s, textAlign: 'center' },
  skeleton: { alignItems: 'center' },
  tabs: { flexDirection: 'row', justifyContent: 'space-evenly', marginBottom: SPACING.m },
});
