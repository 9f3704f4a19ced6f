import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { TotalScoreCircle } from '@/components/players/TotalScoreCircle';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BaseballStatsRecord } from '@/records/baseballGames';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import { colors } from '@/theme/colors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getBestGameIndex, hasGameStarted } from '@/utils/bestGame';

interface GameweekGamesProps<Stats> {
  games: readonly Stats[];
  selectedGameId?: string;
  setSelectedGameId: (gameId: string) => void;
}

interface GameTileProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  children: ReactNode;
}
const GameTile = ({ label, isSelected, onPress, children }: GameTileProps) => (
  <ThemedTouchableOpacity
    role="radio"
    aria-label={label}
    aria-checked={isSelected}
    backgroundColorRef="transparent"
    borderColorRef={isSelected ? 'primary' : 'transparent'}
    onPress={onPress}
    style={styles.tile}
  >
    {children}
  </ThemedTouchableOpacity>
);

/** A basketball player's games in the gameweek, with a star on the best one. */
export const BasketballGameweekGames = (props: GameweekGamesProps<BasketballStatsRecord>) => {
  const { games, selectedGameId, setSelectedGameId } = props;
  const t = useT();
  const bestGameIndex = getBestGameIndex(games);
  return (
    <ThemedView role="radiogroup" style={styles.row}>
      {games.map((gameStats, index) => {
        const { gameId = '', score } = gameStats;
        const gameName = `${t('games.games', { count: 1 })} ${index + 1}`;
        const isSelected = gameId === selectedGameId;
        return (
          <Fragment key={gameId}>
            {index > 0 && <Divider height={36} style={styles.divider} />}
            <GameTile label={gameName} isSelected={isSelected} onPress={() => setSelectedGameId(gameId)}>
              <View style={styles.name}>
                <Label size="small" colorRef={isSelected ? 'primary' : 'onSurfaceVariant'}>
                  {gameName}
                </Label>
                {index === bestGameIndex && <Star color={colors.yellow2} length={8} />}
              </View>
              <TotalScoreCircle length={24} score={hasGameStarted(gameStats) ? score : undefined} />
            </GameTile>
          </Fragment>
        );
      })}
    </ThemedView>
  );
};

const Star = ({ color, length = 24 }: { color: string; length?: number }) => (
  <Svg width={length} height={length} viewBox="0 0 24 24">
    <Path d="M12 2l3.1 6.3 6.9 1-5 4.9 1.2 6.8-6.2-3.2L5.8 21 7 14.2 2 9.3l6.9-1z" fill={color} />
  </Svg>
);

/** A baseball player's games in the gameweek, each with the opponent's logo. */
export const BaseballGameweekGames = (props: GameweekGamesProps<BaseballStatsRecord> & { playerTeamId?: string }) => {
  const { games, playerTeamId, selectedGameId, setSelectedGameId } = props;
  const translate = useTranslate();
  return (
    <ThemedView style={styles.block}>
      <View role="radiogroup" style={styles.row}>
        {games.map((gameStats) => {
          const { GameId = '', Score, home_team_id, home_code, away_code } = gameStats;
          const isHome = playerTeamId === home_team_id;
          return (
            <GameTile
              key={GameId}
              label={(isHome ? away_code : home_code) ?? ''}
              isSelected={GameId === selectedGameId}
              onPress={() => setSelectedGameId(GameId)}
            >
              <TeamImage source={isHome ? gameStats.away_team_logo : gameStats.home_team_logo} length={24} />
              {/* Old games have no `game` record and count as started. */}
              {!gameStats.game || hasGameStarted(gameStats) ? (
                <TotalScoreCircle length={20} score={Score} sport={Sports.VexaloBaseball} />
              ) : (
                <Icon name="Schedule" colorRef="onSurfaceVariant" width={20} />
              )}
            </GameTile>
          );
        })}
      </View>
      <Label size="small" colorRef="onSurfaceVariant">
        {translate('playerStatsModal.gamesDetails').toUpperCase()}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  block: { alignItems: 'center', borderRadius: BORDER_RADIUS.large, paddingBottom: SPACING.s },
  row: { borderRadius: BORDER_RADIUS.large, flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
  tile: { alignItems: 'center', borderBottomWidth: 2, flex: 1, gap: SPACING.s, paddingVertical: SPACING.s },
  name: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
  divider: { alignSelf: 'center' },
});
