import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAnimatedGraphicHeader } from '@/hooks/useAnimatedGraphicHeader';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { IconButton } from '@/kit/buttons/IconButton';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { GRAPHIC_HEADER_TOP_BAR_HEIGHT, BOTTOM_SHEET_MAX_HEIGHT } from '@/theme/sizes';
import { BottomSheetHeader } from './BottomSheetHeader';
import { SheetScrollView } from './SheetScrollView';
import { useBottomSheetInModal } from './useBottomSheetInModal';

interface SheetProps {
  onClose: () => void;
}

const textLines = Array.from({ length: 30 }, (_, line) => <Body key={line}>Line {line + 1}</Body>);

const Form = ({ onClose }: SheetProps) => {
  const [name, setName] = useState('');
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({ onClose });
  return (
    <BottomSheet header={<BottomSheetHeader title="New draft" closeBottomSheet={closeBottomSheet} />}>
      <SheetScrollView contentContainerStyle={styles.form}>
        <CustomTextInput placeholder="Name" input={name} setInput={setName} />
        <FilledButton primary title="Create" onPress={closeBottomSheet} />
      </SheetScrollView>
    </BottomSheet>
  );
};

const SheetWithTwoHeights = ({ onClose }: SheetProps) => {
  const { BottomSheet, closeBottomSheet, snapToIndex } = useBottomSheetInModal({
    onClose,
    enableDynamicSizing: false,
    customSnapPoints: [400, BOTTOM_SHEET_MAX_HEIGHT],
  });
  return (
    <BottomSheet header={<BottomSheetHeader title="Two heights" closeBottomSheet={closeBottomSheet} />}>
      <SheetScrollView contentContainerStyle={styles.form}>
        <FilledButton primary title="Higher" onPress={() => snapToIndex(1)} />
        {textLines}
      </SheetScrollView>
    </BottomSheet>
  );
};

const SheetWithLargeImage = ({ onClose }: SheetProps) => {
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    onClose,
    noHandle: true,
    enableDynamicSizing: false,
  });
  const { scrollRef, opacityAnimStyle } = useAnimatedGraphicHeader();
  return (
    <BottomSheet>
      <SheetScrollView ref={scrollRef} stickyHeaderIndices={[0]}>
        <View style={styles.bar}>
          <Animated.View style={[StyleSheet.absoluteFill, opacityAnimStyle]}>
            <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.shownBar}>
              <Title size="small">Antoine Marnontel</Title>
            </ThemedView>
          </Animated.View>
          <IconButton neutral icon="Close" onPress={closeBottomSheet} />
        </View>
        <ThemedView backgroundColorRef="primary" style={styles.picture} />
        <View style={styles.form}>{textLines}</View>
      </SheetScrollView>
    </BottomSheet>
  );
};

export const sheets = {
  'input form': Form,
  'two heights': SheetWithTwoHeights,
  'with a large image': SheetWithLargeImage,
};

const styles = StyleSheet.create({
  form: { gap: 12, padding: 16 },
  bar: { height: GRAPHIC_HEADER_TOP_BAR_HEIGHT, justifyContent: 'flex-end' },
  shownBar: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  picture: { height: 200, marginTop: -GRAPHIC_HEADER_TOP_BAR_HEIGHT },
});
