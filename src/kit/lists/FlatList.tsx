import type { Ref } from 'react';
import { FlatList as ReactNativeFlatList, View, type FlatListProps } from 'react-native';
import { isHorizontalDrag, isVerticalDrag } from './drags';
import { listStyles } from './listStyles';
import { RowRenderer, RowErrorBoundary } from './RowErrorBoundary';

/** Type of the list instance that `ref` receives. */
export type FlatList<Item> = ReactNativeFlatList<Item>;

/**
 * React Native's `FlatList`, but it keeps working if a row throws, and its rows can be tapped while the keyboard is
 * open. With `getItemLayout`, an empty space replaces a row that throws, so that the other rows keep their positions.
 */
export const FlatList = <Item,>({
  renderItem,
  ...rest
}: FlatListProps<Item> & { ref?: Ref<ReactNativeFlatList<Item>> }) => {
  const { data, getItemLayout, horizontal } = rest;
  const renderGap = (index: number) =>
    getItemLayout && <View style={{ [horizontal ? 'width' : 'height']: getItemLayout(data, index).length }} />;
  return (
    <ReactNativeFlatList
      keyboardShouldPersistTaps="handled"
      onMoveShouldSetResponderCapture={horizontal ? isHorizontalDrag : isVerticalDrag}
      {...rest}
      contentContainerStyle={[rest.refreshControl && listStyles.pullable, rest.contentContainerStyle]}
      renderItem={(info) => (
        <RowErrorBoundary item={info.item} gap={renderGap(info.index)}>
          <RowRenderer render={renderItem} info={info} />
        </RowErrorBoundary>
      )}
    />
  );
};
