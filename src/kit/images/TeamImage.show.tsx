import { View } from 'react-native';
import icon from '@/assets/images/app/icon.png';
import { ThemedView } from '@/kit/themed/ThemedView';
import { ClubImage } from './ClubImage';
import { RoundImage } from './RoundImage';
import { TeamImage } from './TeamImage';

const rowStyle = { alignItems: 'center', flexDirection: 'row', gap: 12, padding: 12 } as const;
const boxStyle = { height: 40, width: 40 };

export default {
  'logo: loaded, disabled, failed to load, missing': (
    <ThemedView style={rowStyle}>
      <TeamImage source={icon} length={40} />
      <TeamImage source={icon} length={40} disabled />
      <TeamImage source="data:," length={40} />
      <TeamImage source="" length={40} />
    </ThemedView>
  ),
  'placeholder on a graphic background': (
    <ThemedView style={rowStyle} backgroundColorRef="secondaryFixed">
      <TeamImage onGraphic />
    </ThemedView>
  ),
  'round image: cropped, fitted on a background color, placeholders': (
    <ThemedView style={rowStyle}>
      <View style={boxStyle}>
        <RoundImage localPath={icon} />
      </View>
      <View style={boxStyle}>
        <RoundImage localPath={icon} contain backgroundColor="#B8BCE0" />
      </View>
      <ClubImage size={40} />
      <ClubImage />
    </ThemedView>
  ),
};
