import { Locales } from '@/constants/locales';

/** Texts that the tables lack: what screen readers say of buttons without a text, and what stands in for a failure. */
export const appTexts = {
  [Locales.enGb]: {
    app: {
      back: 'back',
      clear: 'clear',
      close: 'close',
      collapse: 'fold away',
      error: 'error',
      expand: 'unfold',
      hideCharacters: 'hide characters',
      information: 'information',
      moreOptions: 'more options',
      nextGameweek: 'next gameweek',
      pageFailed: 'This page could not be loaded. Pull it down to try again.',
      previousGameweek: 'previous gameweek',
      reset: 'reset',
      screenFailed: 'Something went wrong here. The rest of the app keeps working.',
      showCharacters: 'show characters',
      toggles: { favorite: 'favourite', notifications: 'notifications', pushPin: 'pinned' },
      tryAgain: 'try again',
    },
  },
  [Locales.enUs]: { app: { toggles: { favorite: 'favorite' } } },
  [Locales.fr]: {
    app: {
      back: 'retour',
      clear: 'effacer',
      close: 'fermer',
      collapse: 'replier',
      error: 'erreur',
      expand: 'déplier',
      hideCharacters: 'masquer les caractères',
      information: 'informations',
      moreOptions: 'plus d’options',
      nextGameweek: 'gameweek suivante',
      pageFailed: 'Cette page n’a pas pu être chargée. Tirez-la vers le bas pour réessayer.',
      previousGameweek: 'gameweek précédente',
      reset: 'réinitialiser',
      screenFailed: 'Un problème est survenu ici. Le reste de l’application continue de fonctionner.',
      showCharacters: 'afficher les caractères',
      toggles: { favorite: 'favori', notifications: 'notifications', pushPin: 'épinglé' },
      tryAgain: 'réessayer',
    },
  },
} as const;
