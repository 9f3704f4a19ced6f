import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import { useT } from '@/hooks/useT';
import { getGameNotificationOptions } from '@/i18n/gameNotificationOptions';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  getGameNotifications,
  toggleAllGameNotifications,
  updateGameNotificationsAction,
} from '@/store/notifications/gameOperations';
import {
  selectAllGameNotificationsEnabled,
  selectAreNotificationsAllowed,
  selectGameNotificationsById,
  selectGameNotificationsEnabled,
} from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT } from '@/theme/sizes';

const notificationsSkeleton = <SkeletonColumn count={4} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;
const NotificationsStatus = () => <AllNotificationsStatus withMargin />;

/**
 * Lets the user choose the notifications for a football game. Dispatch `getGameNotifications` when opening this bottom
 * sheet, because it doesn't fetch the settings itself.
 */
export const GameNotificationsBottomSheet = ({ route }: ScreenProps<'GameNotifications'>) => {
  const { gameId = '', matchName } = route.params;
  const t = useT();
  const dispatch = useAppDispatch();
  const disabled = !useAppSelector(selectAreNotificationsAllowed);
  const notificationSettings = useAppSelector((state) => selectGameNotificationsById(state, gameId));
  const request = {
    currentData: notificationSettings?.gameNotifications,
    isFetching: !notificationSettings?.hasFailed,
    isError: !!notificationSettings?.hasFailed,
    refetch: () => dispatch(getGameNotifications(gameId)),
  };
  return (
    <BottomSheetListSelectorInModal
      multiChoice
      title={t('notifications.notifications')}
      subtitle={matchName}
      items={[
        { type: 'extraComponent', ExtraComponent: NotificationsStatus },
        ...(request.currentData
          ? [
              {
                type: 'selectAll',
                label: t('notifications.allNotifications'),
                selectIsActivated: (state: RootState) => selectAllGameNotificationsEnabled(state, gameId),
                onPress: () => void dispatch(toggleAllGameNotifications(gameId)),
                disabled,
              } as const,
              ...getGameNotificationOptions({ disabled }),
            ]
          : []),
      ]}
      end={<RequestResult request={request} loading={notificationsSkeleton} />}
      id={gameId}
      selectedItemSelector={selectGameNotificationsEnabled}
      onPressItem={(notificationKey, isSelected) =>
        void dispatch(updateGameNotificationsAction(gameId, notificationKey, !isSelected))
      }
    />
  );
};
