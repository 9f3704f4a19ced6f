import type { Routes } from '@/navigation/route';

export const watchlists: Routes = {};
