import { useLayoutEffect, useState } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { useTapShield } from '@/kit/TapShield';
import type { ScreenProps } from '@/navigation/routeParameters';
import { isRouteVisible, navigationRef } from '@/platform/navigation';
import { hideLongTermLeague, unhideLongTermLeague } from '@/store/results/lineupsOperations';
import { selectLongTermLeagueById } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { useOpenLongTermLeaderboards } from './useOpenLongTermLeaderboards';

/** Menu for a manager's entry in a month-long league. Users can hide only their own entry. */
export const LongTermLeagueMenuModal = ({ route }: ScreenProps<'LongTermLeagueMenuModal'>) => {
  const { id = '' } = route.params;
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const openLeaderboard = useOpenLongTermLeaderboards();
  const leagueRanking = useAppSelector((state) => selectLongTermLeagueById(state, id));
  const ownSlug = useAppSelector(selectVexaloSlug);
  const [isSaving, setIsSaving] = useState(false);
  // "Hide" and "Unhide" replace each other in the same place, so the second tap of a double tap must be ignored.
  const blockNextTap = useTapShield();
  useLayoutEffect(blockNextTap, [blockNextTap, leagueRanking?.hidden]);
  if (!leagueRanking) return null;
  const { league, currentRanking, hidden = false } = leagueRanking;
  const { user } = currentRanking.leaderboard;
  const close = () => goBack();
  const showLeaderboard = () => {
    close();
    // Also closes the modal that opened the menu, so that it doesn't stay open below the leaderboard.
    if (isRouteVisible('DetailedLongTermLeagueModal')) navigationRef.goBack();
    openLeaderboard(user, league.id);
  };
  const toggleHidden = async () => {
    const changeVisibility = hidden ? unhideLongTermLeague : hideLongTermLeague;
    setIsSaving(true);
    await dispatch(changeVisibility({ leagueId: league.id, lineupId: id }));
    setIsSaving(false);
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator noBorder title={league.name} closeBottomSheet={close} />
      <BottomSheetListItem
        isLast={user !== ownSlug}
        item={{ name: t('gwCenter.lineups.leaderboard'), icon: 'EmojiEvents' }}
        onPressItem={showLeaderboard}
      />
      {user === ownSlug && (
        <BottomSheetListItem
          isLast
          item={{
            name: t(`gwCenter.lineups.${hidden ? 'unhide' : 'hide'}`),
            icon: hidden ? 'Visibility' : 'VisibilityOff',
            disabled: isSaving,
          }}
          onPressItem={() => void toggleHidden()}
        />
      )}
    </SwipeableBottomModal>
  );
};
