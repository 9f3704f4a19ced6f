import { Fragment } from 'react';
import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import type { GameNotification } from '@/constants/notifications';
import { useT } from '@/hooks/useT';
import { getGameNotificationOptions } from '@/i18n/gameNotificationOptions';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { DynamicBottomSheetList } from '@/kit/sheets/DynamicBottomSheetList';
import { renderBottomSheetListItem } from '@/kit/sheets/renderBottomSheetListItem';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import {
  getDefaultGameNotificationsSubscriptions,
  updateDefaultGameNotificationsSubscriptions,
} from '@/store/notifications/defaultOperations';
import {
  selectAreNotificationsAllowed,
  selectDefaultGameNotifications,
  selectDefaultGameNotificationsEnabled,
  selectDefaultGameNotificationsLoading,
  selectEnabledDefaultNotificationCount,
} from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT } from '@/theme/sizes';

const DefaultGameNotificationsMainComponent = () => {
  const dispatch = useAppDispatch();
  const currentData = useAppSelector(selectDefaultGameNotifications);
  const request = {
    currentData,
    isFetching: useAppSelector(selectDefaultGameNotificationsLoading),
    isError: !currentData,
    refetch: () => dispatch(getDefaultGameNotificationsSubscriptions()),
  };
  const items = getGameNotificationOptions({ disabled: !useAppSelector(selectAreNotificationsAllowed) });
  const renderItem = renderBottomSheetListItem<GameNotification>({
    items,
    multiChoice: true,
    selectedItemSelector: selectDefaultGameNotificationsEnabled,
    onPressItem: (notificationKeyUpdated, isSelected) => {
      const subscriptionChange = { notificationKeyUpdated, subscriptionEnabled: !isSelected };
      void dispatch(updateDefaultGameNotificationsSubscriptions(subscriptionChange));
    },
  });
  return (
    <SheetScrollView>
      <AllNotificationsStatus withMargin />
      <RequestResult request={request} loading={notificationsSkeleton}>
        {items.map((item, index) => (
          <Fragment key={index}>{renderItem({ item, index })}</Fragment>
        ))}
      </RequestResult>
    </SheetScrollView>
  );
};

const notificationsSkeleton = <SkeletonColumn count={4} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;

/** Lets the user choose the default notifications for football games. They can be changed for each game. */
export const DefaultGameNotificationsModal = () => {
  const t = useT();
  return (
    <DynamicBottomSheetList
      MainComponent={DefaultGameNotificationsMainComponent}
      lists={[]}
      mainTitle={t('notifications.default.title')}
      resultsSelector={selectEnabledDefaultNotificationCount}
      resultsSelectorTitle="notifications"
    />
  );
};
