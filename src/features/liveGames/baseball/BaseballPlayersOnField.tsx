import { StyleSheet, View } from 'react-native';
import { getPlayerIdAtBase } from '@/store/liveGames/baseballLineup';
import { selectLiveBaseballGameDetailsById, selectPlayersInLineupsIds } from '@/store/liveGames/baseballSelectors';
import { useAppSelector } from '@/store/store';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { BaseballPlayerOnField } from './BaseballPlayerOnField';
import { FIELD_HEIGHT } from './baseballSizes';

/** The runners at their bases, around the pitcher. */
export const BaseballPlayersOnField = ({ gameId }: { gameId: string }) => {
  const details = useAppSelector((state) => selectLiveBaseballGameDetailsById(state, gameId)?.LiveDetails);
  const ownPlayersIds = useAppSelector((state) => selectPlayersInLineupsIds(state, gameId));
  const place = (playerId = '') => (
    <BaseballPlayerOnField playerId={getPlayerStatsByGameId(playerId, gameId)} playersIds={ownPlayersIds} />
  );
  return (
    <View style={styles.layer}>
      <View style={[styles.line, styles.secondBase]}>{place(getPlayerIdAtBase(details, 2))}</View>
      <View style={[styles.line, styles.middle]}>
        {place(getPlayerIdAtBase(details, 3))}
        {place(details?.pitching)}
        {place(getPlayerIdAtBase(details, 1))}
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
