import { StyleSheet, View } from 'react-native';
import { GAME_STARTED_STATUSES } from '@/constants/games';
import { CHARACTERS_TO_SLICE_FOR_DAY_AND_MONTH, hoursAndMinutes, longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { TeamImage } from '@/kit/images/TeamImage';
import { RequestResult, type RequestState } from '@/kit/lists/RequestResult';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { MatchupOddsRecord } from '@/records/scoreSheets';
import { selectFootballGameById } from '@/store/games/selectors';
import { selectGameOdds, selectVx5Odds } from '@/store/lineupBuilder/teamStatsSelectors';
import { useAppSelector } from '@/store/store';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getPlayerOddsForNextGame } from '@/utils/odds';
import { upperFirst } from '@/utils/upperFirst';
import { PlayerOdd } from './PlayerOdd';

export interface MatchupProps {
  /** Empty if the player has no game. */
  gameId: string;
  /** `undefined` if the response contained no odds. */
  odds?: MatchupOddsRecord;
  /**
   * Whether the player's team plays at home. If set, the odds stored by the lineup builder are shown instead of `odds`.
   */
  isGameHome?: boolean;
  /** State of the request for the lineup builder's odds. */
  request?: RequestState<never>;
}

/** A player's upcoming game and its odds. */
export const Matchup = ({ gameId, odds, isGameHome, request }: MatchupProps) => {
  const t = useT();
  const storedOdds = useStoredOdds(gameId, isGameHome);
  return (
    <ThemedView style={styles.block}>
      <Title role="heading" size="small" colorRef="onSurfaceVariant">
        {t('matchup.matchup')}
      </Title>
      <FootballLargeGameInfo gameId={gameId} />
      <Divider />
      <Odds odds={isGameHome === undefined ? odds : storedOdds} hasGame={!!gameId} request={request} />
    </ThemedView>
  );
};

const useStoredOdds = (gameId: string, isHome = true): MatchupOddsRecord | undefined => {
  const gameOdds = useAppSelector((state) => selectGameOdds(state, gameId));
  const detailedOdds = useAppSelector((state) => selectVx5Odds(state, gameId));
  return (
    gameOdds && {
      homeWinProb: gameOdds.home,
      drawProb: gameOdds.draw,
      awayWinProb: gameOdds.away,
      ...getPlayerOddsForNextGame(isHome, detailedOdds),
    }
  );
};

/** The two teams of a game, with the score or the kick-off time. */
export const FootballLargeGameInfo = ({ gameId }: { gameId: string }) => {
  const t = useT();
  const getLocalizedDate = useGetLocalizedDate();
  const gameRecord = useAppSelector((state) => selectFootballGameById(state, gameId));
  if (!gameRecord) return <XSEmptyState text={t('gwCenter.emptyStates.noGame')} />;
  const { Status, GameTime, HomeGoals, AwayGoals, HomeCode, AwayCode } = gameRecord.game;
  return (
    <View style={styles.game}>
      <Team name={gameRecord.home_team || HomeCode} logo={gameRecord.home_team_logo} />
      {GAME_STARTED_STATUSES.includes(Status) ? (
        <Title size="small">{`${HomeGoals ?? ''} - ${AwayGoals ?? ''}`}</Title>
      ) : (
        <View style={styles.column}>
          <Label colorRef="onSurfaceVariant" {...singleLine}>
            {getLocalizedDate(GameTime, longLocalizedDate).slice(0, CHARACTERS_TO_SLICE_FOR_DAY_AND_MONTH)}
          </Label>
          <Label colorRef="onSurfaceVariant" {...singleLine}>
            {getLocalizedDate(GameTime, hoursAndMinutes)}
          </Label>
        </View>
      )}
      <Team name={gameRecord.away_team || AwayCode} logo={gameRecord.away_team_logo} />
    </View>
  );
};

const Team = ({ name, logo }: { name?: string; logo?: string }) => (
  <View style={[styles.column, styles.team]}>
    <TeamImage source={logo} length={24} />
    <Label style={styles.text}>{name}</Label>
  </View>
);

const IDLE_REQUEST: RequestState<never> = { isFetching: false, isError: false, refetch: () => {} };

interface OddsProps extends Pick<MatchupProps, 'odds' | 'request'> {
  hasGame: boolean;
}

const Odds = ({ odds, hasGame, request = IDLE_REQUEST }: OddsProps) => {
  const translate = useTranslate();
  const t = useT();
  if (odds?.csProb === undefined) {
    return (
      <View style={styles.column}>
        <Caption text={translate('lineupBuilder.moreStats.odds')} />
        {hasGame ? (
          <RequestResult
            small
            request={request}
            loading={<TextSkeleton height={20} maxWidth={60} />}
            empty={<DefaultTag neutral icon="HourGlass" label={t('lineupBuilder.selection.waiting')} />}
          />
        ) : (
          <DefaultTag neutral label={translate('scores.NA')} />
        )}
      </View>
    );
  }
  const outcomes = [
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
              {outcomes.map(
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
