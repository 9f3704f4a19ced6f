import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { navigationRef } from '@/platform/navigation';
import { setSharingLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { selectSharingLineup } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { render } from '@/testing/render';
import { FreezeOnLeave } from './FreezeOnLeave';

const Content = () => <Text>{useAppSelector(selectSharingLineup) ? 'full' : 'empty'}</Text>;
const Page = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  useEffect(
    () => navigation.addListener('beforeRemove', () => void dispatch(setSharingLineup(false))),
    [dispatch, navigation],
  );
  return (
    <FreezeOnLeave>
      <Content />
    </FreezeOnLeave>
  );
};
const Stack = createStackNavigator();

test('keeps showing a page’s content while it slides out, even if the page resets the store', () => {
  const { store } = render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Home' }, { name: 'Page' }] }}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={() => null} />
        <Stack.Screen name="Page" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => void store.dispatch(setSharingLineup(true)));
  screen.getByText('full');
  act(() => navigationRef.goBack());
  expect(selectSharingLineup(store.getState())).toBe(false);
  screen.getByText('full', { includeHiddenElements: true });
});
