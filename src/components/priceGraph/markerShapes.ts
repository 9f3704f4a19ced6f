import { RestrictedTransactionTypes } from '@/constants/market';

/** The marker's own color, a fainter one, or the color of the outline that separates it from what is behind it. */
export type MarkerColor = 'main' | 'faint' | 'halo';

interface MarkerShape {
  /** An SVG path relative to the marker's center, so that many markers can be combined into one path. */
  path: string;
  fill?: MarkerColor;
  stroke?: MarkerColor;
  width?: number;
}

const getCirclePath = (radius: number) =>
  `m${-radius} 0a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;
const getLozengePath = (halfWidth: number) =>
  `m0 ${-halfWidth}l${halfWidth} ${halfWidth}l${-halfWidth} ${halfWidth}l${-halfWidth} ${-halfWidth}z`;
const getSquarePath = (halfWidth: number) =>
  `m${-halfWidth} ${-halfWidth}h${2 * halfWidth}v${2 * halfWidth}h${-2 * halfWidth}z`;

/** The shapes that make up each marker, from back to front. */
export const MARKER_SHAPES = {
  triangle: [{ path: 'm-3.4 2.6l3.4 -5.6l3.4 5.6z', fill: 'main', stroke: 'halo', width: 1.2 }],
  point: [{ path: getCirclePath(3.5), fill: 'main', stroke: 'halo', width: 1 }],
  square: [
    { path: getSquarePath(2.2), stroke: 'main', width: 1.5 },
    { path: getSquarePath(3.3), stroke: 'halo', width: 0.7 },
  ],
  lozenge: [
    { path: getLozengePath(2.6), stroke: 'main', width: 1.5 },
    { path: getLozengePath(4), stroke: 'halo', width: 0.7 },
  ],
  expired: [
    { path: getCirclePath(4.7), fill: 'halo', stroke: 'faint', width: 0.9 },
    { path: getCirclePath(5.6), stroke: 'halo', width: 0.9 },
    { path: 'm-1.9 -1.9l3.8 3.8m0 -3.8l-3.8 3.8', stroke: 'main', width: 1.3 },
  ],
} satisfies Record<string, MarkerShape[]>;
export type MarkerName = keyof typeof MARKER_SHAPES;

export const MARKER_NAMES_BY_TRANSACTION_TYPE: Record<RestrictedTransactionTypes, MarkerName> = {
  [RestrictedTransactionTypes.Auction]: 'triangle',
  [RestrictedTransactionTypes.InstantBuy]: 'point',
  [RestrictedTransactionTypes.PublicOffer]: 'square',
  [RestrictedTransactionTypes.DirectOffer]: 'lozenge',
};
