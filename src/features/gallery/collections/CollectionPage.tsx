import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useTranslate } from '@/hooks/useTranslate';
import { IconButton } from '@/kit/buttons/IconButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { TabBar } from '@/kit/lists/TabBar';
import { SafetyNet } from '@/kit/SafetyNet';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { CollectionRecord } from '@/records/gallery';
import { useGetCollectionsQuery } from '@/store/gallery/galleryApi';
import { useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { singleLine } from '@/theme/fonts';
import { HEADER_HEIGHT_WITHOUT_TOP_INSET, layout } from '@/theme/layout';
import { SPACING } from '@/theme/scales';
import { getCollectionId } from '@/utils/collections';
import { capitalize } from '@/utils/texts';
import { upperFirst } from '@/utils/upperFirst';
import { CollectionAllCards } from './CollectionAllCards';
import { CollectionSummary } from './CollectionSummary';

const Tabs = createMaterialTopTabNavigator();

const CollectionPageHeader = ({ collection }: { collection?: CollectionRecord }) => {
  const goBack = useGoBack();
  return (
    <View style={styles.header}>
      <IconButton white icon="ChevronLeft" onPress={() => goBack('CollectionPage')} />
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
  const { collectionId } = route.params;
  const translate = useTranslate();
  const backgroundColor = useThemeColor('surface');
  const managerSlug = useAppSelector(selectVexaloSlug);
  const { data } = useGetCollectionsQuery({ managerSlug });
  const collection = data?.find(
    ({ teamId, scarcity, season }) => getCollectionId(teamId, scarcity, season) === collectionId,
  );
  return (
    <MainContainer>
      <CustomStatusbar />
      <CollectionPageHeader collection={collection} />
      <ListContainer>
        <Tabs.Navigator
          backBehavior="none"
          initialLayout={{ width: layout.width }}
          screenLayout={({ children }) => <SafetyNet>{children}</SafetyNet>}
          screenOptions={{ animationEnabled: false, lazy: true, sceneStyle: { backgroundColor } }}
          tabBar={(props) => <TabBar {...props} takeAllScreen />}
        >
          <Tabs.Screen name={upperFirst(translate('gallery.collections.collectionPage.tabs.summary'))}>
            {() => collection && <CollectionSummary collection={collection} />}
          </Tabs.Screen>
          <Tabs.Screen name={upperFirst(translate('gallery.collections.collectionPage.tabs.allCards'))}>
            {() => collection && <CollectionAllCards collection={collection} />}
          </Tabs.Screen>
        </Tabs.Navigator>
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
