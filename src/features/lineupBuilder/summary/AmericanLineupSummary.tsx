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
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import type { LineupSummaryParams } from '@/store/lineupBuilder/lineupSummaryApi';
import {
  selectGameweekOfSelectedLineup,
  selectIsOpenLineupBeingSaved,
  selectSelectedAmericanLineup,
} from '@/store/lineupBuilder/selectedLineup';
import { selectLineupSummaryShowCardBack } from '@/store/lineupBuilder/summarySelectors';
import { useAppSelector } from '@/store/store';
import { getDivisionShortName } from '@/utils/lineupBuilderIds';
import { LineupSummaryError } from './LineupSummaryError';
import { LineupSummaryFooter } from './LineupSummaryFooter';
import { LineupSummaryHeader, useDisplayedGameweekNumber } from './LineupSummaryHeader';
import { LineupSummaryLoading } from './LineupSummaryLoading';
import { ShareableLineupSummary } from './ShareableLineupSummary';
import { SummaryField } from './SummaryField';

/**
 * Returns the request parameters of the selected lineup's summary, or `undefined` if any are missing. Also returns
 * `undefined` while the lineup is being saved, because the response would contain its previous cards.
 */
export const useLineupSummaryParams = (): LineupSummaryParams | undefined => {
  const lineup = useAppSelector(selectSelectedAmericanLineup);
  const gameweek = useAppSelector(selectGameweekOfSelectedLineup);
  const isBeingSaved = useAppSelector(selectIsOpenLineupBeingSaved);
  const draftId = lineup?.draft_id;
  const divisionId = getDivisionShortName(lineup?.competition.competition_id ?? '');
  return draftId && divisionId && gameweek && !isBeingSaved
    ? { draftId, divisionId, gameweekNumber: String(gameweek.GwNumber) }
    : undefined;
};

interface AmericanLineupSummaryProps<Slot> {
  editMode: boolean;
  /** `undefined` until the response arrives. */
  projectedScore?: number;
  /** The projected reward tier, shown after the score. */
  tierText?: string;
  hasFailed: boolean;
  retry: () => void;
  /** Slots by row, from the top of the field to the bottom. */
  rows: readonly (readonly Slot[])[];
  renderCard: (slot: Slot, cardProps: LineupCardProps) => ReactElement;
  /** Renders the front of a card for the shared image. Returns `undefined` for an empty slot. */
  renderCardFront: (slot: Slot, cardProps: LineupCardSizes) => ReactElement | undefined;
  /** Shown in the shared image. Defaults to the number of the lineup's gameweek. */
  gameweekNumber?: string;
}

/** Shows a saved basketball or baseball lineup on a field, with its projections from the server. */
export const AmericanLineupSummary = <Slot extends string | number>({
  editMode,
  projectedScore,
  tierText = '',
  hasFailed,
  retry,
  rows,
  renderCard,
  renderCardFront,
  gameweekNumber,
}: AmericanLineupSummaryProps<Slot>) => {
  const t = useT();
  const localizeNumber = useLocalizeNumber();
  const { lineupCardsContainerHeight: height, ...cardSizes } = useGetLineupSummaryLayout()({
    containerHeight: LINEUP_SUMMARY_CONTAINER_HEIGHT,
    baseball: rows.length > 2,
  });
  const isBeingSaved = useAppSelector(selectIsOpenLineupBeingSaved);
  const defaultGameweekNumber = useDisplayedGameweekNumber();
  const isLoaded = projectedScore !== undefined;
  // Refreshes the summary every minute, because the lineup may change on another device.
  useAutoRefresh(retry, ONE_MINUTE_AS_MS, { isFetched: true });
  const scoreText = isLoaded ? `${localizeNumber(projectedScore, 2, 2)} points${tierText}` : '-';
  return (
    <SummaryField>
      <ShareableLineupSummary
        tournament={useAppSelector(selectSelectedAmericanLineup)?.competition.display_name ?? ''}
        gameweekNumber={gameweekNumber || defaultGameweekNumber}
        rows={rows}
        renderCard={renderCardFront}
      />
      <LineupSummaryHeader subtitle={`${t('lineupBuilder.summary.projection')} ${scoreText}`} />
      {/* If this view were flattened, iOS would draw half of each card behind the field during the flip. */}
      <View collapsable={false} style={[styles.cards, { height }, !isLoaded && styles.waiting]}>
        {!isLoaded && (hasFailed && !isBeingSaved ? <LineupSummaryError refetch={retry} /> : <LineupSummaryLoading />)}
        {isLoaded &&
          rows.map((row) => (
            <View key={row[0]} style={styles.row}>
              {row.map((slot) => (
                <Fragment key={slot}>
                  {renderCard(slot, { ...cardSizes, selectShowCardBack: selectLineupSummaryShowCardBack })}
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
    flexShrink: 1, // keeps the buttons below visible in split screen
    gap: LINEUP_CARD_VERTICAL_SEPARATOR_HEIGHT,
    paddingVertical: LINEUP_SUMMARY_VERTICAL_PADDING,
  },
  waiting: { justifyContent: 'center' },
  row: { flexDirection: 'row', gap: LINEUP_CARD_SEPARATOR_WIDTH },
});
