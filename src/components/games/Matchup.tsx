import { StyleSheet, View } from 'react-native';
import { GAME_STARTED_STATUSES } from '@/constants/games';
import { CHARACTERS_TO_SLICE_FOR_DAY_AND_MONTH, hoursAndMinutes, longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { Answer, type Asked } from '@/kit/lists/Answer';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { MatchupOddsRecord } from '@/records/scoreSheets';
import { selectFootballGameById } from '@/store/games/selectors';
import { selectGameOdds, selectVx5Odds } from '@/store/lineupBuilder/teamsStatsSelectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getPlayerOddsForNextGame } from '@/utils/odds';
import { upperFirst } from '@/utils/upperFirst';
import { PlayerOdd } from './PlayerOdd';

export interface MatchupProps {
  /** Empty when the player has no game. */
  gameId: string;
  /** The odds, where an answer has brought them. */
  odds?: MatchupOddsRecord;
  /** Else those that the lineup builder has are taken, for the side that plays at home or not. */
  isGameHome?: boolean;
  /** How it goes with those. */
  request?: Asked<never>;
}

/** A player's next game, and how likely is what counts for him in it. */
export const Matchup = ({ gameId, odds, isGameHome, request }: MatchupProps) => {
  const write = useWrite();
  const held = useHeldOdds(gameId, isGameHome);
  return (
    <ThemedView style={styles.block}>
      <Title role="heading" size="small" colorRef="onSurfaceVariant">
        {write('matchup.matchup')}
      </Title>
      <FootballLargeGameInfo gameId={gameId} />
      <Divider />
      <Odds odds={isGameHome === undefined ? odds : held} hasGame={!!gameId} request={request} />
    </ThemedView>
  );
};

const useHeldOdds = (gameId: string, isHome = true): MatchupOddsRecord | undefined => {
  const result = useAppSelector((state) => selectGameOdds(state, gameId));
  const full = useAppSelector((state) => selectVx5Odds(state, gameId));
  return (
    result && {
      homeWinProb: result.home,
      drawProb: result.draw,
      awayWinProb: result.away,
      ...getPlayerOddsForNextGame(isHome, full),
    }
  );
};

/** Both teams, with the score or the time of the kick-off. */
export const FootballLargeGameInfo = ({ gameId }: { gameId: string }) => {
  const write = useWrite();
  const getDate = useGetLocalizedDate();
  const record = useAppSelector((state) => selectFootballGameById(state, gameId));
  if (!record) return <XSEmptyState text={write('gwCenter.emptyStates.noGame')} />;
  const { Status, GameTime, HomeGoals, AwayGoals, HomeCode, AwayCode } = record.game;
  return (
    <View style={styles.game}>
      <Team name={record.home_team || HomeCode} logo={record.home_team_logo} />
      {GAME_STARTED_STATUSES.includes(Status) ? (
        <Title size="small">{`${HomeGoals ?? ''} - ${AwayGoals ?? ''}`}</Title>
      ) : (
        <View style={styles.column}>
          <Label colorRef="onSurfaceVariant" {...singleLine}>
            {getDate(GameTime, longLocalizedDate).slice(0, CHARACTERS_TO_SLICE_FOR_DAY_AND_MONTH)}
          </Label>
          <Label colorRef="onSurfaceVariant" {...singleLine}>
            {getDate(GameTime, hoursAndMinutes)}
          </Label>
        </View>
      )}
      <Team name={record.away_team || AwayCode} logo={record.away_team_logo} />
    </View>
  );
};

const Team = ({ name, logo }: { name?: string; logo?: string }) => (
  <View style={[styles.column, styles.team]}>
    <TeamImage source={logo} length={24} />
    <Label style={styles.text}>{name}</Label>
  </View>
);

const DONE: Asked<never> = { isFetching: false, isError: false, refetch: () => {} };

interface OddsProps extends Pick<MatchupProps, 'odds' | 'request'> {
  hasGame: boolean;
}

const Odds = ({ odds, hasGame, request = DONE }: OddsProps) => {
  const translate = useTranslate();
  const write = useWrite();
  if (odds?.csProb === undefined) {
    return (
      <View style={styles.column}>
        <Caption text={translate('lineupBuilder.moreStats.odds')} />
        {hasGame ? (
          <Answer
            small
            to={request}
            waiting={<TextSkeleton height={20} maxWidth={60} />}
            none={<DefaultTag neutral icon="HourGlass" label={write('lineupBuilder.selection.waiting')} />}
          />
        ) : (
          <DefaultTag neutral label={translate('scores.NA')} />
        )}
      </View>
    );
  }
  const results = [
    { name: translate('lineupBuilder.moreStats.home'), chance: odds.homeWinProb },
    { name: translate('lineupBuilder.moreStats.draw'), chance: odds.drawProb },
    { name: translate('lineupBuilder.moreStats.away'), chance: odds.awayWinProb },
  ];
  return (
    <View style={styles.odds}>
      <View collapsable={false} style={styles.half}>
        {odds.awayWinProb !== undefined && (
          <>
            <Caption text={translate('lineupBuilder.moreStats.oddsWin')} />
            <View style={styles.chances}>
              {results.map(
                ({ name, chance }) =>
                  chance !== undefined && (
                    <View key={name} collapsable={false} style={styles.column}>
                      <DefaultTag emphasizedOpaque label={`${Math.round(chance)}%`} />
                      <Caption text={name} />
                    </View>
                  ),
              )}
            </View>
          </>
        )}
      </View>
      <Divider height={16} />
      <View style={[styles.half, styles.chances]}>
        <PlayerOdd odd="cs" probability={odds.csProb} />
        <PlayerOdd odd="gs" probability={odds.threeGsProb} />
        <PlayerOdd odd="ga" probability={odds.threeGcProb} />
      </View>
    </View>
  );
};

const Caption = ({ text }: { text: string }) => (
  <Label size="small" colorRef="onSurfaceVariant" style={styles.text}>
    {upperFirst(text)}
  </Label>
);

const styles = StyleSheet.create({
  block: { borderRadius: BORDER_RADIUS.large, gap: SPACING.m, padding: SPACING.m },
  game: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    justifyContent: 'space-between',
    minHeight: 60,
  },
  team: { flex: 1 },
  column: { alignItems: 'center', gap: SPACING.xxs },
  text: { textAlign: 'center' },
  odds: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  half: { flex: 1, gap: SPACING.xxs },
  chances: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
