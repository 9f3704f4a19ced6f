import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { Label } from '@/kit/text/Label';

interface CollectionStatProps {
  name: 'bonus' | 'cards' | 'players' | 'score';
  value: string | number;
}

/** The name and value of one of a collection's stats. */
export const CollectionStat = ({ name, value }: CollectionStatProps) => {
  const t = useT();
  return (
    <View collapsable={false} style={styles.column}>
      <Label size="small" colorRef="onSurfaceVariant">
        {t(`gallery.collections.${name}`)}
      </Label>
      <Label size="large">{value}</Label>
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
