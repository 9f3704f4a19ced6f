import type { TextKey } from '@/i18n/translate';

/** Translation keys of the default accessibility labels for buttons that only have an icon. */
export const iconLabelKeys = {
  Add: 'buttons.create',
  ChevronLeft: 'app.back',
  Close: 'buttons.close',
  Delete: 'buttons.delete',
  Edit: 'buttons.edit',
  FilterAlt: 'filters.filters',
  Help: 'buttons.help',
  Info: 'app.information',
  IosShare: 'gwCenter.lineups.share',
  MoreHoriz: 'app.moreOptions',
  Reset: 'filters.reset',
  Search: 'buttons.search',
  Tune: 'filters.preferences',
} satisfies Record<string, TextKey>;
