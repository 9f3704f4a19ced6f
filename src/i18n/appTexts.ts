import { Locales } from '@/constants/locales';

/** Texts that the tables lack: what screen readers say of buttons without a text, and what stands in for a failure. */
export const appTexts = {
  [Locales.enGb]: {
    app: {
      back: 'back',
      close: 'close',
      reset: 'reset',
      screenFailed: 'Something went wrong here. The rest of the app keeps working.',
      tryAgain: 'try again',
    },
  },
  [Locales.enUs]: { app: {} },
  [Locales.fr]: {
    app: {
      back: 'retour',
      close: 'fermer',
      reset: 'réinitialiser',
      screenFailed: 'Un problème est survenu ici. Le reste de l’application continue de fonctionner.',
      tryAgain: 'réessayer',
    },
  },
} as const;
