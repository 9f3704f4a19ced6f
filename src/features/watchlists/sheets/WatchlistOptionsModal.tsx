import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getCanCreateNewWatchlist } from '@/store/watchlists/listOperations';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import {
  selectCanCreateNewPlayersWatchlist,
  selectPlayersWatchlistsCount,
  selectPlayersWatchlistsRemaining,
} from '@/store/watchlists/tabSelectors';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

/** How many more lists there may be: reactivating one takes a place. */
const DisabledNote = () => {
  const translate = useTranslate();
  const canReactivate = useAppSelector(selectCanCreateNewPlayersWatchlist);
  const count = useAppSelector(selectPlayersWatchlistsCount);
  const remaining = useAppSelector(selectPlayersWatchlistsRemaining);
  return (
    <View style={styles.note}>
      {canReactivate && count !== undefined && (
        <Label size="large" style={styles.text}>
          {translate('watchlists.watchlistOptions.canReactivate', { count, remaining })}
        </Label>
      )}
      <Body colorRef="onSurfaceVariant" style={styles.text}>
        {translate('watchlists.watchlistOptions.reactivateOrDeleteWatchlist')}
      </Body>
    </View>
  );
};

/** What can be done with one of the manager's own watchlists. */
export const WatchlistOptionsModal = ({ route }: ScreenProps<'WatchlistOptionsModal'>) => {
  const { watchlistId } = route.params;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  const canReactivate = useAppSelector(selectCanCreateNewPlayersWatchlist);
  const [hasFailed, setHasFailed] = useState(false);
  const ask = useCallback(
    () => dispatch(getCanCreateNewWatchlist()).then((isTold) => setHasFailed(!isTold)),
    [dispatch],
  );
  useEffect(() => void ask(), [ask]);

  const close = () => goBack();
  if (!watchlist) return <SwipeableBottomModal goBack={close}>{null}</SwipeableBottomModal>;
  const { enabled, name } = watchlist;
  const option = (text: 'reactivate' | 'edit' | 'delete', icon: 'Add' | 'Edit' | 'Delete', open: () => void) => (
    <BottomSheetListItem
      isLast={text === 'delete'}
      item={{ name: write(`watchlists.watchlistOptions.${text}`), value: text, icon }}
      onPressItem={() => {
        close();
        open();
      }}
    />
  );
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={upperFirst(name)} closeBottomSheet={close} />
      {!enabled && <DisabledNote />}
      {!enabled &&
        canReactivate &&
        option('reactivate', 'Add', () => push('ReactivateWatchlistModal', { watchlistId }))}
      {!enabled && canReactivate === undefined && hasFailed && <RequestFailure onRetry={() => void ask()} />}
      {enabled && option('edit', 'Edit', () => push('EditWatchlistModal', { watchlistId }))}
      {option('delete', 'Delete', () => push('DeleteWatchlistModal', { watchlistId, watchlistName: name }))}
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  note: { gap: SPACING.l, marginVertical: SPACING.l, paddingHorizontal: MAIN_CONTAINER_PADDING },
  text: { textAlign: 'center' },
});
