import { Captain } from '@/components/players/Captain';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigate, navigateInTab } from '@/platform/navigation';
import { setPositionForLineup } from '@/store/lineupBuilder/actions';
import { removeCaptainFromLineup } from '@/store/lineupBuilder/footballLineupBuilderLineupsSlice';
import { setLineupBuilderSelectedLineup, setSharingLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { setResetSummaryCarousel } from '@/store/lineupBuilder/lineupSummarySlice';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { isFootballLineup } from '@/utils/lineupCards';
import { upperFirst } from '@/utils/upperFirst';

const CaptainBadge = () => <Captain fillColorRef="onSurface" colorRef="surfaceContainerHigh" />;

/** What can be done with the lineup of the summary below. */
export const LineupSummaryMenu = ({ route: { params } }: ScreenProps<'LineupSummaryModal'>) => {
  const { lineup } = params;
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const withCaptain = useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.withCaptain;
  const name = isFootballLineup(lineup) ? lineup.competitionShortName : lineup.competition.display_name;
  const close = () => goBack('LineupSummaryModal');
  const edit = () => {
    dispatch(setLineupBuilderSelectedLineup({ lineup }));
    dispatch(setPositionForLineup(lineup));
    navigateInTab('LineupBuilderNavigator', 'LineupSelection', {});
  };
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
      <BottomSheetHeader
        title={`${upperFirst(translate('lineupBuilder.lineup'))} · ${name}`}
        closeBottomSheet={close}
      />
      <BottomSheetListItem
        item={{ name: upperFirst(translate('lineupBuilder.menu.edit')), icon: 'Edit' }}
        onPressItem={edit}
      />
      {withCaptain && (
        <BottomSheetListItem
          item={{
            name: upperFirst(translate('lineupBuilder.summary.changeCaptain')),
            CustomLeftColumnComponent: CaptainBadge,
          }}
          onPressItem={changeCaptain}
        />
      )}
      <BottomSheetListItem
        item={{ name: upperFirst(translate('lineupBuilder.menu.share')), icon: 'IosShare' }}
        onPressItem={share}
      />
      <BottomSheetListItem
        isLast
        item={{ name: upperFirst(translate('lineupBuilder.menu.delete')), icon: 'Delete' }}
        onPressItem={remove}
      />
    </SwipeableBottomModal>
  );
};
