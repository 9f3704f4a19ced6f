import type { Routes } from '@/navigation/route';

export const results: Routes = {};
