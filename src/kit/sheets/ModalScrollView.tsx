import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

/**
 * Scrollable form in a modal. Unless everything fits above the keyboard, the modal can't be closed with a swipe, because
 * scrolling back to the start would close it too.
 */
export const ModalScrollView = (props: ScrollViewProps) => {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const [height, setHeight] = useState(Infinity);
  const [contentHeight, setContentHeight] = useState(0);
  const fits = contentHeight < height + 1;
  useEffect(() => navigation.setOptions({ gestureEnabled: fits }), [fits, navigation]);
  return (
    <ScrollView
      {...props}
      bounces={false}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_, newHeight) => setContentHeight(newHeight)}
    />
  );
};
