import { useWrite } from '@/hooks/useWrite';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { BottomSheetSectionTitle } from '@/kit/sheets/BottomSheetSectionTitle';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { CompetitionTeamRecord, LineupBuilderCompetitionRecord } from '@/records/lineupBuilder';
import {
  selectCurrentFootballDraft,
  selectLineupBuilderDraftCompetitions,
  selectLineupBuilderHasFailed,
} from '@/store/lineupBuilder/draftSelectors';
import { refreshDrafts } from '@/store/lineupBuilder/openDrafts';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BOTTOM_SHEET_MAX_HEIGHT, BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT, FILTERS_HEADER_HEIGHT } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';
import { beginFootballLineup, getTeamsAsListOptions } from './beginLineup';

/** So many teams have room in the lower sheet. */
const MAX_DISPLAYED_COMPETITIONS = 3;
const HEIGHTS = [
  FILTERS_HEADER_HEIGHT + MAX_DISPLAYED_COMPETITIONS * BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT,
  BOTTOM_SHEET_MAX_HEIGHT,
];
const HIGH = 1;

interface CompetitionsProps extends Pick<MainComponentProps, 'openList'> {
  competitions: readonly LineupBuilderCompetitionRecord[];
  /** The place of the first one's teams among the lists. */
  startIndex?: number;
}

const CompetitionsSubModalButtons = ({ competitions, openList, startIndex = 0 }: CompetitionsProps) => {
  const dispatch = useAppDispatch();
  const draft = useAppSelector(selectCurrentFootballDraft);
  return competitions.map((competition, index) => {
    const { id, isPromotionRelegation, maxNbEntries = 0, rarity = '' } = competition;
    const choose = () => {
      if (!isPromotionRelegation) return dispatch(beginFootballLineup(draft, competition));
      openList({ listIndex: startIndex + index, snapIndex: maxNbEntries > MAX_DISPLAYED_COMPETITIONS ? HIGH : 0 });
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
        onPress={choose}
      />
    );
  });
};

const CreateLineupFootballMainComponent = ({ openList }: MainComponentProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const draft = useAppSelector(selectCurrentFootballDraft);
  const { availableCompetitions, unavailableCompetitions } = useAppSelector(selectLineupBuilderDraftCompetitions);
  const hasFailed = useAppSelector(selectLineupBuilderHasFailed);
  // There is no draft for as long as those of the next gameweek load: a deadline may pass while the sheet is open.
  if (!draft?.allCompetitions) {
    if (!hasFailed && !draft?.haveCompetitionsFailed)
      return <SkeletonColumn count={6} height={BOTTOM_SHEET_TWO_LINES_FORM_ITEM_HEIGHT} />;
    return <RequestFailure onRetry={() => dispatch(refreshDrafts())} />;
  }
  return (
    <SheetScrollView>
      <BottomSheetSectionTitle isFirst label={write('lineupBuilder.availableCompetitions')} />
      <CompetitionsSubModalButtons competitions={availableCompetitions} openList={openList} />
      <BottomSheetSectionTitle label={write('lineupBuilder.unavailableCompetitions')} />
      <CompetitionsSubModalButtons
        competitions={unavailableCompetitions}
        openList={openList}
        startIndex={availableCompetitions.length}
      />
    </SheetScrollView>
  );
};

/** Where a new football lineup may be entered; a competition whose teams have levels asks for the team first. */
export const CreateLineupFootball = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const draft = useAppSelector(selectCurrentFootballDraft);
  const { availableCompetitions, unavailableCompetitions } = useAppSelector(selectLineupBuilderDraftCompetitions);
  const lists = [...availableCompetitions, ...unavailableCompetitions].map((competition) => ({
    id: competition.id,
    title: competition.shortName ?? '',
    items: getTeamsAsListOptions(competition),
    onPressItem: (_: unknown, _isSelected: boolean, team: unknown) =>
      dispatch(beginFootballLineup(draft, competition, team as CompetitionTeamRecord)),
  }));
  return (
    <DynamicBottomSheetList
      MainComponent={CreateLineupFootballMainComponent}
      mainTitle={write('lineupBuilder.addLineup')}
      lists={lists}
      snapPoints={HEIGHTS}
      initialSnapIndex={HIGH}
    />
  );
};
