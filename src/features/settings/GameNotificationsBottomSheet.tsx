import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import { useWrite } from '@/hooks/useWrite';
import { getGameNotificationsOptions } from '@/i18n/gameNotificationOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { toggleAllGameNotifications, updateGameNotificationsAction } from '@/store/notifications/gameOperations';
import {
  selectAllGameNotificationsEnabled,
  selectAreNotificationsAllowed,
  selectGameNotificationsEnabled,
} from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

const Notice = () => <AllNotificationsStatus withMargin />;

/** What one football game notifies of. Whoever opens it asks for that: see `getGameNotifications`. */
export const GameNotificationsBottomSheet = ({ route }: ScreenProps<'GameNotifications'>) => {
  const { gameId = '', matchName } = route.params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const disabled = !useAppSelector(selectAreNotificationsAllowed);
  return (
    <BottomSheetListSelectorInModal
      multiChoice
      title={write('notifications.notifications')}
      subtitle={matchName}
      items={[
        { type: 'extraComponent', ExtraComponent: Notice },
        {
          type: 'selectAll',
          label: write('notifications.allNotifications'),
          selectIsActivated: (state) => selectAllGameNotificationsEnabled(state, gameId),
          onPress: () => void dispatch(toggleAllGameNotifications(gameId)),
          disabled,
        },
        ...getGameNotificationsOptions({ disabled }),
      ]}
      id={gameId}
      selectedItemSelector={selectGameNotificationsEnabled}
      onPressItem={(name, isSelected) => void dispatch(updateGameNotificationsAction(gameId, name, !isSelected))}
    />
  );
};
