import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Body } from '@/kit/text/Body';
import { RefreshControlCustom } from './RefreshControlCustom';

const RefreshableList = () => {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [count, setCount] = useState(0);
  const refresh = () => {
    setIsRefreshing(true);
    setTimeout(() => {
      setIsRefreshing(false);
      setCount(count + 1);
    }, 1500);
  };
  return (
    <ScrollView
      nestedScrollEnabled
      style={styles.list}
      refreshControl={<RefreshControlCustom refreshing={isRefreshing} onRefresh={refresh} />}
    >
      {Array.from({ length: 12 }, (_, index) => (
        <Body key={index}>{`Row ${index + 1}, refreshed ${count} times`}</Body>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ list: { height: 120, width: '100%' } });

export default { 'pull down to refresh': <RefreshableList /> };
