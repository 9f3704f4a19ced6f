import { useGoBack } from '@/hooks/useGoBack';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { useTapShieldOnMount } from '@/kit/TapShield';
import type { ScreenProps } from '@/navigation/routeParameters';
import { useAppDispatch } from '@/store/store';
import { removePlayerFromWatchlist } from '@/store/watchlists/operations';
import { upperFirst } from '@/utils/upperFirst';

/** Actions for a player in one of the user's own watchlists. */
export const PlayerOptionsModal = ({ route }: ScreenProps<'PlayerOptionsModal'>) => {
  const { playerId, playerName, sport, watchlistId } = route.params;
  const dispatch = useAppDispatch();
  const t = useT();
  const push = useNavigationPush();
  const goBack = useGoBack();
  useTapShieldOnMount();
  const closeModal = () => goBack();
  const options = [
    ['addPlayer', 'FavoriteOutline', () => push('PlayerLinksToWatchlistsModal', { playerId, playerName, sport })],
    ['priceAlerts', 'NotificationsOutline', () => push('PriceAlertsForPlayer', { playerId, playerName })],
    ['removePlayer', 'Delete', () => void dispatch(removePlayerFromWatchlist(playerId, watchlistId))],
  ] as const;
  return (
    <SwipeableBottomModal goBack={closeModal}>
      <BottomSheetHeader displayDragIndicator title={upperFirst(playerName)} closeBottomSheet={closeModal} />
      {options.map(([optionKey, icon, action], index) => (
        <BottomSheetListItem
          key={optionKey}
          isLast={index === options.length - 1}
          item={{ name: t(`watchlists.playerOptions.${optionKey}`), value: optionKey, icon }}
          onPressItem={() => {
            closeModal();
            action();
          }}
        />
      ))}
    </SwipeableBottomModal>
  );
};
