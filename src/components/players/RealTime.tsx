import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useThemeColor } from '@/hooks/useThemeColor';
import { displayScoreOrDash } from '@/i18n/displayValues';
import { Label } from '@/kit/text/Label';
import { DEFAULT_PENTAGON_SIZE, SMALL_PENTAGON_SIZE } from '@/theme/badgeSizes';
import { getRealTimePlayedColorRef, getRealTimePlayedTextColorRef } from '@/theme/playedTimeColors';

interface RealTimeProps {
  minutes?: number;
  small?: boolean;
}

/** How long a player has played on average. */
export const RealTime = ({ minutes, small = false }: RealTimeProps) => {
  const length = small ? SMALL_PENTAGON_SIZE : DEFAULT_PENTAGON_SIZE;
  return (
    <View>
      <Svg width={length} height={length} viewBox="0 0 32 32">
        <Path
          d="M16 32 .783 20.944 6.595 3.056h18.81l5.812 17.888z"
          fill={useThemeColor(getRealTimePlayedColorRef(minutes))}
        />
      </Svg>
      <View style={styles.over}>
        <Label size={small ? 'small' : 'medium'} colorRef={getRealTimePlayedTextColorRef(minutes)}>
          {`${displayScoreOrDash(minutes)}′`}
        </Label>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
