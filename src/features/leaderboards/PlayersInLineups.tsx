import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { LiveCircle } from '@/kit/lists/LiveCircle';
import { Label } from '@/kit/text/Label';
import type { LeaderboardLineupPlayerRecord } from '@/records/leaderboards';
import { singleLine } from '@/theme/fonts';
import {
  BASKETBALL_PLAYERS_IN_LINEUP_FULL_HEIGHT,
  BASKETBALL_PLAYERS_IN_LINEUP_VERTICAL_PADDING,
  FOOTBALL_PLAYERS_IN_LINEUP_FULL_HEIGHT,
  FOOTBALL_PLAYERS_IN_LINEUP_VERTICAL_PADDING,
} from '@/theme/leaderboardSizes';
import { SPACING } from '@/theme/sizes';
import { sortLeaderboardsFootballAvatars } from '@/utils/leaderboards';

interface LineupPlayerProps {
  player: LeaderboardLineupPlayerRecord;
}
interface LineupProps {
  lineupData: readonly LeaderboardLineupPlayerRecord[];
}

const PlayerScore = ({ player, sport }: LineupPlayerProps & { sport: Sports }) => (
  <GameScore
    small
    sport={sport}
    score={player.score}
    power={player.power}
    dnp={player.has_played === false}
    onBench={player.sub}
    outOfGameSheet={player.out}
  />
);

/** Shows a player's score and card power, such as "61.2 x 1.35". */
const PoweredScoreDetailed = ({ score, power }: Pick<LeaderboardLineupPlayerRecord, 'score' | 'power'>) => {
  const localizeNumber = useLocalizeNumber();
  return score && power ? (
    <Label size="small" colorRef="onSurfaceVariant" {...singleLine}>
      {`${localizeNumber(score, 1)} x ${localizeNumber(power, 2)}`}
    </Label>
  ) : null;
};

const FootballPlayerInLineup = ({ player }: LineupPlayerProps) => (
  <View style={[styles.player, styles.footballPlayer]}>
    <PlayerAvatar small sport={Sports.VexaloFootball} avatar={player.avatar} captainBadge={player.captain} />
    <View style={styles.score}>
      {player.live && (
        <View style={styles.live}>
          <LiveCircle />
        </View>
      )}
      <PlayerScore player={player} sport={Sports.VexaloFootball} />
      {!!player.scarcity && <VexaloCardIcon small scarcity={player.scarcity} />}
    </View>
    <PoweredScoreDetailed score={player.score} power={player.power} />
  </View>
);
const BasketballPlayerInLineup = ({ player }: LineupPlayerProps) => (
  <View style={[styles.player, styles.basketballPlayer]}>
    <PlayerAvatar small cardPicture sport={Sports.VexaloBasketball} avatar={player.avatar} />
    <PlayerScore player={player} sport={Sports.VexaloBasketball} />
  </View>
);

const renderLineupPlayers = (
  players: readonly LeaderboardLineupPlayerRecord[],
  Player: ComponentType<LineupPlayerProps>,
) => (
  <View style={styles.lineup}>
    {players.map((player, index) => (
      // Keyed by index, so that a recycled row keeps its views when it shows another manager.
      <Player key={index} player={player} />
    ))}
  </View>
);

export const FootballPlayersInLineupsFlatList = ({ lineupData }: LineupProps) =>
  renderLineupPlayers(sortLeaderboardsFootballAvatars(lineupData), FootballPlayerInLineup);
export const BasketballPlayersInLineupsFlatList = ({ lineupData }: LineupProps) =>
  renderLineupPlayers(lineupData, BasketballPlayerInLineup);

const styles = StyleSheet.create({
  lineup: { flexDirection: 'row', justifyContent: 'space-evenly' },
  player: { alignItems: 'center', width: 50 },
  footballPlayer: {
    gap: SPACING.xxs,
    height: FOOTBALL_PLAYERS_IN_LINEUP_FULL_HEIGHT,
    paddingVertical: FOOTBALL_PLAYERS_IN_LINEUP_VERTICAL_PADDING,
  },
  basketballPlayer: {
    gap: SPACING.xs,
    height: BASKETBALL_PLAYERS_IN_LINEUP_FULL_HEIGHT,
    paddingVertical: BASKETBALL_PLAYERS_IN_LINEUP_VERTICAL_PADDING,
  },
  score: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center' },
  live: { marginRight: SPACING.xxs },
});
