import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

const Stack = createStackNavigator();
const Screen = () => <Text>Empty</Text>;

/** What `npm run bench` compares the app's start with: the libraries that every screen stands on, and nothing else. */
const EmptyApp = () => (
  <GestureHandlerRootView>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Empty" component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>
  </GestureHandlerRootView>
);

registerRootComponent(EmptyApp);
