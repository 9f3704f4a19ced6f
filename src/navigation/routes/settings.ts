import type { Routes } from '@/navigation/route';

/** With the sheets of notifications, which games open as well. */
export const settings: Routes = {
  Settings: { screen: () => require('@/screens/settings/SettingsScreen').SettingsScreen },
  EditEmailModal: { as: 'modal', screen: () => require('@/modals/settings/EditEmailModal').EditEmailModal },
  DeleteAccountModal: { as: 'modal', screen: () => require('@/modals/settings/DeleteAccountModal').DeleteAccountModal },
  LanguagePicker: { as: 'sheet', screen: () => require('@/modals/settings/LanguagePicker').LanguagePicker },
  ThemePickerModal: { as: 'sheet', screen: () => require('@/modals/settings/ThemePicker').ThemePicker },
  DefaultGameNotifications: {
    as: 'sheet',
    screen: () => require('@/modals/settings/DefaultGameNotificationsModal').DefaultGameNotificationsModal,
  },
  GameNotifications: {
    as: 'sheet',
    screen: () => require('@/modals/settings/GameNotificationsBottomSheet').GameNotificationsBottomSheet,
  },
};
