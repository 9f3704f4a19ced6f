import type { Routes } from '@/navigation/route';

export const settings: Routes = {};
