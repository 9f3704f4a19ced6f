import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { TeamImage } from '@/kit/images/TeamImage';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectBasketballPlayersStatsByGameByIds } from '@/store/games/selectors';
import {
  selectLiveBasketballGameAwayPlayersIds,
  selectLiveBasketballGameHomePlayersIds,
  selectLiveBasketballGameTeam,
} from '@/store/liveGames/basketballSelectors';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { GameSectionTitle } from './GameSectionTitle';
import { getTeamStats, getTeamStatRows, type TeamStatRow } from './teamTotals';

/** Shows both teams' total stats side by side, with the higher value highlighted. */
export const BasketballTeamStats = ({ gameId }: { gameId: string }) => {
  const t = useT();
  const home = useAppSelector((state) =>
    selectBasketballPlayersStatsByGameByIds(state, selectLiveBasketballGameHomePlayersIds(state, gameId)),
  );
  const away = useAppSelector((state) =>
    selectBasketballPlayersStatsByGameByIds(state, selectLiveBasketballGameAwayPlayersIds(state, gameId)),
  );
  return (
    <View>
      <GameSectionTitle title={t('gameDetails.sections.teamStats')} />
      <ThemedView style={styles.panel}>
        <TeamsPicturesLine gameId={gameId} />
        {getTeamStatRows(getTeamStats(home), getTeamStats(away)).map((row) => (
          <TeamsStatLine key={row.label} {...row} />
        ))}
      </ThemedView>
    </View>
  );
};

const TeamsPicturesLine = ({ gameId }: { gameId: string }) => {
  const home = useAppSelector((state) => selectLiveBasketballGameTeam(state, gameId, 'home'));
  const away = useAppSelector((state) => selectLiveBasketballGameTeam(state, gameId, 'away'));
  return (
    <View style={styles.line}>
      {[home, away].map((team, side) => (
        <View key={side} style={styles.value}>
          <TeamImage source={team?.PictureUrl} length={32} />
        </View>
      ))}
    </View>
  );
};

const TeamsStatLine = ({ label, homeValue, awayValue, leadingTeam }: TeamStatRow) => {
  const t = useT();
  return (
    <View style={styles.line}>
      <TeamStatValue value={homeValue} isHighlighted={leadingTeam === 'home'} />
      <Label size="small" colorRef="onSurfaceVariant">
        {t(label)}
      </Label>
      <TeamStatValue value={awayValue} isHighlighted={leadingTeam === 'away'} />
    </View>
  );
};

const TeamStatValue = ({ value, isHighlighted }: { value: string; isHighlighted: boolean }) => (
  <ThemedView backgroundColorRef={isHighlighted ? 'primary' : 'outlineVariant'} style={[styles.value, styles.box]}>
    <Label colorRef={isHighlighted ? 'onPrimary' : 'onSurface'}>{value}</Label>
  </ThemedView>
);

const styles = StyleSheet.create({
  panel: { borderRadius: BORDER_RADIUS.medium, padding: SPACING.s },
  line: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', minHeight: 31 },
  value: { alignItems: 'center', justifyContent: 'center', width: 59 },
  box: { borderRadius: BORDER_RADIUS['extra-small'], height: 27 },
});
