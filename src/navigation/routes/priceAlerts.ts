import type { Routes } from '@/navigation/route';

export const priceAlerts: Routes = {};
