import { useLayoutEffect, useState } from 'react';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { useTapShield } from '@/kit/TapShield';
import type { ScreenProps } from '@/navigation/routeParameters';
import { isShown, navigationRef } from '@/platform/navigation';
import { hideLongTermLeague, unhideLongTermLeague } from '@/store/results/lineupsOperations';
import { selectLongTermLeagueById } from '@/store/results/lineupsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { useOpenLongTermLeaderboards } from './useOpenLongTermLeaderboards';

/** What can be done with a manager's place in a month-long league. Only his own can be hidden. */
export const LongTermLeagueMenuModal = ({ route }: ScreenProps<'LongTermLeagueMenuModal'>) => {
  const { id = '' } = route.params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const openLeaderboard = useOpenLongTermLeaderboards();
  const record = useAppSelector((state) => selectLongTermLeagueById(state, id));
  const own = useAppSelector(selectVexaloSlug);
  const [isSaving, setIsSaving] = useState(false);
  // "Unhide" comes in place of "Hide", and the other way round.
  const raiseShield = useTapShield();
  useLayoutEffect(raiseShield, [raiseShield, record?.hidden]);
  if (!record) return null;
  const { league, currentRanking, hidden = false } = record;
  const { user } = currentRanking.leaderboard;
  const close = () => goBack();
  const open = () => {
    close();
    // The sheet that has opened the menu would else lie under the ranking.
    if (isShown('DetailedLongTermLeagueModal')) navigationRef.goBack();
    openLeaderboard(user, league.id);
  };
  const toggle = async () => {
    const change = hidden ? unhideLongTermLeague : hideLongTermLeague;
    setIsSaving(true);
    await dispatch(change({ leagueId: league.id, lineupId: id }));
    setIsSaving(false);
  };
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={league.name} closeBottomSheet={close} />
      <BottomSheetListItem
        isLast={user !== own}
        item={{ name: write('gwCenter.lineups.leaderboard'), icon: 'EmojiEvents' }}
        onPressItem={open}
      />
      {user === own && (
        <BottomSheetListItem
          isLast
          item={{
            name: write(`gwCenter.lineups.${hidden ? 'unhide' : 'hide'}`),
            icon: hidden ? 'Visibility' : 'VisibilityOff',
            disabled: isSaving,
          }}
          onPressItem={() => void toggle()}
        />
      )}
    </SwipeableBottomModal>
  );
};
