import { View } from 'react-native';
import { TeamAndPosition } from '@/components/players/TeamAndPosition';
import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { ThemedView } from '@/kit/themed/ThemedView';
import { CardData } from './CardData';
import { HighlightTag } from './HighlightTag';
import { LineupSelectionPlayer, type LineupSelectionPlayerProps } from './LineupSelectionPlayer';

const defaultProps: LineupSelectionPlayerProps = {
  name: 'Milo Dervane',
  mainPosition: 'Forward',
  secondaryPosition: 'leftFwd',
  scarcity: 'super rare',
  power: '1.05',
  season: 2026,
  availabilityStatus: { status: AvailabilityStatuses.Available },
};

const renderRow = (props: Partial<LineupSelectionPlayerProps>) => (
  <ThemedView style={{ borderRadius: 8, flexDirection: 'row', height: 84, paddingHorizontal: 12, paddingVertical: 8 }}>
    <LineupSelectionPlayer {...defaultProps} {...props} />
  </ThemedView>
);

export default {
  'in a row of the lineup builder': (
    <>
      {renderRow({})}
      {renderRow({
        name: 'Maximilian-Alexander von Hohenstaufen',
        mainPosition: 'Midfielder',
        secondaryPosition: 'centreDefMid',
        availabilityStatus: { status: AvailabilityStatuses.Injury },
        scarcity: 'unique',
        duplicates: 12,
        power: '1.125',
      })}
    </>
  ),
  'club and positions': (
    <>
      <TeamAndPosition mainPosition="Forward" secondaryPosition="leftFwd" />
      <TeamAndPosition mainPosition="Goalkeeper" secondaryPosition="gk" />
      <TeamAndPosition mainPosition="Starting Pitcher" />
      <TeamAndPosition mainPosition="G-F" />
      <TeamAndPosition verticalDisplay mainPosition="Defender" secondaryPosition="rightDef" />
    </>
  ),
  'card and season': (
    <>
      <CardData scarcity="rare" power="1.05" duplicates={3} />
      <CardData scarcity="limited" power="1.125" />
      <CardData scarcity="unique" power="0" />
      <CardData scarcity="common" />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <HighlightTag small label="2026" />
        <HighlightTag label="2026" icon="Star" />
      </View>
    </>
  ),
};
