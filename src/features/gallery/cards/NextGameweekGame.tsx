import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { TeamImage } from '@/kit/images/TeamImage';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Label } from '@/kit/text/Label';
import type { PlayerRecord } from '@/records/players';
import { selectNextGameweekGame } from '@/store/gameweeks/calendarSelectors';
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
  if (next === null) return <View style={styles.box} />; // the games are still on their way
  if (!next?.game.GameId) {
    return (
      <View style={styles.box}>
        <XSEmptyState text={write('emptyStates.noGameNextGameweek')} />
      </View>
    );
  }
  const { nb_of_games: count = 0, opponent_logos: logos = [] } = next;
  return (
    <View style={styles.box}>
      <Label size="small" colorRef="onSurfaceVariant">
        {write('playerPage.nextGameweek')}
      </Label>
      {Sport === Sports.VexaloBaseball && (
        <>
          <Label size="small">{`${count} ${translate('games.games', { count })}`}</Label>
          <View style={styles.logos}>
            {logos.map((logo, i) => (
              <TeamImage key={i} source={logo} />
            ))}
          </View>
        </>
      )}
      {Sport !== Sports.VexaloBaseball && Sport !== Sports.VexaloBasketball && (
        <View style={styles.logos}>
          <TeamImage source={next.home_team_logo} />
          <Label>-</Label>
          <TeamImage source={next.away_team_logo} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', flex: 1, gap: SPACING.xxs, justifyContent: 'center' },
  logos: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
