import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { TeamImage } from '@/kit/images/TeamImage';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Label } from '@/kit/text/Label';
import { Spoken } from '@/kit/text/Spoken';
import type { PlayerRecord } from '@/records/players';
import { selectNextGameweekGame, selectTeamNamesByLogo } from '@/store/gameweeks/calendarSelectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';

/** Whom a player meets in the next gameweek. */
export const NextGameweekGame = ({
  player: { TeamId, NationalTeam, Sport },
}: {
  player: Pick<PlayerRecord, 'TeamId' | 'NationalTeam' | 'Sport'>;
}) => {
  const translate = useTranslate();
  const write = useWrite();
  const next = useAppSelector((state) => selectNextGameweekGame(state, TeamId, NationalTeam));
  const names = useAppSelector(selectTeamNamesByLogo);
  if (next === null) return <View style={styles.box} />; // the games are still on their way
  if (!next?.game?.GameId) {
    return (
      <View style={styles.box}>
        <XSEmptyState text={write('emptyStates.noGameNextGameweek')} />
      </View>
    );
  }
  const { nb_of_games: count = 0, opponent_logos: logos = [], opponent_and_games: opponents = [] } = next;
  return (
    <View style={styles.box}>
      <Label size="small" colorRef="onSurfaceVariant">
        {write('playerPage.nextGameweek')}
      </Label>
      {Sport === Sports.VexaloBaseball && (
        <>
          <Label size="small">{`${count} ${translate('games.games', { count })}`}</Label>
          <Spoken text={opponents.flatMap(({ logo }) => names.get(logo) ?? []).join(', ')} style={styles.logos}>
            {logos.map((logo, i) => (
              <TeamImage key={i} source={logo} />
            ))}
          </Spoken>
        </>
      )}
      {Sport !== Sports.VexaloBaseball && Sport !== Sports.VexaloBasketball && (
        <View style={styles.logos}>
          <TeamImage source={next.home_team_logo} name={next.home_team} />
          <Label>-</Label>
          <TeamImage source={next.away_team_logo} name={next.away_team} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', flex: 1, gap: SPACING.xxs, justifyContent: 'center' },
  logos: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
