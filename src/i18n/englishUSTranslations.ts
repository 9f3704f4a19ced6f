import type { Translation } from './englishGBTranslations';

/** The few texts that American English spells or words in its own way. */
export const englishUSTranslations: Translation = {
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
