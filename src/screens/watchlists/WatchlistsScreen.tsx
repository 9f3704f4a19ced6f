import { StyleSheet, View } from 'react-native';
import { CustomStatusbar } from '@/components/CustomStatusbar';
import { ListContainer } from '@/components/lists/ListContainer';
import { MainContainer } from '@/components/lists/MainContainer';
import { Title } from '@/components/text/Title';
import { UserWatchlists } from '@/components/watchlists/UserWatchlists';
import { useTranslate } from '@/hooks/useTranslate';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { upperFirst } from '@/utils/upperFirst';

/** The home of the scout tab. */
export const WatchlistsScreen = () => {
  const translate = useTranslate();
  return (
    <MainContainer>
      <CustomStatusbar />
      <View style={styles.header}>
        <Title role="heading" colorRef="white">
          {upperFirst(translate('scout.watchlists'))}
        </Title>
      </View>
      <ListContainer>
        <UserWatchlists />
      </ListContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({
  header: { height: 52, justifyContent: 'center', paddingHorizontal: MAIN_CONTAINER_PADDING },
});
