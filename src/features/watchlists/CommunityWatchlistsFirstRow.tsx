import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLine } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { communityColumns } from './communityColumns';

/** The head of the community's table. Nothing stands above the hearts. */
export const CommunityWatchlistsFirstRow = () => {
  const write = useWrite();
  return (
    <ThemedView backgroundColorRef="black" style={styles.row}>
      <Label colorRef="white" style={[communityColumns.first, styles.first]}>
        {write('watchlists.tableHeader.watchlists')}
      </Label>
      {(['players', 'likes'] as const).map((column) => (
        <Label key={column} colorRef="white" style={communityColumns.other} {...singleLine}>
          {write(`watchlists.tableHeader.${column}`)}
        </Label>
      ))}
      <View style={communityColumns.other} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderTopLeftRadius: BORDER_RADIUS.small,
    borderTopRightRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    height: 40,
    marginTop: SPACING.l,
  },
  first: { paddingLeft: MAIN_CONTAINER_PADDING },
});
