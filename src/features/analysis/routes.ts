import type { Routes } from '@/navigation/route';

export const analysis: Routes = {};
