import type { Routes } from '@/navigation/route';

export const teams: Routes = {};
