import { StyleSheet, View } from 'react-native';
import { AllDecisiveActions } from '@/components/games/AllDecisiveActions';
import { GameScore } from '@/components/games/GameScore';
import { ImpactScore } from '@/components/players/ImpactScore';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { PlayerAvailabilityContainer } from '@/components/players/PlayerAvailabilityContainer';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { StatsColumn } from '@/components/players/StatsColumn';
import { TeamAndPosition } from '@/components/players/TeamAndPosition';
import { VexaloCardIcon } from '@/components/players/VexaloCardIcon';
import { FOOTBALL_HALF_TIME_PERIOD, GAME_LIVE_STATUSES, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { Rarities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { getScarcityNameKey } from '@/i18n/scarcityNames';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { ImpactPlayerRecord } from '@/records/analysis';
import { selectFootballPlayersStatsByGameById } from '@/store/games/selectors';
import { selectGameRow } from '@/store/games/standing';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, ACTIVE_OPACITIES, BORDER_RADIUS, SPACING } from '@/theme/sizes';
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

const Cards = ({ scarcity, count }: { scarcity: string; count?: number }) => {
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

/** How many cards of him were entered: of each scarcity where there are two, else together. */
const ImpactPlayerCardsUsed = ({ item: { counts = [] } }: ImpactPlayerItemProps) => {
  if (counts.length > 2)
    return <Cards scarcity={Rarities.Mix} count={counts.reduce((sum, { count }) => sum + (count ?? 0), 0)} />;
  return counts.length ? (
    <View style={styles.pair}>
      {counts.map(({ scarcity, count }) => (
        <Cards key={scarcity} scarcity={scarcity} count={count} />
      ))}
    </View>
  ) : (
    <Cards scarcity="" />
  );
};

const GameLine = ({ item: { game, game_stats, player } }: ImpactPlayerItemProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const { GameId, Status, HomeCode, AwayCode, HomeGoals = 0, AwayGoals = 0, TimeMin, Period } = game.game;
  if (!GameId) {
    return (
      <Label size="small" colorRef="onSurfaceVariant">
        {write('gwCenter.impactPlayers.noGame')}
      </Label>
    );
  }
  const isToCome = !!Status && NOT_STARTED_GAME_STATUSES.includes(Status);
  const isLive = !!Status && GAME_LIVE_STATUSES.includes(Status);
  const stats = game_stats?.stats;
  // A game can have begun before anything is known of him in it.
  const played =
    stats?.mins_played !== undefined && `${stats.mins_played}${translate('gwCenter.impactPlayers.minPlayed')}`;
  const minutes = isToCome ? write('gwCenter.impactPlayers.notPlayedYet') : played;
  const goals = (own: number, other: number) =>
    !isToCome && (
      <Label size="small" colorRef={own > other ? 'onSurface' : 'onSurfaceVariant'}>
        {own}
      </Label>
    );
  return (
    <>
      {minutes && (
        <>
          <Label size="small" colorRef="onSurfaceVariant">
            {minutes}
          </Label>
          <Divider height={SPACING.m} />
        </>
      )}
      <View style={styles.result}>
        <TeamImage source={game.home_team_logo} length={16} name={HomeCode} />
        {goals(HomeGoals, AwayGoals)}
        <Label size="small" colorRef="onSurfaceVariant">
          -
        </Label>
        {goals(AwayGoals, HomeGoals)}
        <TeamImage source={game.away_team_logo} length={16} name={AwayCode} />
      </View>
      <AllDecisiveActions stats={stats} position={player.Position} />
      {isLive && (
        <Body size="small" colorRef="liveOnSurface" style={styles.live}>
          {`· ${Period === FOOTBALL_HALF_TIME_PERIOD ? write('gameDetails.halfTime') : `Live ${TimeMin ?? 0}′`}`}
        </Body>
      )}
    </>
  );
};

/** His sheet may have told more of his game since the list came. */
const useItemNow = (item: ImpactPlayerRecord): ImpactPlayerRecord => {
  const { GameId } = item.game.game;
  const row = useAppSelector((state) => selectGameRow(state, GameId));
  const known = useAppSelector((state) =>
    selectFootballPlayersStatsByGameById(state, getPlayerStatsByGameId(item.player.PlayerId, GameId)),
  );
  return {
    ...item,
    game: { ...item.game, game: row ?? item.game.game },
    game_stats: known?.stats ? { stats: known.stats } : item.game_stats,
  };
};

/** A player with how much he has done for those who entered him, and his game. */
export const ImpactPlayerItem = ({ item: listed }: ImpactPlayerItemProps) => {
  const push = useNavigationPush();
  const write = useWrite();
  const item = useItemNow(listed);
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
      activeOpacity={ACTIVE_OPACITIES.middle}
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
          <StatsColumn large title={write('gwCenter.impactPlayers.legendTitle.cardsUsed')}>
            <ImpactPlayerCardsUsed item={item} />
          </StatsColumn>
          <StatsColumn title={write('gwCenter.impactPlayers.legendTitle.impact')}>
            <ImpactScore size="small" score={impactScore} />
          </StatsColumn>
          <StatsColumn large title={write('gwCenter.impactPlayers.legendTitle.score')}>
            <GameScore score={game_stats?.stats?.VX5Score} gameStatus={Status} gameTime={GameTime} />
          </StatsColumn>
        </View>
      </View>
      <Divider colorRef="transparentInverseSurfaceLow" />
      <View style={[rowStyles.thirdRow, styles.below]}>
        <GameLine item={item} />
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
