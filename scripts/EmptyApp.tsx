import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { ScrollView, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

const Stack = createStackNavigator();
const ROWS = Array.from({ length: 400 }, (_, row) => <Text key={row}>Row {row}</Text>);
const Screen = () =>
  location.hash === '#rows' ? <ScrollView style={{ height: 700 }}>{ROWS}</ScrollView> : <Text>Empty</Text>;

/**
 * What `npm run bench` compares the app with: the libraries that every screen stands on, and nothing else. `#rows` shows
 * how smoothly plain texts move on this machine.
 */
const EmptyApp = () => (
  <GestureHandlerRootView>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Empty" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>
  </GestureHandlerRootView>
);

queueMicrotask(() => registerRootComponent(EmptyApp)); // like the app: see index.ts
