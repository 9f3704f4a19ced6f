import { useT } from '@/hooks/useT';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { CompetitionTeamRecord, LineupBuilderCompetitionRecord } from '@/records/lineupBuilder';
import {
  selectCurrentFootballDraft,
  selectLineupBuilderDraftCompetitions,
  selectHasLineupBuilderFailed,
} from '@/store/lineupBuilder/draftSelectors';
import { refreshDrafts } from '@/store/lineupBuilder/openDrafts';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BOTTOM_SHEET_MAX_HEIGHT, BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT, FILTERS_HEADER_HEIGHT } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { openNewFootballLineup, getTeamsAsListOptions } from './newFootballLineup';

/** Number of teams that fit at the lower snap point. */
const MAX_DISPLAYED_COMPETITIONS = 3;
const SNAP_POINTS = [
  FILTERS_HEADER_HEIGHT + MAX_DISPLAYED_COMPETITIONS * BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT,
  BOTTOM_SHEET_MAX_HEIGHT,
];
const HIGH_SNAP_INDEX = 1;

interface CompetitionsSubModalButtonsProps extends Pick<MainComponentProps, 'openList'> {
  competitions: readonly LineupBuilderCompetitionRecord[];
  /** Index of the first competition's team list among the bottom sheet's lists. */
  startIndex?: number;
}

const CompetitionsSubModalButtons = ({ competitions, openList, startIndex = 0 }: CompetitionsSubModalButtonsProps) => {
  const dispatch = useAppDispatch();
  const draft = useAppSelector(selectCurrentFootballDraft);
  return competitions.map((competition, index) => {
    const { id, isPromotionRelegation, maxNbEntries = 0, rarity = '' } = competition;
    const selectCompetition = () => {
      if (!isPromotionRelegation) return dispatch(openNewFootballLineup(draft, competition));
      openList({
        listIndex: startIndex + index,
        snapIndex: maxNbEntries > MAX_DISPLAYED_COMPETITIONS ? HIGH_SNAP_INDEX : 0,
      });
    };
    return (
      <SubModalButton
        key={id}
        logoUrl={competition.logoUrl}
        title={competition.shortNameNoScarcity}
        subtitle={upperFirst(rarity.replace('_', ' '))}
        tagProps={{ label: `${competition.currentNbEntries ?? 0}/${maxNbEntries}` }}
        displayChevron={!!isPromotionRelegation}
        disabled={competition.hasMaxEntriesReached}
        onPress={selectCompetition}
      />
    );
  });
};

const CreateLineupFootballMainComponent = ({ openList }: MainComponentProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const draft = useAppSelector(selectCurrentFootballDraft);
  const { availableCompetitions, unavailableCompetitions } = useAppSelector(selectLineupBuilderDraftCompetitions);
  const hasFailed = useAppSelector(selectHasLineupBuilderFailed);
  // There is no draft while the next gameweek's drafts load, for example after a deadline has passed.
  if (!draft?.allCompetitions) {
    if (!hasFailed && !draft?.haveCompetitionsFailed)
      return <SkeletonColumn count={6} height={BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT} />;
    return <RequestErrorMessage onRetry={() => dispatch(refreshDrafts())} />;
  }
  return (
    <ScrollViewInDynamicList>
      <ListSectionTitle label={t('lineupBuilder.availableCompetitions')} />
      <CompetitionsSubModalButtons competitions={availableCompetitions} openList={openList} />
      <ListSectionTitle label={t('lineupBuilder.unavailableCompetitions')} />
      <CompetitionsSubModalButtons
        competitions={unavailableCompetitions}
        openList={openList}
        startIndex={availableCompetitions.length}
      />
    </ScrollViewInDynamicList>
  );
};

/**
 * Bottom sheet to create a football lineup. In competitions with promotion and relegation, the user selects a team
 * first.
 */
export const CreateLineupFootball = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const draft = useAppSelector(selectCurrentFootballDraft);
  const { availableCompetitions, unavailableCompetitions } = useAppSelector(selectLineupBuilderDraftCompetitions);
  const teamLists = [...availableCompetitions, ...unavailableCompetitions].map((competition) => ({
    id: competition.id,
    title: competition.shortName ?? '',
    items: getTeamsAsListOptions(competition),
    onPressItem: (_: unknown, _isSelected: boolean, team: unknown) =>
      dispatch(openNewFootballLineup(draft, competition, team as CompetitionTeamRecord)),
  }));
  return (
    <DynamicBottomSheetList
      MainComponent={CreateLineupFootballMainComponent}
      mainTitle={t('lineupBuilder.addLineup')}
      lists={teamLists}
      snapPoints={SNAP_POINTS}
      initialSnapIndex={HIGH_SNAP_INDEX}
    />
  );
};
