import type { Routes } from '@/navigation/route';

/** Routes of the settings, and `GameNotifications`, which is opened from games. */
export const settings = {
  Settings: { screen: () => require('./SettingsScreen').SettingsScreen },
  EditEmailModal: { as: 'modal', screen: () => require('./EditEmailModal').EditEmailModal },
  DeleteAccountModal: { as: 'modal', screen: () => require('./DeleteAccountModal').DeleteAccountModal },
  LanguagePicker: { as: 'sheet', screen: () => require('./LanguagePicker').LanguagePicker },
  ThemePickerModal: { as: 'sheet', screen: () => require('./ThemePicker').ThemePicker },
  DefaultGameNotifications: {
    as: 'sheet',
    screen: () => require('./DefaultGameNotificationsModal').DefaultGameNotificationsModal,
  },
  GameNotifications: {
    as: 'sheet',
    screen: () => require('./GameNotificationsBottomSheet').GameNotificationsBottomSheet,
  },
} satisfies Routes;
