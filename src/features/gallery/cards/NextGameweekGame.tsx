import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { TeamImage } from '@/kit/images/TeamImage';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Label } from '@/kit/text/Label';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import type { PlayerRecord } from '@/records/players';
import { selectNextGameweekGame, selectTeamNamesByLogo } from '@/store/gameweeks/calendarSelectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';

/** A football or baseball player's games in the next gameweek. For basketball players, only the title is shown. */
export const NextGameweekGame = ({
  player: { TeamId, NationalTeam, Sport },
}: {
  player: Pick<PlayerRecord, 'TeamId' | 'NationalTeam' | 'Sport'>;
}) => {
  const translate = useTranslate();
  const t = useT();
  const nextGame = useAppSelector((state) => selectNextGameweekGame(state, TeamId, NationalTeam));
  const teamNamesByLogo = useAppSelector(selectTeamNamesByLogo);
  if (nextGame === null) return <View style={styles.box} />; // the games haven't loaded yet
  if (!nextGame?.game?.GameId) {
    return (
      <View style={styles.box}>
        <XSEmptyState text={t('emptyStates.noGameNextGameweek')} />
      </View>
    );
  }
  const {
    nb_of_games: gameCount = 0,
    opponent_logos: opponentLogos = [],
    opponent_and_games: opponents = [],
  } = nextGame;
  return (
    <View style={styles.box}>
      <Label size="small" colorRef="onSurfaceVariant">
        {t('playerPage.nextGameweek')}
      </Label>
      {Sport === Sports.VexaloBaseball && (
        <>
          <Label size="small">{`${gameCount} ${translate('games.games', { count: gameCount })}`}</Label>
          <SpokenLabel
            text={opponents.flatMap(({ logo }) => teamNamesByLogo.get(logo) ?? []).join(', ')}
            style={styles.logos}
          >
            {opponentLogos.map((logo, index) => (
              <TeamImage key={index} source={logo} />
            ))}
          </SpokenLabel>
        </>
      )}
      {Sport !== Sports.VexaloBaseball && Sport !== Sports.VexaloBasketball && (
        <View style={styles.logos}>
          <TeamImage source={nextGame.home_team_logo} name={nextGame.home_team} />
          <Label>-</Label>
          <TeamImage source={nextGame.away_team_logo} name={nextGame.away_team} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', flex: 1, gap: SPACING.xxs, justifyContent: 'center' },
  logos: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs },
});
