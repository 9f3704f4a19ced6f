import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { FlashList } from '@shopify/flash-list';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<{ Empty: undefined; Rows: undefined }>();
const ROWS = Array.from({ length: 1000 }, (_, row) => row);

const Row = ({ row }: { row: number }) => (
  <View style={{ height: 80 }}>
    <Text>{`Row ${row}`}</Text>
    <Text>{`${row} points`}</Text>
  </View>
);
const Empty = () => <Text onPress={() => navigation.navigate('Rows')}>Open</Text>;
const Rows = () => <FlashList data={ROWS} renderItem={({ item }) => <Row row={item} />} />;

/** What `npm run bench` compares the app with: the libraries that every screen stands on, a page, and plain rows. */
const EmptyApp = () => (
  <GestureHandlerRootView>
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ cardStyle: { flex: 1 } }}>
        <Stack.Screen name="Empty" component={Empty} />
        <Stack.Screen name="Rows" component={Rows} />
      </Stack.Navigator>
    </NavigationContainer>
  </GestureHandlerRootView>
);

// Like the app: see index.ts
if (process.env.EXPO_OS === 'web') queueMicrotask(() => registerRootComponent(EmptyApp));
else registerRootComponent(EmptyApp);
