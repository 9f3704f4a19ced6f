import { editLineup } from '@/features/lineupBuilder/openLineup';
import { useLeaveWithGameweek } from '@/features/lineupBuilder/useLeaveWithGameweek';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigate } from '@/platform/navigation';
import { useAppDispatch } from '@/store/store';
import { isFootballLineup } from '@/utils/lineupCards';

/** What can be done with a lineup. */
export const LineupMenu = ({ route: { params } }: ScreenProps<'LineupMenuModal'>) => {
  const { lineup } = params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const name = isFootballLineup(lineup) ? lineup.competitionShortName : lineup.competition.display_name;
  const close = () => goBack();
  useLeaveWithGameweek();
  const remove = () => {
    close();
    navigate('DeleteLineupModal', { lineup });
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader title={`${write('lineupBuilder.lineup')} · ${name}`} closeBottomSheet={close} />
      <BottomSheetListItem
        item={{ name: write('lineupBuilder.menu.edit'), icon: 'Edit' }}
        onPressItem={() => dispatch(editLineup(lineup))}
      />
      <BottomSheetListItem
        isLast
        item={{ name: write('lineupBuilder.menu.delete'), icon: 'Delete' }}
        onPressItem={remove}
      />
    </SwipeableBottomModal>
  );
};
