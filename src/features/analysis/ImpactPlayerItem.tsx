import { StyleSheet, View } from 'react-native';
import { AllDecisiveActions } from '@/components/games/AllDecisiveActions';
import { GameScore } from '@/components/games/GameScore';
import { ImpactScore } from '@/components/players/ImpactScore';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { StatCell } from '@/components/players/StatCell';
import { TeamAndPosition } from '@/components/players/TeamAndPosition';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { FOOTBALL_HALF_TIME_PERIOD, GAME_LIVE_STATUSES, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { Rarities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { getScarcityNameKey } from '@/i18n/scarcityNames';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { ImpactPlayerRecord } from '@/records/analysis';
import { selectGameRow } from '@/store/games/gameProgress';
import { selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import {
  IMPACT_PLAYER_ITEM_SIZE,
  IMPACT_PLAYER_LEFT_COLUMN_WIDTH,
  IMPACT_PLAYER_RIGHT_COLUMN_WIDTH,
  IMPACT_PLAYERS_RIGHT_PADDING,
} from './analysisSizes';

interface ImpactPlayerItemProps {
  item: ImpactPlayerRecord;
}

const CardCount = ({ scarcity, count }: { scarcity: string; count?: number }) => {
  const translate = useTranslate();
  return (
    <View style={styles.cards}>
      <VexaloCardIcon scarcity={scarcity} label={translate(getScarcityNameKey(scarcity))} />
      {count !== undefined && (
        <Label size="small" colorRef="onSurfaceVariant">
          {count}
        </Label>
      )}
    </View>
  );
};

/**
 * Shows how many of the player's cards are used in lineups, by scarcity. If there are more than two scarcities, only
 * the total is shown.
 */
const ImpactPlayerCardsUsed = ({ item: { counts = [] } }: ImpactPlayerItemProps) => {
  if (counts.length > 2)
    return <CardCount scarcity={Rarities.Mix} count={counts.reduce((sum, { count }) => sum + (count ?? 0), 0)} />;
  return counts.length ? (
    <View style={styles.pair}>
      {counts.map(({ scarcity, count }) => (
        <CardCount key={scarcity} scarcity={scarcity} count={count} />
      ))}
    </View>
  ) : (
    <CardCount scarcity="" />
  );
};

const GameDetailsRow = ({ item: { game, game_stats, player } }: ImpactPlayerItemProps) => {
  const translate = useTranslate();
  const t = useT();
  const { GameId, Status, HomeCode, AwayCode, HomeGoals = 0, AwayGoals = 0, TimeMin, Period } = game.game;
  if (!GameId) {
    return (
      <Label size="small" colorRef="onSurfaceVariant">
        {t('gwCenter.impactPlayers.noGame')}
      </Label>
    );
  }
  const isUpcoming = !!Status && NOT_STARTED_GAME_STATUSES.includes(Status);
  const isLive = !!Status && GAME_LIVE_STATUSES.includes(Status);
  const stats = game_stats?.stats;
  const minutesPlayed =
    stats?.mins_played !== undefined && `${stats.mins_played}${translate('gwCenter.impactPlayers.minPlayed')}`;
  const playingTime = isUpcoming ? t('gwCenter.impactPlayers.notPlayedYet') : minutesPlayed;
  const renderGoals = (goals: number, opponentGoals: number) =>
    !isUpcoming && (
      <Label size="small" colorRef={goals > opponentGoals ? 'onSurface' : 'onSurfaceVariant'}>
        {goals}
      </Label>
    );
  return (
    <>
      {playingTime && (
        <>
          <Label size="small" colorRef="onSurfaceVariant">
            {playingTime}
          </Label>
          <Divider height={SPACING.m} />
        </>
      )}
      <View style={styles.result}>
        <TeamImage source={game.home_team_logo} length={16} name={HomeCode} />
        {renderGoals(HomeGoals, AwayGoals)}
        <Label size="small" colorRef="onSurfaceVariant">
          -
        </Label>
        {renderGoals(AwayGoals, HomeGoals)}
        <TeamImage source={game.away_team_logo} length={16} name={AwayCode} />
      </View>
      <AllDecisiveActions stats={stats} position={player.Position} />
      {isLive && (
        <Body size="small" colorRef="liveOnSurface" style={styles.live}>
          {`· ${Period === FOOTBALL_HALF_TIME_PERIOD ? t('gameDetails.halfTime') : `Live ${TimeMin ?? 0}′`}`}
        </Body>
      )}
    </>
  );
};

/** Returns the item with the game and player stats from the store, which may be newer than the fetched list. */
const useLatestImpactPlayer = (item: ImpactPlayerRecord): ImpactPlayerRecord => {
  const { GameId } = item.game.game;
  const latestGame = useAppSelector((state) => selectGameRow(state, GameId));
  const latestStats = useAppSelector((state) =>
    selectFootballPlayersStatsByGameById(state, getPlayerStatsByGameId(item.player.PlayerId, GameId)),
  );
  return {
    ...item,
    game: { ...item.game, game: latestGame ?? item.game.game },
    game_stats: latestStats?.stats ? { stats: latestStats.stats } : item.game_stats,
  };
};

/** A row with a player's impact, score and game. */
export const ImpactPlayerItem = ({ item: fetchedItem }: ImpactPlayerItemProps) => {
  const push = useNavigationPush();
  const t = useT();
  const item = useLatestImpactPlayer(fetchedItem);
  const { player, playerStatus, playerTeamLogo, impactScore, game, game_stats } = item;
  const { GameId, Status, GameTime } = game.game;
  const openStatistics = () =>
    push('FootballPlayersStats', {
      gameId: GameId,
      playerId: player.PlayerId,
      playerStatsByGameId: getPlayerStatsByGameId(player.PlayerId, GameId),
    });
  return (
    <ThemedTouchableOpacity
      role="button"
      onPress={openStatistics}
      backgroundColorRef="surfaceContainer"
      style={styles.card}
    >
      <View style={styles.upper}>
        <View style={styles.player}>
          <View style={styles.picture}>
            <PlayerAvatar small sport={Sports.VexaloFootball} avatar={player.Avatar} />
          </View>
          <View style={styles.texts}>
            <View style={styles.name}>
              <Label size="large" style={styles.shrinking} {...singleLine}>
                {player.MatchName || player.DisplayName}
              </Label>
              <PlayerAvailabilityContainer playerAvailability={playerStatus} />
            </View>
            <TeamAndPosition clubPictureUrl={playerTeamLogo} mainPosition={player.Position} />
          </View>
        </View>
        <View style={styles.figures}>
          <StatCell large title={t('gwCenter.impactPlayers.legendTitle.cardsUsed')}>
            <ImpactPlayerCardsUsed item={item} />
          </StatCell>
          <StatCell title={t('gwCenter.impactPlayers.legendTitle.impact')}>
            <ImpactScore size="small" score={impactScore} />
          </StatCell>
          <StatCell large title={t('gwCenter.impactPlayers.legendTitle.score')}>
            <GameScore score={game_stats?.stats?.VX5Score} gameStatus={Status} gameTime={GameTime} />
          </StatCell>
        </View>
      </View>
      <Divider colorRef="transparentInverseSurfaceLow" />
      <View style={[rowStyles.thirdRow, styles.below]}>
        <GameDetailsRow item={item} />
      </View>
    </ThemedTouchableOpacity>
  );
};

const styles = StyleSheet.create({
  card: {
    borderRadius: BORDER_RADIUS.medium,
    height: IMPACT_PLAYER_ITEM_SIZE,
    marginHorizontal: MAIN_CONTAINER_PADDING,
  },
  upper: { alignItems: 'center', flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  player: { alignItems: 'center', flexDirection: 'row', width: IMPACT_PLAYER_LEFT_COLUMN_WIDTH },
  picture: { alignItems: 'center', height: 40, justifyContent: 'center', width: 40 },
  texts: { flex: 1, gap: SPACING.xxs },
  name: { alignItems: 'center', flexDirection: 'row' },
  shrinking: { flexShrink: 1 },
  figures: {
    flexDirection: 'row',
    height: '100%',
    paddingRight: IMPACT_PLAYERS_RIGHT_PADDING,
    width: IMPACT_PLAYER_RIGHT_COLUMN_WIDTH + IMPACT_PLAYERS_RIGHT_PADDING,
  },
  cards: { alignItems: 'center' },
  pair: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
  below: { gap: SPACING.s, paddingRight: SPACING.m },
  result: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  live: { marginLeft: 'auto' },
});
