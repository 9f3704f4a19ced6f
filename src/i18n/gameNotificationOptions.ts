import type { GameNotification } from '@/constants/notifications';
import type { ListItem } from './listItems';
import { type TextKey, write } from './translate';

type Row = [value: GameNotification, label: TextKey, note?: TextKey];

const GROUPS: [title: TextKey, ...Row[]][] = [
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

/** What a football game can notify of, in its groups. */
export const getGameNotificationsOptions = ({ disabled }: { disabled: boolean }): ListItem<GameNotification>[] => {
  const textOf = (key: TextKey) => write(key);
  return GROUPS.flatMap(([title, ...rows]) => [
    { type: 'sectionTitle', label: textOf(title) },
    ...rows.map(([value, label, note]) => ({
      name: textOf(label),
      value,
      secondaryLabel: note && textOf(note),
      disabled,
    })),
  ]);
};
