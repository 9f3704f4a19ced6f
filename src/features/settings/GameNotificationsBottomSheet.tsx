import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import { useWrite } from '@/hooks/useWrite';
import { getGameNotificationsOptions } from '@/i18n/gameNotificationOptions';
import { Answer } from '@/kit/lists/Answer';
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

const waiting = <SkeletonColumn count={4} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;
const Notice = () => <AllNotificationsStatus withMargin />;

/** What one football game notifies of. Whoever opens it asks for that: see `getGameNotifications`. */
export const GameNotificationsBottomSheet = ({ route }: ScreenProps<'GameNotifications'>) => {
  const { gameId = '', matchName } = route.params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const disabled = !useAppSelector(selectAreNotificationsAllowed);
  const record = useAppSelector((state) => selectGameNotificationsById(state, gameId));
  const request = {
    currentData: record?.gameNotifications,
    isFetching: !record?.hasFailed,
    isError: !!record?.hasFailed,
    refetch: () => dispatch(getGameNotifications(gameId)),
  };
  return (
    <BottomSheetListSelectorInModal
      multiChoice
      title={write('notifications.notifications')}
      subtitle={matchName}
      items={[
        { type: 'extraComponent', ExtraComponent: Notice },
        ...(request.currentData
          ? [
              {
                type: 'selectAll',
                label: write('notifications.allNotifications'),
                selectIsActivated: (state: RootState) => selectAllGameNotificationsEnabled(state, gameId),
                onPress: () => void dispatch(toggleAllGameNotifications(gameId)),
                disabled,
              } as const,
              ...getGameNotificationsOptions({ disabled }),
            ]
          : []),
      ]}
      end={<Answer to={request} waiting={waiting} />}
      id={gameId}
      selectedItemSelector={selectGameNotificationsEnabled}
      onPressItem={(name, isSelected) => void dispatch(updateGameNotificationsAction(gameId, name, !isSelected))}
    />
  );
};
