import { StyleSheet, View } from 'react-native';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { Sports } from '@/constants/sports';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { getOpponentPictureUrl, type GameOfPlayer } from './ProjectedGame';
import { ProjectedTime } from './ProjectedTime';

/** A basketball game that is still to come, with the score and the minutes that are expected of a player. */
export const ProjectedGameWithMinutes = ({ projection, playerTeam, cardPower }: GameOfPlayer) =>
  projection ? (
    <View style={styles.game}>
      <TeamImage source={getOpponentPictureUrl(projection, playerTeam)} length={24} />
      <ProjectedScore score={projection.projection.score} power={cardPower} sport={Sports.VexaloBasketball} />
      <ProjectedTime small minutes={projection.projection.minutes} />
    </View>
  ) : (
    <Label colorRef="onSurfaceVariant">-</Label>
  );

const styles = StyleSheet.create({
  game: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
});
