import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';
import { upperFirst } from '@/utils/upperFirst';

interface LabelledFigureProps {
  name: 'bonus' | 'cards' | 'players' | 'score';
  value: string | number;
}

/** One of a collection's figures, under what it is called. */
export const LabelledFigure = ({ name, value }: LabelledFigureProps) => {
  const translate = useTranslate();
  return (
    <View style={styles.column}>
      <Label size="small" colorRef="onSurfaceVariant">
        {upperFirst(translate(`gallery.collections.${name}`))}
      </Label>
      <Label size="large">{value}</Label>
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
