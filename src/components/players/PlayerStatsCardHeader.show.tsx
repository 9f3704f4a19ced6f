import { View } from 'react-native';
import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { Sports } from '@/constants/sports';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { PlayerScoresWithPosition } from './PlayerScoresWithPosition';
import { PlayerStatsCardHeader } from './PlayerStatsCardHeader';

const columnStyle = { gap: 16, width: WIDTH_WITH_PADDING };
const SCORE_AVERAGES = { avg_5: 62, avg_15: 48, avg_40: 35, gms_5: 5, gms_15: 9, gms_40: 12 };

export default {
  'without a picture: long names, a club without a logo, no club': (
    <View style={columnStyle}>
      <PlayerStatsCardHeader
        name="Maximilian-Alexander von Hohenstaufen zu Wolfenbüttel"
        age={21}
        teamName="Borussia Mönchengladbach"
        league="Bundesliga"
        leagueCountry="de"
        country="gb-nir"
      />
      <PlayerStatsCardHeader name="Ono" country="Europe" />
    </View>
  ),
  'average scores and positions: many, none, hidden, basketball': (
    <View style={columnStyle}>
      <PlayerScoresWithPosition
        sport={Sports.VexaloFootball}
        averages={SCORE_AVERAGES}
        availabilityStatus={{ status: AvailabilityStatuses.Injury }}
        position="Midfielder"
        positionShortNames={['CAM', 'CM', 'CDM', 'RM', 'LM']}
      />
      <PlayerScoresWithPosition sport={Sports.VexaloFootball} averages={{}} position="Goalkeeper" />
      <PlayerScoresWithPosition displayPositions={false} sport={Sports.VexaloFootball} averages={SCORE_AVERAGES} />
      <PlayerScoresWithPosition
        sport={Sports.VexaloBasketball}
        averages={{ ...SCORE_AVERAGES, gms_5: 34 }}
        position="G-F"
        positionShortNames={null}
      />
    </View>
  ),
};
