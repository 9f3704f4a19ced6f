import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch } from '@/store/store';
import { removePlayerFromCurrentWatchlist } from '@/store/watchlists/operations';
import { upperFirst } from '@/utils/upperFirst';

/** What can be done with a player of the manager's own watchlist whose page is open. */
export const PlayerOptionsModal = ({ route }: ScreenProps<'PlayerOptionsModal'>) => {
  const { playerId, playerName } = route.params;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const push = useNavigationPush();
  const goBack = useGoBack();
  const close = () => goBack();
  const options = [
    ['addPlayer', 'FavoriteOutline', () => push('PlayerLinksToWatchlistsModal', { playerId, playerName })],
    ['priceAlerts', 'NotificationsOutline', () => push('PriceAlertsForPlayer', { playerId, playerName })],
    ['removePlayer', 'Delete', () => void dispatch(removePlayerFromCurrentWatchlist(playerId))],
  ] as const;
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader displayDragIndicator title={upperFirst(playerName)} closeBottomSheet={close} />
      {options.map(([text, icon, run], index) => (
        <BottomSheetListItem
          key={text}
          isLast={index === options.length - 1}
          item={{ name: write(`watchlists.playerOptions.${text}`), value: text, icon }}
          onPressItem={() => {
            close();
            run();
          }}
        />
      ))}
    </SwipeableBottomModal>
  );
};
