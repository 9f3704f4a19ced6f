import { Fragment, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import type { LineupCardProps, LineupCardSizes } from '@/features/lineupBuilder/cards/LineupCardFace';
import {
  LINEUP_CARD_SEPARATOR_WIDTH,
  LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT,
} from '@/features/lineupBuilder/lineupCardsLayout';
import {
  LINEUP_SUMMARY_CONTAINER_HEIGHT,
  LINEUP_SUMMARY_VERTICAL_PADDING,
} from '@/features/lineupBuilder/lineupSummarySizes';
import { useGetLineupSummaryLayout } from '@/features/lineupBuilder/useGetLineupSummaryLayout';
import { useFresh } from '@/hooks/useFresh';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useWrite } from '@/hooks/useWrite';
import type { LineupOfDivision } from '@/store/lineupBuilder/lineupSummaryApi';
import { selectGameweekOfLineup, selectSelectedAmericanLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectLineupSummaryShowCardBack } from '@/store/lineupBuilder/summarySelectors';
import { useAppSelector } from '@/store/store';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';
import { LineupSummaryError } from './LineupSummaryError';
import { LineupSummaryFooter } from './LineupSummaryFooter';
import { LineupSummaryHeader } from './LineupSummaryHeader';
import { LineupSummaryLoading } from './LineupSummaryLoading';
import { ShareableLineupSummary } from './ShareableLineupSummary';
import { SummaryField } from './SummaryField';

/** The selected lineup, as the server is asked for it. */
export const useLineupOfDivision = (): LineupOfDivision | undefined => {
  const lineup = useAppSelector(selectSelectedAmericanLineup);
  const gameweek = useAppSelector(selectGameweekOfLineup);
  const draftId = lineup?.draft_id;
  const divisionId = getDivisionShortName(lineup?.competition.competition_id ?? '');
  return draftId && divisionId && gameweek
    ? { draftId, divisionId, gameweekNumber: String(gameweek.GwNumber) }
    : undefined;
};

interface AmericanLineupSummaryProps<Slot> {
  editMode: boolean;
  /** Absent while there is no answer. */
  projectedScore?: number;
  /** Follows the score. */
  tierText?: string;
  hasFailed: boolean;
  retry: () => void;
  /** From the top of the field to its foot. */
  rows: readonly (readonly Slot[])[];
  renderCard: (slot: Slot, card: LineupCardProps) => ReactElement;
  /** Its front alone; nothing for an empty place. */
  renderFront: (slot: Slot, card: LineupCardSizes) => ReactElement | undefined;
  /** As the shared picture names it. */
  gameweekNumber?: string;
}

/** A lineup of basketball or baseball on its field. It was saved before, and the server tells what it may score. */
export const AmericanLineupSummary = <Slot extends string | number>({
  editMode,
  projectedScore,
  tierText = '',
  hasFailed,
  retry,
  rows,
  renderCard,
  renderFront,
  gameweekNumber = '',
}: AmericanLineupSummaryProps<Slot>) => {
  const write = useWrite();
  const localize = useLocalizeNumber();
  const { lineupCardsContainerHeight: height, ...sizes } = useGetLineupSummaryLayout()({
    containerHeight: LINEUP_SUMMARY_CONTAINER_HEIGHT,
    baseball: rows.length > 2,
  });
  const isThere = projectedScore !== undefined;
  // Another phone may change it.
  useFresh(retry, ONE_MINUTE_AS_MS, { isAsked: true });
  const score = isThere ? `${localize(projectedScore, 2, 2)} points${tierText}` : '-';
  return (
    <SummaryField>
      <ShareableLineupSummary
        tournament={useAppSelector(selectSelectedAmericanLineup)?.competition.display_name ?? ''}
        gameweekNumber={gameweekNumber}
        rows={rows}
        renderCard={renderFront}
      />
      <LineupSummaryHeader subtitle={`${write('lineupBuilder.summary.projection')} ${score}`} />
      {/* Without a view of their own, iPhones would draw half of each card behind the field while it turns. */}
      <View collapsable={false} style={[styles.cards, { height }, !isThere && styles.waiting]}>
        {!isThere && (hasFailed ? <LineupSummaryError refetch={retry} /> : <LineupSummaryLoading />)}
        {isThere &&
          rows.map((row) => (
            <View key={row[0]} style={styles.row}>
              {row.map((slot) => (
                <Fragment key={slot}>
                  {renderCard(slot, { ...sizes, selectShowCardBack: selectLineupSummaryShowCardBack })}
                </Fragment>
              ))}
            </View>
          ))}
      </View>
      <LineupSummaryFooter editMode={editMode} />
    </SummaryField>
  );
};

const styles = StyleSheet.create({
  cards: {
    alignItems: 'center',
    flexShrink: 1, // on a divided screen the buttons below stay in sight
    gap: LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT,
    paddingVertical: LINEUP_SUMMARY_VERTICAL_PADDING,
  },
  waiting: { justifyContent: 'center' },
  row: { flexDirection: 'row', gap: LINEUP_CARD_SEPARATOR_WIDTH },
});
