import type { Routes } from '@/navigation/route';

export const cards: Routes = {};
