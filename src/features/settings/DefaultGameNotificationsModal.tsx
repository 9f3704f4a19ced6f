import { Fragment } from 'react';
import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import type { GameNotification } from '@/constants/notifications';
import { useWrite } from '@/hooks/useWrite';
import { getGameNotificationsOptions } from '@/i18n/gameNotificationOptions';
import { DynamicBottomSheetList } from '@/kit/sheets/DynamicBottomSheetList';
import { renderBottomSheetListItem } from '@/kit/sheets/renderBottomSheetListItem';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { updateDefaultGameNotificationsSubscriptions } from '@/store/notifications/defaultOperations';
import {
  selectAreNotificationsAllowed,
  selectDefaultGameNotificationsEnabled,
  selectDefaultGameNotificationsNumberEnabled,
} from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

const DefaultGameNotificationsMainComponent = () => {
  const dispatch = useAppDispatch();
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
      {items.map((item, index) => (
        <Fragment key={index}>{renderItem({ item, index })}</Fragment>
      ))}
    </SheetScrollView>
  );
};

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
