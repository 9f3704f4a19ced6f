import { Fragment } from 'react';
import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import type { GameNotification } from '@/constants/notifications';
import { useWrite } from '@/hooks/useWrite';
import { getGameNotificationsOptions } from '@/i18n/gameNotificationOptions';
import { Answer } from '@/kit/lists/Answer';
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
  selectDefaultGameNotificationsNumberEnabled,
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
  const items = getGameNotificationsOptions({ disabled: !useAppSelector(selectAreNotificationsAllowed) });
  const renderItem = renderBottomSheetListItem<GameNotification>({
    items,
    multiChoice: true,
    selectedItemSelector: selectDefaultGameNotificationsEnabled,
    onPressItem: (notificationKeyUpdated, isSelected) => {
      const change = { notificationKeyUpdated, subscriptionEnabled: !isSelected };
      void dispatch(updateDefaultGameNotificationsSubscriptions(change));
    },
  });
  return (
    <SheetScrollView>
      <AllNotificationsStatus withMargin />
      <Answer to={request} waiting={waiting}>
        {items.map((item, index) => (
          <Fragment key={index}>{renderItem({ item, index })}</Fragment>
        ))}
      </Answer>
    </SheetScrollView>
  );
};

const waiting = <SkeletonColumn count={4} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} />;

/** What football games notify of, unless the manager chooses otherwise for one of them. */
export const DefaultGameNotificationsModal = () => {
  const write = useWrite();
  return (
    <DynamicBottomSheetList
      MainComponent={DefaultGameNotificationsMainComponent}
      lists={[]}
      mainTitle={write('notifications.default.title')}
      resultsSelector={selectDefaultGameNotificationsNumberEnabled}
      resultsSelectorTitle="notifications"
    />
  );
};
