import { StyleSheet, View } from 'react-native';
import { HomeOrAway } from '@/components/games/HomeOrAway';
import { useTranslate } from '@/hooks/useTranslate';
import { ClubImage } from '@/kit/images/ClubImage';
import { Body } from '@/kit/text/Body';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import type { PlayerRecord } from '@/records/players';
import { selectNextGameweekGame } from '@/store/gameweeks/calendarSelectors';
import { useAppSelector } from '@/store/store';
import { fonts, singleLine } from '@/theme/fonts';
import { NEXT_GAME_HEIGHT } from '@/theme/playerSizes';
import { SPACING } from '@/theme/sizes';

/** A player's first opponent in the next gameweek. */
export const CardHeaderNextGameLine = ({ TeamId, NationalTeam }: Pick<PlayerRecord, 'TeamId' | 'NationalTeam'>) => {
  const translate = useTranslate();
  const nextGame = useAppSelector((state) => selectNextGameweekGame(state, TeamId, NationalTeam));
  if (nextGame === null) return <View style={styles.line} />;
  const game = nextGame?.game?.GameId ? nextGame : undefined;
  const isHome = !!game && [TeamId, NationalTeam].includes(game.home_team_id);
  return (
    <View style={styles.line}>
      <Body size="small" colorRef="white" style={styles.text} {...singleLine}>
        {translate(game ? 'playerPage.nextOpponent' : 'playerPage.noOpponent').toUpperCase()}
      </Body>
      {game && (
        <>
          <SpokenLabel text={(isHome ? game.away_team_shortname : game.home_team_shortname) ?? ''}>
            <ClubImage size={18} uri={isHome ? game.away_team_logo : game.home_team_logo} />
          </SpokenLabel>
          <HomeOrAway home={isHome} />
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xxs, height: NEXT_GAME_HEIGHT },
  text: { fontSize: fonts.sizes.xxs },
});
