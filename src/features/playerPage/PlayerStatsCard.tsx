import { StyleSheet, View } from 'react-native';
import { PlayerScoresWithPosition } from '@/components/players/PlayerScoresWithPosition';
import { PlayerStatsCardHeader } from '@/components/players/PlayerStatsCardHeader';
import { TeamLink } from '@/components/teams/TeamLink';
import { Sports } from '@/constants/sports';
import { longLocalizedDate, longDateFullyReadable } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayerInfoRecord } from '@/records/players';
import type { TeamRecord } from '@/records/teams';
import { selectPlayerId } from '@/store/playerPage/selectors';
import { selectPlayerInfo } from '@/store/players/selectors';
import { useAppSelector } from '@/store/store';
import { PLAYER_STATS_CARD_BORDER_RADIUS } from '@/theme/playerSizes';
import { GLOBAL_VERTICAL_SEPARATOR_SPACE, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { CardsOwned } from './CardsOwned';

/** Until when a player counts as under 23. */
const U23RemainingTime = ({ u23EligibilityEnd }: { u23EligibilityEnd?: string | null }) => {
  const translate = useTranslate();
  const getDate = useGetLocalizedDate();
  if (!u23EligibilityEnd) return null;
  return (
    <Label size="small" colorRef="onSurfaceVariant">
      {`U23 ${translate('date.untilDay')} ${getDate(u23EligibilityEnd, longDateFullyReadable)}`}
    </Label>
  );
};

const LONGEST_TEAM_NAME = 30;
const getTeamName = ({ DisplayName = '', ClubName = '' }: TeamRecord) =>
  DisplayName.length > LONGEST_TEAM_NAME ? ClubName : DisplayName;

/** His age, and the day of his birth or the end of his time among the under-23. */
const Ages = ({ player, u23_eligibility_end }: PlayerInfoRecord) => {
  const translate = useTranslate();
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  return (
    <ThemedView borderColorRef="outlineVariant" style={styles.ages}>
      <Label size="small" colorRef="onSurfaceVariant">
        {player.Age === undefined ? '' : translate('playerData.age', { age: player.Age })}
      </Label>
      {u23_eligibility_end ? (
        <U23RemainingTime u23EligibilityEnd={u23_eligibility_end} />
      ) : (
        <Label size="small" colorRef="onSurfaceVariant">
          {write('player.born', { date: getDate(player.BirthDate, longLocalizedDate) })}
        </Label>
      )}
    </ThemedView>
  );
};

/** Who the player of a page is, with the manager's own cards of him. */
export const PlayerStatsCard = ({ routeId }: { routeId: string }) => {
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const info = useAppSelector((state) => selectPlayerInfo(state, playerId));
  if (!info) return null;
  const { player, team } = info;
  const sport = player.Sport || Sports.VexaloFootball;
  const teamName = team && getTeamName(team);
  return (
    <View style={styles.column}>
      <ThemedView style={styles.card}>
        <PlayerStatsCardHeader
          name={player.DisplayName ?? ''}
          playerPictureUrl={player.SquaredPictureUrl}
          country={player.Country}
          league={team?.League}
          leagueCountry={info.leagueCountry}
          teamName={teamName}
          teamPictureUrl={team?.PictureUrl}
        />
        <PlayerScoresWithPosition
          averages={info.averages}
          availabilityStatus={info.availabilityStatus}
          position={player.Position}
          positionShortNames={info.positionShortNames ?? null}
          sport={sport}
        />
        <Ages {...info} />
      </ThemedView>
      <CardsOwned playerId={player.PlayerId} playerName={player.DisplayName ?? ''} routeId={routeId} />
      {team && sport === Sports.VexaloFootball && <TeamLink teamId={team.TeamId} teamName={teamName ?? ''} />}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: SPACING.m, marginBottom: GLOBAL_VERTICAL_SEPARATOR_SPACE, width: WIDTH_WITH_PADDING },
  card: { borderRadius: PLAYER_STATS_CARD_BORDER_RADIUS, justifyContent: 'space-evenly', overflow: 'hidden' },
  ages: {
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: SPACING.s,
    justifyContent: 'space-between',
    padding: SPACING.m,
  },
});
