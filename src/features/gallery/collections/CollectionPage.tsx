import { StyleSheet, View } from 'react-native';
import { PageTabs } from '@/components/PageTabs';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { IconButton } from '@/kit/buttons/IconButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { CollectionRecord } from '@/records/gallery';
import { useGetCollectionsQuery } from '@/store/gallery/galleryApi';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { singleLine } from '@/theme/fonts';
import { HEADER_HEIGHT_WITHOUT_TOP_INSET, SPACING } from '@/theme/sizes';
import { getCollectionId } from '@/utils/collections';
import { capitalize } from '@/utils/texts';
import { CollectionAllCards } from './CollectionAllCards';
import { COLLECTION_CARD_HEIGHT } from './collectionSizes';
import { CollectionSummary } from './CollectionSummary';

const CollectionPageHeader = ({ collection }: { collection?: CollectionRecord }) => {
  const goBack = useGoBack();
  return (
    <View style={styles.header}>
      <IconButton white icon="ChevronLeft" onPress={() => goBack()} />
      <View style={styles.titles}>
        <Title role="heading" colorRef="white" {...singleLine}>
          {collection?.team?.DisplayName}
        </Title>
        {collection && (
          <Body size="small" colorRef="white">
            {`${capitalize(collection.scarcity)} · ${collection.season}`}
          </Body>
        )}
      </View>
    </View>
  );
};

/** Page of a single collection, with tabs for a summary and for all of its cards. */
export const CollectionPage = ({ route }: ScreenProps<'CollectionPage'>) => {
  const t = useT();
  const { collectionId } = route.params;
  const managerSlug = useAppSelector(selectVexaloSlug);
  const collectionsRequest = useGetCollectionsQuery({ managerSlug });
  const collection = collectionsRequest.data?.find(
    ({ teamId, scarcity, season }) => getCollectionId(teamId, scarcity, season) === collectionId,
  );
  return (
    <MainContainer>
      <CustomStatusbar />
      <CollectionPageHeader collection={collection} />
      <ListContainer>
        <RequestResult
          request={{ ...collectionsRequest, currentData: collection }}
          loading={<SkeletonColumn count={6} height={COLLECTION_CARD_HEIGHT} gap={SPACING.m} />}
          empty={<SmallEmptyState text={t('emptyStates.noData')} />}
        >
          {(loadedCollection) => (
            <PageTabs
              tabs={[
                {
                  title: 'gallery.collections.collectionPage.tabs.summary',
                  render: () => <CollectionSummary collection={loadedCollection} />,
                },
                {
                  title: 'gallery.collections.collectionPage.tabs.allCards',
                  render: () => <CollectionAllCards collection={loadedCollection} />,
                },
              ]}
            />
          )}
        </RequestResult>
      </ListContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    height: HEADER_HEIGHT_WITHOUT_TOP_INSET,
    paddingHorizontal: SPACING.s,
  },
  titles: { flex: 1 },
});
