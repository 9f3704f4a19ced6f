import type { ComponentType } from 'react';
import type { LandingPageTiles } from '@/constants/games';

/**
 * The tiles of football's landing page. The server names kinds and their order; a kind that stands not here is left
 * out. A tile reads the store by itself.
 */
export const LANDING_PAGE_TILES: { [Kind in LandingPageTiles]?: ComponentType } = {};
