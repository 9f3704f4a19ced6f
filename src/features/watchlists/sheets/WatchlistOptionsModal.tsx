import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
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

/**
 * Warns that reactivating or deleting a disabled watchlist can't be undone, and shows how many more watchlists the user
 * can create or reactivate.
 */
const DisabledWatchlistNotice = () => {
  const translate = useTranslate();
  const canReactivate = useAppSelector(selectCanCreateNewPlayersWatchlist);
  const watchlistCount = useAppSelector(selectPlayersWatchlistsCount);
  const remainingCount = useAppSelector(selectPlayersWatchlistsRemaining);
  return (
    <View style={styles.note}>
      {canReactivate && watchlistCount !== undefined && (
        <Label size="large" style={styles.text}>
          {translate('watchlists.watchlistOptions.canReactivate', { count: watchlistCount, remaining: remainingCount })}
        </Label>
      )}
      <Body colorRef="onSurfaceVariant" style={styles.text}>
        {translate('watchlists.watchlistOptions.reactivateOrDeleteWatchlist')}
      </Body>
    </View>
  );
};

/** Actions for one of the user's own watchlists. */
export const WatchlistOptionsModal = ({ route }: ScreenProps<'WatchlistOptionsModal'>) => {
  const { watchlistId } = route.params;
  const dispatch = useAppDispatch();
  const t = useT();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const watchlist = useAppSelector((state) => selectWatchlistById(state, watchlistId));
  const canReactivate = useAppSelector(selectCanCreateNewPlayersWatchlist);
  const [hasFailed, setHasFailed] = useState(false);
  const fetchLimit = useCallback(
    () => dispatch(getCanCreateNewWatchlist()).then((hasSucceeded) => setHasFailed(!hasSucceeded)),
    [dispatch],
  );
  useEffect(() => void fetchLimit(), [fetchLimit]);

  const closeModal = () => goBack();
  if (!watchlist) return <SwipeableBottomModal goBack={closeModal}>{null}</SwipeableBottomModal>;
  const { enabled, name } = watchlist;
  const renderOption = (
    optionKey: 'reactivate' | 'edit' | 'delete',
    icon: 'Add' | 'Edit' | 'Delete',
    openModal: () => void,
  ) => (
    <BottomSheetListItem
      isLast={optionKey === 'delete'}
      item={{ name: t(`watchlists.watchlistOptions.${optionKey}`), value: optionKey, icon }}
      onPressItem={() => {
        closeModal();
        openModal();
      }}
    />
  );
  return (
    <SwipeableBottomModal goBack={closeModal}>
      <BottomSheetHeader displayDragIndicator title={upperFirst(name)} closeBottomSheet={closeModal} />
      {!enabled && <DisabledWatchlistNotice />}
      {!enabled &&
        canReactivate &&
        renderOption('reactivate', 'Add', () => push('ReactivateWatchlistModal', { watchlistId }))}
      {!enabled && canReactivate === undefined && hasFailed && (
        <RequestErrorMessage onRetry={() => void fetchLimit()} />
      )}
      {enabled && renderOption('edit', 'Edit', () => push('EditWatchlistModal', { watchlistId }))}
      {renderOption('delete', 'Delete', () => push('DeleteWatchlistModal', { watchlistId, watchlistName: name }))}
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  note: { gap: SPACING.l, marginVertical: SPACING.l, paddingHorizontal: MAIN_CONTAINER_PADDING },
  text: { textAlign: 'center' },
});
