import { StyleSheet, View } from 'react-native';
import { PageTabs } from '@/components/PageTabs';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { Answer } from '@/kit/lists/Answer';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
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

/** One collection of the manager. */
export const CollectionPage = ({ route }: ScreenProps<'CollectionPage'>) => {
  const write = useWrite();
  const { collectionId } = route.params;
  const managerSlug = useAppSelector(selectVexaloSlug);
  const request = useGetCollectionsQuery({ managerSlug });
  const collection = request.data?.find(
    ({ teamId, scarcity, season }) => getCollectionId(teamId, scarcity, season) === collectionId,
  );
  return (
    <MainContainer>
      <CustomStatusbar />
      <CollectionPageHeader collection={collection} />
      <ListContainer>
        <Answer
          to={{ ...request, currentData: collection }}
          waiting={<SkeletonColumn count={6} height={COLLECTION_CARD_HEIGHT} gap={SPACING.m} />}
          none={<SmallEmptyState text={write('emptyStates.noData')} />}
        >
          {(known) => (
            <PageTabs
              tabs={[
                {
                  title: 'gallery.collections.collectionPage.tabs.summary',
                  render: () => <CollectionSummary collection={known} />,
                },
                {
                  title: 'gallery.collections.collectionPage.tabs.allCards',
                  render: () => <CollectionAllCards collection={known} />,
                },
              ]}
            />
          )}
        </Answer>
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
