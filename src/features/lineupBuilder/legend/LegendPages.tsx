import { useState, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { TabItem } from '@/kit/lists/TabItem';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { ThemedView } from '@/kit/themed/ThemedView';
import { SPACING } from '@/theme/sizes';

type LegendTab = 'Player' | 'Classic' | 'Advanced' | 'Form' | 'Minutes' | 'Volatility' | 'Games';

/** Legend with several tabs. Each tab opens scrolled to the top. */
export const LegendPages = ({ pages }: { pages: readonly (readonly [tab: LegendTab, page: ReactElement])[] }) => {
  const t = useT();
  const [selectedIndex, setSelectedIndex] = useState(0);
  return (
    <>
      <ThemedView role="tablist" backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.tabs}>
        {pages.map(([tab], index) => (
          <TabItem
            key={tab}
            onContainerHigh
            label={t(`lineupBuilder.legend.tabs.${tab}`)}
            active={index === selectedIndex}
            onPress={() => setSelectedIndex(index)}
          />
        ))}
      </ThemedView>
      <SheetScrollView key={selectedIndex} contentContainerStyle={styles.page}>
        <View style={styles.blocks}>{pages[selectedIndex]?.[1]}</View>
      </SheetScrollView>
    </>
  );
};

const styles = StyleSheet.create({
  tabs: { borderBottomWidth: 1, flexDirection: 'row', justifyContent: 'space-around' },
  page: { paddingBottom: SPACING.xl, paddingTop: SPACING.l },
  blocks: { alignItems: 'center', gap: SPACING.s },
});
