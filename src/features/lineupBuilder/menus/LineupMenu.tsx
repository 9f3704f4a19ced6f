import { editLineup } from '@/features/lineupBuilder/openLineup';
import { useCloseWhenGameweekChanges } from '@/features/lineupBuilder/useCloseWhenGameweekChanges';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigate } from '@/platform/navigation';
import { useAppDispatch } from '@/store/store';
import { isFootballLineup } from '@/utils/lineupCards';

export const LineupMenu = ({ route: { params } }: ScreenProps<'LineupMenuModal'>) => {
  const { lineup } = params;
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const competitionName = isFootballLineup(lineup) ? lineup.competitionShortName : lineup.competition.display_name;
  const close = () => goBack();
  useCloseWhenGameweekChanges();
  const openDeleteModal = () => {
    close();
    navigate('DeleteLineupModal', { lineup });
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader title={`${t('lineupBuilder.lineup')} · ${competitionName}`} closeBottomSheet={close} />
      <BottomSheetListItem
        item={{ name: t('lineupBuilder.menu.edit'), icon: 'Edit' }}
        onPressItem={() => dispatch(editLineup(lineup))}
      />
      <BottomSheetListItem
        isLast
        item={{ name: t('lineupBuilder.menu.delete'), icon: 'Delete' }}
        onPressItem={openDeleteModal}
      />
    </SwipeableBottomModal>
  );
};
