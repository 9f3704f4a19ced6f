import type { Translation } from './englishGBTranslations';

/** Only includes texts that differ from British English. */
export const englishUSTranslations: Translation = {
  app: { toggles: { favorite: 'favorite' } },
  lineupBuilder: {
    export: {
      clickToExport: 'Please click below to finalize the export on Vexalo.',
      finaliseExport: 'finalize export on Vexalo',
    },
  },
  settings: {
    theme: {
      desc: 'Choose the color scheme you want to use. Automatic will select Light or Dark based on your system preferences.',
    },
  },
  teamPage: {
    tabs: {
      roster: 'roster',
    },
  },
};
