import { Captain } from '@/components/players/Captain';
import { editLineup } from '@/features/lineupBuilder/openLineup';
import { useCloseWhenLineupDeleted } from '@/features/lineupBuilder/useCloseWhenLineupDeleted';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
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

export const LineupSummaryMenu = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const withCaptain = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.withCaptain;
  // Read from the store instead of the route, because saving can change the lineup's id while the menu is open.
  const lineup = useAppSelector(selectLineupBuilderSelectedLineup);
  useCloseWhenLineupDeleted();
  if (!lineup) return null;
  const competitionName = isFootballLineup(lineup) ? lineup.competitionShortName : lineup.competition.display_name;
  const close = () => goBack();
  const changeCaptain = () => {
    close();
    dispatch(removeCaptainFromLineup({ lineupId: lineup.id }));
    dispatch(setResetSummaryCarousel(true));
  };
  const shareLineup = () => {
    close();
    dispatch(setSharingLineup(true));
  };
  const openDeleteModal = () => {
    close();
    navigate('DeleteLineupModal', { lineup, navigateHome: true });
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader title={`${t('lineupBuilder.lineup')} · ${competitionName}`} closeBottomSheet={close} />
      <BottomSheetListItem
        item={{ name: t('lineupBuilder.menu.edit'), icon: 'Edit' }}
        onPressItem={() => dispatch(editLineup(lineup))}
      />
      {withCaptain && (
        <BottomSheetListItem
          item={{
            name: t('lineupBuilder.summary.changeCaptain'),
            CustomLeftColumnComponent: () => <Captain fillColorRef="onSurface" colorRef="surfaceContainerHigh" />,
          }}
          onPressItem={changeCaptain}
        />
      )}
      <BottomSheetListItem item={{ name: t('lineupBuilder.menu.share'), icon: 'IosShare' }} onPressItem={shareLineup} />
      <BottomSheetListItem
        item={{ name: t('lineupBuilder.menu.delete'), icon: 'Delete' }}
        onPressItem={openDeleteModal}
      />
    </SwipeableBottomModal>
  );
};
