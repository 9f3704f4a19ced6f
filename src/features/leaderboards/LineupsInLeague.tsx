import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AllDecisiveActions } from '@/components/games/AllDecisiveActions';
import { GameScore } from '@/components/games/GameScore';
import { LineupsItemCardSkeleton } from '@/components/lineups/LineupsItemCardSkeleton';
import { CardImage } from '@/components/players/CardImage';
import { SmallCaptainIndicator } from '@/components/players/SmallCaptainIndicator';
import { Sports } from '@/constants/sports';
import { useFreshStandings } from '@/hooks/useFreshStandings';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { IconButton } from '@/kit/buttons/IconButton';
import { Answer } from '@/kit/lists/Answer';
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
import { entriesWith } from '@/utils/entriesWith';
import { getScoreByPosition } from '@/utils/footballStats';
import { getShownGameweekNumber } from '@/utils/gameweekNumber';
import { areStandingsOld } from '@/utils/gameweeks';
import { LineupsScores } from './LineupsScores';

/** The best lineups of a manager in a month-long league, one at a time. */
export const LineupsInLeague = ({ longTermLeagueId }: { longTermLeagueId: string }) => {
  const translate = useTranslate();
  const write = useWrite();
  const lineups = useAppSelector((state) => selectSortedLineupsFromLongTermLeague(state, longTermLeagueId));
  const [index, setIndex] = useState(0);
  const selected = lineups[index];
  if (!selected)
    return <SmallEmptyState icon="trophy" withMarginTop={false} text={translate('gwCenter.emptyStates.noLineups')} />;
  return (
    <View style={styles.lineups}>
      <LineupResult lineupId={selected.lineupId} gwNumber={selected.gwNumber} />
      <View style={styles.line}>
        <IconButton
          dim
          filled
          icon="ChevronLeft"
          label={write('app.previousLineup')}
          disabled={index === 0}
          onPress={() => setIndex(index - 1)}
        />
        <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.gameweek}>
          <Label>{`GW ${getShownGameweekNumber(selected.gwNumber)}`}</Label>
        </ThemedView>
        <IconButton
          dim
          filled
          icon="ChevronRight"
          label={write('app.nextLineup')}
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
  const update = () => gameweek && areStandingsOld(gameweek, request.fulfilledTimeStamp) && request.refetch();
  useFreshStandings(update, lineupId);
  const skeletons = [0, 1, 2, 3, 4].map((place) => <LineupsItemCardSkeleton key={place} />);
  return (
    <Answer to={request} waiting={<View style={styles.cards}>{skeletons}</View>}>
      {({ players = [] }) => (
        <View style={styles.cards}>
          {entriesWith(players, 'card').map((results, place) => (
            <FootballLineupCard key={place} results={results} />
          ))}
        </View>
      )}
    </Answer>
  );
};

/** A card without a game leaves its place empty. */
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
  // The icons lie over the card's lower edge.
  actions: { height: DEFAULT_ACTION_ICON_SIZE / 2, justifyContent: 'flex-end', zIndex: 1 },
  score: { height: FOOTBALL_LINEUP_SCORE_HEIGHT, justifyContent: 'center' },
});
