import type { Routes } from '@/navigation/route';

export const playerPage: Routes = {};
