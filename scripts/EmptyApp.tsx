import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { FlashList } from '@shopify/flash-list';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<{ Empty: undefined; Rows: undefined }>();
const ROW_NUMBERS = Array.from({ length: 1000 }, (_, row) => row);

const Row = ({ row }: { row: number }) => (
  <View style={{ height: 80 }}>
    <Text>{`Row ${row}`}</Text>
    <Text>{`${row} points`}</Text>
  </View>
);
const EmptyScreen = () => <Text onPress={() => navigation.navigate('Rows')}>Open</Text>;
const RowsScreen = () => <FlashList data={ROW_NUMBERS} renderItem={({ item }) => <Row row={item} />} />;

/**
 * Minimal app that `npm run bench` compares with the real one. It uses the same basic libraries and shows a list of
 * plain rows.
 */
const EmptyApp = () => (
  <GestureHandlerRootView>
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ cardStyle: { flex: 1 } }}>
        <Stack.Screen name="Empty" component={EmptyScreen} />
        <Stack.Screen name="Rows" component={RowsScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  </GestureHandlerRootView>
);

// Starts the app like `index.ts`, which explains why.
if (process.env.EXPO_OS === 'web') queueMicrotask(() => registerRootComponent(EmptyApp));
else registerRootComponent(EmptyApp);
