import { StyleSheet, View } from 'react-native';
import { getPlayerIdAtBase } from '@/store/liveGames/baseballLineup';
import { selectLiveBaseballGameDetailsById, selectPlayersInLineupsIds } from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { BaseballPlayerOnField } from './BaseballPlayerOnField';
import { FIELD_HEIGHT } from './baseballSizes';

/** The pitcher and the runners on base. */
export const BaseballPlayersOnField = ({ gameId }: { gameId: string }) => {
  const liveDetails = useAppSelector((state) => selectLiveBaseballGameDetailsById(state, gameId)?.LiveDetails);
  const playerIdsInUserLineups = useAppSelector((state) => selectPlayersInLineupsIds(state, gameId));
  const renderPlayer = (playerId = '') => (
    <BaseballPlayerOnField playerId={getPlayerStatsByGameId(playerId, gameId)} playersIds={playerIdsInUserLineups} />
  );
  return (
    <View style={styles.layer}>
      <View style={[styles.line, styles.secondBase]}>{renderPlayer(getPlayerIdAtBase(liveDetails, 2))}</View>
      <View style={[styles.line, styles.middle]}>
        {renderPlayer(getPlayerIdAtBase(liveDetails, 3))}
        {renderPlayer(liveDetails?.pitching)}
        {renderPlayer(getPlayerIdAtBase(liveDetails, 1))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { height: FIELD_HEIGHT, pointerEvents: 'box-none', position: 'absolute', width: '100%' },
  line: { flexDirection: 'row', justifyContent: 'space-around', position: 'absolute', width: '100%' },
  secondBase: { top: 16 },
  middle: { top: 160 },
});
