import type { Routes } from '@/navigation/route';

export const cards = {
  Card: { as: 'sheet', screen: () => require('./Card').Card },
  CardsOwnedModal: { as: 'sheet', screen: () => require('./owned/CardsOwnedModal').CardsOwnedModal },
  PlayerCollectionCardsModal: {
    as: 'sheet',
    screen: () => require('./collection/PlayerCollectionCardsModal').PlayerCollectionCardsModal,
  },
} satisfies Routes;
