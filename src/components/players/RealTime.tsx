import { StyleSheet, View } from 'react-native';
import { displayRoundedNumberOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { DEFAULT_PENTAGON_SIZE, SMALL_PENTAGON_SIZE } from '@/theme/badgeSizes';
import { getRealTimePlayedColorRef, getRealTimePlayedTextColorRef } from '@/theme/statColors';
import { Pentagon } from './Pentagon';

interface RealTimeProps {
  minutes?: number;
  small?: boolean;
}

/** A pentagon with a basketball player's minutes per game. */
export const RealTime = ({ minutes, small = false }: RealTimeProps) => (
  <View>
    <Pentagon
      colorRef={getRealTimePlayedColorRef(minutes)}
      length={small ? SMALL_PENTAGON_SIZE : DEFAULT_PENTAGON_SIZE}
    />
    <View style={styles.over}>
      <Label size={small ? 'small' : 'medium'} colorRef={getRealTimePlayedTextColorRef(minutes)}>
        {minutes === undefined ? '-' : `${displayRoundedNumberOrDash(minutes)}′`}
      </Label>
    </View>
  </View>
);

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
