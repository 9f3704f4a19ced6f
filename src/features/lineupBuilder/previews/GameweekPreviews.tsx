import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { FlashList } from '@/kit/lists/FlashList';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { SPACING } from '@/theme/sizes';
import { GameweekPreviewItem } from './GameweekPreviewItem';
import { GAMEWEEK_PREVIEWS } from './gameweekPreviews';
import { LineupBuilderPageHeader } from './LineupBuilderPageHeader';

const Separator = () => <View style={styles.separator} />;

/** Lists videos about the upcoming gameweek. */
export const GameweekPreviews = () => {
  const t = useT();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <LineupBuilderPageHeader page="GameweekPreviews" title={t('lineupBuilder.previewScreenTitle')} />
      <StandardPageInnerContainer>
        <FlashList
          data={GAMEWEEK_PREVIEWS}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => <GameweekPreviewItem item={item} index={index} />}
          ItemSeparatorComponent={Separator}
          bounces={false}
          contentContainerStyle={styles.content}
        />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  separator: { height: SPACING.s },
  content: { paddingVertical: SPACING.l },
});
