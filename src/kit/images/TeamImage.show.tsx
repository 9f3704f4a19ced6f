import { View } from 'react-native';
import icon from '@/assets/images/app/icon.png';
import { ThemedView } from '@/kit/themed/ThemedView';
import { ClubImage } from './ClubImage';
import { RoundImage } from './RoundImage';
import { TeamImage } from './TeamImage';

const row = { alignItems: 'center', flexDirection: 'row', gap: 12, padding: 12 } as const;
const box = { height: 40, width: 40 };

export default {
  'a logo: found, disabled, never answered, none': (
    <ThemedView style={row}>
      <TeamImage source={icon} length={40} />
      <TeamImage source={icon} length={40} disabled />
      <TeamImage source="data:," length={40} />
      <TeamImage source="" length={40} />
    </ThemedView>
  ),
  'without a logo on a graphic': (
    <ThemedView style={row} backgroundColorRef="secondaryFixed">
      <TeamImage onGraphic />
    </ThemedView>
  ),
  'round: found, whole on a colour, without an address': (
    <ThemedView style={row}>
      <View style={box}>
        <RoundImage localPath={icon} />
      </View>
      <View style={box}>
        <RoundImage localPath={icon} contain backgroundColor="#B8BCE0" />
      </View>
      <ClubImage size={40} />
      <ClubImage />
    </ThemedView>
  ),
};
