import { StyleSheet, View } from 'react-native';
import { GameTeams } from '@/constants/liveGames';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import { selectBasketballPlayerStatsByGameById } from '@/store/games/selectors';
import {
  selectBasketballGameBoxScorePlayersIds,
  selectBasketballGameBoxScoreSortedPlayersIds,
  selectLiveBasketballGameTeam,
} from '@/store/liveGames/basketballSelectors';
import { updateLiveGamePage } from '@/store/liveGames/liveGamePageSlice';
import { selectLiveGameSelectedBoxScoreTeam } from '@/store/liveGames/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { singleLine, singleLineCropped } from '@/theme/fonts';
import { BORDER_RADIUS } from '@/theme/sizes';
import { getMatchName } from '@/utils/playerNames';
import { GameSectionTitle } from './GameSectionTitle';

const BOX_SCORE_SMALL_STAT_WIDTH = 24;
const BOX_SCORE_LARGE_STAT_WIDTH = 32;

interface StatColumn {
  title: TextKey;
  width?: number;
  value: (stats: BasketballStatsRecord) => string;
}
const createCountColumn = (
  title: TextKey,
  field: 'minutes' | 'points' | 'totalRebounds' | 'assists' | 'steals' | 'blocks' | 'turnovers',
): StatColumn => ({
  title,
  value: (stats) => String(stats[field] ?? 0),
});
const createShotColumn = (title: TextKey, shotType: 'fg' | 'threePt' | 'ft'): StatColumn => ({
  title,
  width: BOX_SCORE_LARGE_STAT_WIDTH,
  value: (stats) => `${stats[`${shotType}Made`] ?? 0}/${stats[`${shotType}Att`] ?? 0}`,
});
const STAT_COLUMNS = [
  createCountColumn('playerStatsModal.basketballBoxScore.min', 'minutes'),
  createCountColumn('playerStatsModal.basketballBoxScore.pts', 'points'),
  createShotColumn('playerStatsModal.basketballBoxScore.fg', 'fg'),
  createShotColumn('playerStatsModal.basketballBoxScore.3p', 'threePt'),
  createShotColumn('playerStatsModal.basketballBoxScore.ft', 'ft'),
  createCountColumn('playerStatsModal.basketballBoxScore.rb', 'totalRebounds'),
  createCountColumn('playerStatsModal.basketballBoxScore.ast', 'assists'),
  createCountColumn('playerStatsModal.basketballBoxScore.stl', 'steals'),
  createCountColumn('playerStatsModal.basketballBoxScore.blk', 'blocks'),
  createCountColumn('playerStatsModal.basketballBoxScore.to', 'turnovers'),
];

/** Stats of one team's players. This team is selected independently of the team on the court. */
export const BasketballBoxScore = ({ gameId }: { gameId: string }) => {
  const t = useT();
  const playerIds = useAppSelector((state) =>
    selectBasketballGameBoxScoreSortedPlayersIds(state, selectBasketballGameBoxScorePlayersIds(state, gameId)),
  );
  return (
    <View>
      <GameSectionTitle title={t('gameDetails.sections.boxScore')} />
      <BoxScoreTeamSelector gameId={gameId} />
      <BoxScoreHeaderLine />
      {playerIds.map((id, index) => (
        <BoxScoreStatsLine key={id} playerId={id} last={index === playerIds.length - 1} />
      ))}
    </View>
  );
};

const BoxScoreTeamSelector = ({ gameId }: { gameId: string }) => {
  const selectedTeam = useAppSelector((state) => selectLiveGameSelectedBoxScoreTeam(state, gameId));
  return (
    <ThemedView role="radiogroup" style={styles.teams}>
      <TeamLogoButton gameId={gameId} team="home" isSelected={selectedTeam === GameTeams.home} />
      <Divider height="auto" />
      <TeamLogoButton gameId={gameId} team="away" isSelected={selectedTeam === GameTeams.away} />
    </ThemedView>
  );
};

const TeamLogoButton = ({
  gameId,
  team: side,
  isSelected,
}: {
  gameId: string;
  team: 'home' | 'away';
  isSelected: boolean;
}) => {
  const dispatch = useAppDispatch();
  const team = useAppSelector((state) => selectLiveBasketballGameTeam(state, gameId, side));
  const changes = { selectedBoxScoreTeam: GameTeams[side] };
  return (
    <ThemedTouchableOpacity
      role="radio"
      aria-checked={isSelected}
      aria-label={team?.DisplayName}
      backgroundColorRef="transparent"
      onPress={() => dispatch(updateLiveGamePage({ id: gameId, changes }))}
      style={styles.team}
    >
      <View style={!isSelected && styles.faint}>
        <TeamImage source={team?.PictureUrl} length={24} />
      </View>
    </ThemedTouchableOpacity>
  );
};

const BoxScoreHeaderLine = () => {
  const translate = useTranslate();
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="outlineVariant" style={styles.header}>
      <Label size="small" colorRef="onSurfaceVariant" style={styles.name}>
        {translate('player.player', { count: 0 }).toUpperCase()}
      </Label>
      {STAT_COLUMNS.map(({ title, width = BOX_SCORE_SMALL_STAT_WIDTH }) => (
        <Label key={title} size="small" colorRef="onSurfaceVariant" {...singleLine} style={[styles.stat, { width }]}>
          {translate(title).toUpperCase()}
        </Label>
      ))}
    </ThemedView>
  );
};

const BoxScoreStatsLine = ({ playerId, last }: { playerId: string; last: boolean }) => {
  const playerRecord = useAppSelector((state) => selectBasketballPlayerStatsByGameById(state, playerId));
  if (!playerRecord) return null;
  const { player, stats = {} } = playerRecord;
  return (
    <ThemedView
      backgroundColorRef="transparent"
      borderColorRef="outlineVariant"
      style={[styles.line, last && styles.last]}
    >
      <Label {...singleLineCropped} style={styles.name}>
        {getMatchName(player)}
      </Label>
      {STAT_COLUMNS.map(({ title, width = BOX_SCORE_SMALL_STAT_WIDTH, value }) => (
        <Label key={title} {...singleLine} style={[styles.stat, { width }]}>
          {value(stats)}
        </Label>
      ))}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  teams: {
    borderTopLeftRadius: BORDER_RADIUS.small,
    borderTopRightRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    height: 40,
  },
  team: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  faint: { opacity: 0.3 },
  header: { alignItems: 'center', borderTopWidth: 1, flexDirection: 'row', height: 28 },
  line: { alignItems: 'center', borderBottomWidth: 1, flexDirection: 'row', height: 22 },
  last: { borderBottomWidth: 0 },
  name: { flex: 1 },
  stat: { textAlign: 'center' },
});
