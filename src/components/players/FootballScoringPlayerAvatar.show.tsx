import { StyleSheet } from 'react-native';
import { FootballPositions } from '@/constants/positions';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { FootballScoringPlayerAvatar } from './FootballScoringPlayerAvatar';
import { MorePlayerAvatar } from './MorePlayerAvatar';
import { PlayerSkeleton } from './PlayerSkeleton';

const buildPlayerStats = (overrides: Partial<FootballPlayerStatsByGameRecord>): FootballPlayerStatsByGameRecord => ({
  id: '',
  playerId: '',
  gameId: '',
  playerName: 'Dervane',
  displayName: 'Milo Dervane',
  position: FootballPositions.Goalkeeper,
  jerseyNumber: 7,
  VX5Score: 62.4,
  lineups: [],
  ...overrides,
});
const statsWithManyActions = buildPlayerStats({
  wasSubbedOff: true,
  stats: {
    Goals: 3,
    AdjustedGoalAssist: 1,
    PenaltySaves: 1,
    CleanSheet: 1,
    YellowCard: 1,
    RedCard: 1,
    mins_played: 67,
  },
});
const injured = buildPlayerStats({ wasSubbedOff: true, stats: { Goals: 2, mins_played: 80, SubReason: 'Injury' } });
const substitute = buildPlayerStats({ wasSubbedOn: true, stats: { Goals: 1, AdjustedGoalAssist: 4, OwnGoals: 1 } });
const styles = StyleSheet.create({ pitch: { flexDirection: 'row', gap: 24, padding: 16 } });

export default {
  'with actions in the game': (
    <>
      <FootballScoringPlayerAvatar showPlayerStats playerStats={statsWithManyActions} />
      <FootballScoringPlayerAvatar showPlayerStats playerStats={injured} />
      <FootballScoringPlayerAvatar showPlayerStats playerStats={substitute} />
      <FootballScoringPlayerAvatar showPlayerStats lowOpacity playerStats={buildPlayerStats({ onBench: true })} />
    </>
  ),
  'small, without statistics': (
    <>
      <FootballScoringPlayerAvatar small playerStats={statsWithManyActions} />
      <FootballScoringPlayerAvatar />
      <MorePlayerAvatar nbrPlayers={12} />
      <PlayerSkeleton />
    </>
  ),
  'on a pitch': (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.pitch}>
      <FootballScoringPlayerAvatar onField emphasized playerStats={statsWithManyActions} />
      <FootballScoringPlayerAvatar onField showPlayerStats playerStats={substitute} />
      <FootballScoringPlayerAvatar onField crowdedLine playerStats={injured} />
    </ThemedView>
  ),
};
