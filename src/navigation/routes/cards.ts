import type { Routes } from '@/navigation/route';

export const cards: Routes = {
  Card: { as: 'sheet', screen: () => require('@/modals/cards/Card').Card },
  CardsOwnedModal: { as: 'sheet', screen: () => require('@/modals/cards/CardsOwnedModal').CardsOwnedModal },
};
