import type { Ref } from 'react';
import { FlatList as PlainList, View, type FlatListProps } from 'react-native';
import { listStyles } from './listStyles';
import { Row, RowNet } from './RowNet';

/** What a `ref` to it holds. */
export type FlatList<Item> = PlainList<Item>;

/**
 * React Native's list, in which an odd record costs no more than its row, and a press counts while the keyboard is up. Where
 * all lengths are given, the row's room stays: the others lie where the list looks for them.
 */
export const FlatList = <Item,>({ renderItem, ...rest }: FlatListProps<Item> & { ref?: Ref<PlainList<Item>> }) => {
  const { data, getItemLayout, horizontal } = rest;
  const getGap = (index: number) =>
    getItemLayout && <View style={{ [horizontal ? 'width' : 'height']: getItemLayout(data, index).length }} />;
  return (
    <PlainList
      keyboardShouldPersistTaps="handled"
      {...rest}
      contentContainerStyle={[rest.refreshControl && listStyles.pullable, rest.contentContainerStyle]}
      renderItem={(info) => (
        <RowNet item={info.item} gap={getGap(info.index)}>
          <Row render={renderItem} info={info} />
        </RowNet>
      )}
    />
  );
};
