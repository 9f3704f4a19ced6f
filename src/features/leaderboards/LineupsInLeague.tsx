import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AllDecisiveActions } from '@/components/games/AllDecisiveActions';
import { GameScore } from '@/components/games/GameScore';
import { LineupsItemCardSkeleton } from '@/components/lineups/LineupsItemCardSkeleton';
import { CardImage } from '@/components/players/CardImage';
import { SmallCaptainIndicator } from '@/components/players/SmallCaptainIndicator';
import { Sports } from '@/constants/sports';
import { useStandingsAutoRefresh } from '@/hooks/useStandingsAutoRefresh';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { IconButton } from '@/kit/buttons/IconButton';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballLineupCardResultRecord } from '@/records/results';
import { selectGameweekByNumber } from '@/store/gameweeks/calendarSelectors';
import { useGetFootballLineupResultsQuery } from '@/store/results/footballLineupResultsApi';
import { selectSortedLineupsFromLongTermLeague } from '@/store/results/lineupsSelectors';
import { useAppSelector } from '@/store/store';
import { DEFAULT_ACTION_ICON_SIZE } from '@/theme/badgeSizes';
import { CARD_WIDTH_FOR_FOOTBALL_LINEUP, FOOTBALL_LINEUP_SCORE_HEIGHT } from '@/theme/lineupResultsSizes';
import { BUTTON_HEIGHT, MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { getScoreByPosition } from '@/utils/footballStats';
import { getDisplayedGameweekNumber } from '@/utils/gameweekNumber';
import { shouldRefetchStandings } from '@/utils/gameweeks';
import { withFields } from '@/utils/withFields';
import { LineupsScores } from './LineupsScores';

/** A manager's best lineups in a month-long league, shown one at a time. */
export const LineupsInLeague = ({ longTermLeagueId }: { longTermLeagueId: string }) => {
  const translate = useTranslate();
  const t = useT();
  const lineups = useAppSelector((state) => selectSortedLineupsFromLongTermLeague(state, longTermLeagueId));
  const [index, setIndex] = useState(0);
  const selectedLineup = lineups[index];
  if (!selectedLineup)
    return <SmallEmptyState icon="trophy" withMarginTop={false} text={translate('gwCenter.emptyStates.noLineups')} />;
  return (
    <View style={styles.lineups}>
      <LineupResult lineupId={selectedLineup.lineupId} gwNumber={selectedLineup.gwNumber} />
      <View style={styles.line}>
        <IconButton
          dim
          filled
          icon="ChevronLeft"
          label={t('app.previousLineup')}
          disabled={index === 0}
          onPress={() => setIndex(index - 1)}
        />
        <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.gameweek}>
          <Label>{`GW ${getDisplayedGameweekNumber(selectedLineup.gwNumber)}`}</Label>
        </ThemedView>
        <IconButton
          dim
          filled
          icon="ChevronRight"
          label={t('app.nextLineup')}
          disabled={!lineups[index + 1]}
          onPress={() => setIndex(index + 1)}
        />
        <View style={styles.scores}>
          <LineupsScores lineups={lineups} indexSelected={index} />
        </View>
      </View>
    </View>
  );
};

const LineupResult = ({ lineupId, gwNumber }: { lineupId: string; gwNumber: number }) => {
  const request = useGetFootballLineupResultsQuery({ id: lineupId });
  const gameweek = useAppSelector((state) => selectGameweekByNumber(state, gwNumber, Sports.VexaloFootball));
  const refetchIfOutdated = () =>
    gameweek && shouldRefetchStandings(gameweek, request.fulfilledTimeStamp) && request.refetch();
  useStandingsAutoRefresh(refetchIfOutdated, lineupId);
  const cardSkeletons = [0, 1, 2, 3, 4].map((index) => <LineupsItemCardSkeleton key={index} />);
  return (
    <RequestResult request={request} loading={<View style={styles.cards}>{cardSkeletons}</View>}>
      {({ players = [] }) => (
        <View style={styles.cards}>
          {withFields(players, 'card').map((results, index) => (
            <FootballLineupCard key={index} results={results} />
          ))}
        </View>
      )}
    </RequestResult>
  );
};

/** A card with its score. Renders `null` if the player has no game in the gameweek. */
const FootballLineupCard = ({ results }: { results: FootballLineupCardResultRecord }) => {
  const { card, games, lineupPower, isCaptain } = results;
  const [game] = games ?? [];
  return game ? (
    <View style={styles.card}>
      <CardImage uri={card.PictureUrl} width={CARD_WIDTH_FOR_FOOTBALL_LINEUP} />
      <View style={styles.actions}>
        <AllDecisiveActions largeSpacing position={card.Position} stats={game.playerStats} />
      </View>
      <View style={styles.score}>
        <GameScore
          score={getScoreByPosition(card.Position, game.playerStats)}
          power={Number(lineupPower) || undefined}
          gameStatus={game.info?.game?.Status}
          gameTime={game.info?.game?.GameTime}
        />
      </View>
      {isCaptain && <SmallCaptainIndicator />}
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  lineups: { gap: SPACING.m, paddingVertical: SPACING.m },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, paddingHorizontal: MAIN_CONTAINER_PADDING },
  gameweek: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.fullCircle,
    height: BUTTON_HEIGHT,
    justifyContent: 'center',
    width: 68,
  },
  scores: { flex: 1 },
  cards: { flexDirection: 'row', justifyContent: 'space-evenly' },
  card: { alignItems: 'center' },
  // Half as high as the icons, so that they overlap the bottom of the card.
  actions: { height: DEFAULT_ACTION_ICON_SIZE / 2, justifyContent: 'flex-end', zIndex: 1 },
  score: { height: FOOTBALL_LINEUP_SCORE_HEIGHT, justifyContent: 'center' },
});
