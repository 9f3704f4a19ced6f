import { Captain } from '@/components/players/Captain';
import { editLineup } from '@/features/lineupBuilder/openLineup';
import { useLeaveDeletedLineup } from '@/features/lineupBuilder/useLeaveDeletedLineup';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { navigate } from '@/platform/navigation';
import { setSharingLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { removeCaptainFromLineup } from '@/store/lineupBuilder/lineupsSlice';
import { setResetSummaryCarousel } from '@/store/lineupBuilder/lineupSummarySlice';
import {
  selectLineupBuilderSelectedCompetitionRules,
  selectLineupBuilderSelectedLineup,
} from '@/store/lineupBuilder/selectedLineup';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { isFootballLineup } from '@/utils/lineupCards';

/** What can be done with the lineup of the summary below. */
export const LineupSummaryMenu = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const withCaptain = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.withCaptain;
  // By the id that it has now: it may have been saved since the menu was opened.
  const lineup = useAppSelector(selectLineupBuilderSelectedLineup);
  useLeaveDeletedLineup();
  if (!lineup) return null;
  const name = isFootballLineup(lineup) ? lineup.competitionShortName : lineup.competition.display_name;
  const close = () => goBack();
  const changeCaptain = () => {
    close();
    dispatch(removeCaptainFromLineup({ lineupId: lineup.id }));
    dispatch(setResetSummaryCarousel(true));
  };
  const share = () => {
    close();
    dispatch(setSharingLineup(true));
  };
  const remove = () => {
    close();
    navigate('DeleteLineupModal', { lineup, navigateHome: true });
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader title={`${write('lineupBuilder.lineup')} · ${name}`} closeBottomSheet={close} />
      <BottomSheetListItem
        item={{ name: write('lineupBuilder.menu.edit'), icon: 'Edit' }}
        onPressItem={() => dispatch(editLineup(lineup))}
      />
      {withCaptain && (
        <BottomSheetListItem
          item={{
            name: write('lineupBuilder.summary.changeCaptain'),
            CustomLeftColumnComponent: () => <Captain fillColorRef="onSurface" colorRef="surfaceContainerHigh" />,
          }}
          onPressItem={changeCaptain}
        />
      )}
      <BottomSheetListItem item={{ name: write('lineupBuilder.menu.share'), icon: 'IosShare' }} onPressItem={share} />
      <BottomSheetListItem
        isLast
        item={{ name: write('lineupBuilder.menu.delete'), icon: 'Delete' }}
        onPressItem={remove}
      />
    </SwipeableBottomModal>
  );
};
