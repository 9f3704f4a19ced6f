import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { useTimeToRead } from '@/kit/TapShield';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch } from '@/store/store';
import { removePlayerFromWatchlist } from '@/store/watchlists/operations';
import { upperFirst } from '@/utils/upperFirst';

/** What can be done with a player of one of the manager's own watchlists. */
export const PlayerOptionsModal = ({ route }: ScreenProps<'PlayerOptionsModal'>) => {
  const { playerId, playerName, sport, watchlistId } = route.params;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const push = useNavigationPush();
  const goBack = useGoBack();
  useTimeToRead();
  const close = () => goBack();
  const options = [
    ['addPlayer', 'FavoriteOutline', () => push('PlayerLinksToWatchlistsModal', { playerId, playerName, sport })],
    ['priceAlerts', 'NotificationsOutline', () => push('PriceAlertsForPlayer', { playerId, playerName })],
    ['removePlayer', 'Delete', () => void dispatch(removePlayerFromWatchlist(playerId, watchlistId))],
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
