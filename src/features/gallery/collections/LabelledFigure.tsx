import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';

interface LabelledFigureProps {
  name: 'bonus' | 'cards' | 'players' | 'score';
  value: string | number;
}

/** One of a collection's figures, under what it is called. */
export const LabelledFigure = ({ name, value }: LabelledFigureProps) => {
  const write = useWrite();
  return (
    <View collapsable={false} style={styles.column}>
      <Label size="small" colorRef="onSurfaceVariant">
        {write(`gallery.collections.${name}`)}
      </Label>
      <Label size="large">{value}</Label>
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
