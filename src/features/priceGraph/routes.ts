import type { Routes } from '@/navigation/route';

export const priceGraph: Routes = {};
