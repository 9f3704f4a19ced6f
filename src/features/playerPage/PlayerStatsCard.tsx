import { StyleSheet, View } from 'react-native';
import { PlayerScoresWithPosition } from '@/components/players/PlayerScoresWithPosition';
import { PlayerStatsCardHeader } from '@/components/players/PlayerStatsCardHeader';
import { TeamLink } from '@/components/teams/TeamLink';
import { Sports } from '@/constants/sports';
import { longLocalizedDate, longDateFullyReadable } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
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

/** Date until which the player counts as under 23. */
const U23RemainingTime = ({ u23EligibilityEnd }: { u23EligibilityEnd?: string | null }) => {
  const translate = useTranslate();
  const formatDate = useGetLocalizedDate();
  if (!u23EligibilityEnd) return null;
  return (
    <Label size="small" colorRef="onSurfaceVariant">
      {`U23 ${translate('date.untilDay')} ${formatDate(u23EligibilityEnd, longDateFullyReadable)}`}
    </Label>
  );
};

const MAX_TEAM_NAME_LENGTH = 30;
const getTeamName = ({ DisplayName = '', ClubName = '' }: TeamRecord) =>
  DisplayName.length > MAX_TEAM_NAME_LENGTH ? ClubName : DisplayName;

/** The player's age, and either their date of birth or the date until which they count as under 23. */
const AgeRow = ({ player, u23_eligibility_end }: PlayerInfoRecord) => {
  const translate = useTranslate();
  const t = useT();
  const formatDate = useGetLocalizedDate();
  return (
    <ThemedView borderColorRef="outlineVariant" style={styles.ages}>
      <Label size="small" colorRef="onSurfaceVariant">
        {player.Age === undefined ? '' : translate('playerData.age', { age: player.Age })}
      </Label>
      {u23_eligibility_end ? (
        <U23RemainingTime u23EligibilityEnd={u23_eligibility_end} />
      ) : (
        <Label size="small" colorRef="onSurfaceVariant">
          {t('player.born', { date: formatDate(player.BirthDate, longLocalizedDate) })}
        </Label>
      )}
    </ThemedView>
  );
};

/** A player's profile, and how many of their cards the user owns. */
export const PlayerStatsCard = ({ routeId }: { routeId: string }) => {
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const playerInfo = useAppSelector((state) => selectPlayerInfo(state, playerId));
  if (!playerInfo) return null;
  const { player, team } = playerInfo;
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
          leagueCountry={playerInfo.leagueCountry}
          teamName={teamName}
          teamPictureUrl={team?.PictureUrl}
        />
        <PlayerScoresWithPosition
          averages={playerInfo.averages}
          availabilityStatus={playerInfo.availabilityStatus}
          position={player.Position}
          positionShortNames={playerInfo.positionShortNames ?? null}
          sport={sport}
        />
        <AgeRow {...playerInfo} />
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
