import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { TabItem } from '@/kit/lists/TabItem';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { ThemedView } from '@/kit/themed/ThemedView';
import { SPACING } from '@/theme/sizes';

type LegendTab = 'Player' | 'Classic' | 'Advanced' | 'Form' | 'Minutes' | 'Volatility' | 'Games';

/** The pages of a legend, by their tabs. It opens on the first one, and each page begins at its top. */
export const LegendPages = ({ pages }: { pages: readonly (readonly [tab: LegendTab, page: ReactElement])[] }) => {
  const write = useWrite();
  const [shown, setShown] = useState(0);
  return (
    <>
      <ThemedView role="tablist" backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.tabs}>
        {pages.map(([tab], index) => (
          <TabItem
            key={tab}
            onContainerHigh
            label={write(`lineupBuilder.legend.tabs.${tab}`)}
            active={index === shown}
            onPress={() => setShown(index)}
          />
        ))}
      </ThemedView>
      <SheetScrollView key={shown} contentContainerStyle={styles.page}>
        <View style={styles.blocks}>{pages[shown]?.[1]}</View>
      </SheetScrollView>
    </>
  );
};

const styles = StyleSheet.create({
  tabs: { borderBottomWidth: 1, flexDirection: 'row', justifyContent: 'space-around' },
  page: { paddingBottom: SPACING.xl, paddingTop: SPACING.l },
  blocks: { alignItems: 'center', gap: SPACING.s },
});
