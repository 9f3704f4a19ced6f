import { createElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePage } from '@/hooks/usePage';
import { useTranslate } from '@/hooks/useTranslate';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { Title } from '@/kit/text/Title';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { upperFirst } from '@/utils/upperFirst';

/** The home of the scout tab. */
export const ScoutPlayersScreen = () => {
  const watchlists = createElement(usePage('Watchlists'));
  const translate = useTranslate();
  return (
    <MainContainer>
      <CustomStatusbar />
      <View style={styles.header}>
        <Title role="heading" colorRef="white">
          {upperFirst(translate('scout.watchlists'))}
        </Title>
      </View>
      <ListContainer>{watchlists}</ListContainer>
    </MainContainer>
  );
};

const styles = StyleSheet.create({
  header: { height: 52, justifyContent: 'center', paddingHorizontal: MAIN_CONTAINER_PADDING },
});
