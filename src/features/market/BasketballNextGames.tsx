import { StyleSheet, View } from 'react-native';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { Body } from '@/kit/text/Body';
import { selectNextGameweekGame } from '@/store/gameweeks/calendarSelectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';

interface BasketballNextGamesProps {
  teamId?: string;
  nationalTeamId?: string;
  /** The card's multiplier for the player's score, such as "1.05". */
  power: string;
  projectedScore: number;
}

/** A basketball player's next opponent, projected score and number of games in the next gameweek. */
export const BasketballNextGames = ({ teamId, nationalTeamId, power, projectedScore }: BasketballNextGamesProps) => {
  const translate = useTranslate();
  const nextGame = useAppSelector((state) => selectNextGameweekGame(state, teamId, nationalTeamId));
  if (nextGame === null) return <View style={styles.box} />;
  if (!nextGame?.nb_of_games) return <NoGameNextGameweekShort />;
  const isAtHome = !!nextGame.home_team_id && [teamId, nationalTeamId].includes(nextGame.home_team_id);
  return (
    <View accessible style={styles.box}>
      <View style={styles.row}>
        <TeamImage source={nextGame.opponent_logos?.[0]} name={isAtHome ? nextGame.away_team : nextGame.home_team} />
        <ProjectedScore small score={projectedScore} power={power} sport={Sports.VexaloBasketball} />
      </View>
      <DefaultTag
        neutral
        label={`${nextGame.nb_of_games ?? 0} ${translate('games.games', { count: nextGame.nb_of_games ?? 0 })}`}
      />
    </View>
  );
};

const NoGameNextGameweekShort = () => {
  const translate = useTranslate();
  return (
    <View style={styles.shortBox}>
      <Body size="small" colorRef="onSurfaceVariant">
        {capitalize(translate('playerPage.noGame'))}
      </Body>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', flex: 1, gap: SPACING.xs, height: '100%', justifyContent: 'center' },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
  shortBox: { alignItems: 'center', flex: 1, height: '100%', paddingTop: SPACING.m },
});
