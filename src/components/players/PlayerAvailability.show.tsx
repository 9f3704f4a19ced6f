import { View } from 'react-native';
import { AvailabilityStatuses } from '@/constants/playerStatuses';
import type { PlayerAvailabilityRecord } from '@/records/players';
import { PlayerAvailabilityContainer } from './PlayerAvailabilityContainer';
import { PlayerName } from './PlayerName';

const { Available, GameTimeDecision, Injury, Suspension, Unknown } = AvailabilityStatuses;
const ALL_AVAILABILITIES: PlayerAvailabilityRecord[] = [
  { status: Available, reliabilityScore: 50 },
  { status: Injury, reliabilityScore: 100 },
  { status: Injury, reliabilityScore: 99 },
  { status: Suspension },
  { status: GameTimeDecision },
  { status: Unknown },
];

export default {
  'with a legend: available, injured, perhaps injured, suspended, undecided, unknown': ALL_AVAILABILITIES.map(
    (availability, index) => <PlayerAvailabilityContainer key={index} withLegend playerAvailability={availability} />,
  ),
  'in a column': ALL_AVAILABILITIES.map((availability, index) => (
    <PlayerAvailabilityContainer key={index} row={false} playerAvailability={availability} />
  )),
  'after a name': (
    <View style={{ gap: 8, width: 200 }}>
      <PlayerName name="Milo Dervane" availabilityStatus={{ status: Injury }} />
      <PlayerName name="Maximilian-Alexander von Hohenstaufen zu Wolfenbüttel" availabilityStatus={{ status: '' }} />
      <PlayerName name="Ono" />
    </View>
  ),
};
