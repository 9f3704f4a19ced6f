import type { GameNotification } from '@/constants/notifications';
import type { ListItem } from './listItems';
import { type TextKey, t } from './translate';

type NotificationTexts = [value: GameNotification, label: TextKey, note?: TextKey];

const NOTIFICATION_GROUPS: [title: TextKey, ...NotificationTexts[]][] = [
  [
    'notifications.game.gameEvents',
    ['startingLineups', 'notifications.game.lineups'],
    ['gameStatusChanges', 'notifications.game.times'],
  ],
  [
    'notifications.game.playerEvents',
    [
      'lineupPlayersPositiveActions',
      'notifications.game.lineupsPositiveActions',
      'notifications.game.positiveActionsSubLabel',
    ],
    [
      'lineupPlayersNegativeActions',
      'notifications.game.lineupsNegativeActions',
      'notifications.game.negativeActionsSubLabel',
    ],
    [
      'otherPlayersPositiveActions',
      'notifications.game.otherPositiveActions',
      'notifications.game.positiveActionsSubLabel',
    ],
    [
      'otherPlayersNegativeActions',
      'notifications.game.otherNegativeActions',
      'notifications.game.negativeActionsSubLabel',
    ],
  ],
  [
    'notifications.game.substitutionsEvents',
    ['lineupPlayersSubstitutions', 'notifications.game.lineupSubstitutions'],
    ['otherPlayersSubstitutions', 'notifications.game.otherSubstitutions'],
  ],
];

/** Returns the notification options for football games, grouped under section titles. */
export const getGameNotificationOptions = ({ disabled }: { disabled: boolean }): ListItem<GameNotification>[] => {
  const getText = (key: TextKey) => t(key);
  return NOTIFICATION_GROUPS.flatMap(([titleKey, ...notifications]) => [
    { type: 'sectionTitle', label: getText(titleKey) },
    ...notifications.map(([value, labelKey, noteKey]) => ({
      name: getText(labelKey),
      value,
      secondaryLabel: noteKey && getText(noteKey),
      disabled,
    })),
  ]);
};
