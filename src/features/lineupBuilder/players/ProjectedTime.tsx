import { StyleSheet, View } from 'react-native';
import { Pentagon, type PentagonProps } from '@/components/players/Pentagon';
import { displayRoundedNumberOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { DEFAULT_PENTAGON_SIZE, SMALL_PENTAGON_SIZE } from '@/theme/badgeSizes';
import { getRealTimePlayedColorRef, getRealTimePlayedTextColorRefOnSurface } from '@/theme/statColors';

export interface ProjectedTimeProps {
  minutes: number;
  small?: boolean;
}

export const ProjectedTime = ({ minutes, small = false }: ProjectedTimeProps) => (
  <View>
    <EmptyPentagon
      colorRef={getRealTimePlayedColorRef(minutes)}
      length={small ? SMALL_PENTAGON_SIZE : DEFAULT_PENTAGON_SIZE}
    />
    <View style={styles.over}>
      <Label size={small ? 'small' : 'medium'} colorRef={getRealTimePlayedTextColorRefOnSurface(minutes)}>
        {`${displayRoundedNumberOrDash(minutes)}′`}
      </Label>
    </View>
  </View>
);

const EmptyPentagon = (props: Omit<PentagonProps, 'empty'>) => <Pentagon empty {...props} />;

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
