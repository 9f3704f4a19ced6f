import type { Routes } from '@/navigation/route';

export const games: Routes = {};
