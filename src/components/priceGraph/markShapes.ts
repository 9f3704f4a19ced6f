import { RestrictedTransactionTypes } from '@/constants/market';

/** What a part of a mark is painted with. */
export type Paint = 'main' | 'faint' | 'halo';

interface Part {
  /** Begins in the middle of the mark, so that many marks make one path. */
  path: string;
  fill?: Paint;
  stroke?: Paint;
  width?: number;
}

const circle = (radius: number) =>
  `m${-radius} 0a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;
const diamond = (half: number) => `m0 ${-half}l${half} ${half}l${-half} ${half}l${-half} ${-half}z`;
const square = (half: number) => `m${-half} ${-half}h${2 * half}v${2 * half}h${-2 * half}z`;

/** In points, as they lie in the graph. */
export const MARKS = {
  triangle: [{ path: 'm-3.4 2.6l3.4 -5.6l3.4 5.6z', fill: 'main', stroke: 'halo', width: 1.2 }],
  point: [{ path: circle(3.5), fill: 'main', stroke: 'halo', width: 1 }],
  square: [
    { path: square(2.2), stroke: 'main', width: 1.5 },
    { path: square(3.3), stroke: 'halo', width: 0.7 },
  ],
  lozenge: [
    { path: diamond(2.6), stroke: 'main', width: 1.5 },
    { path: diamond(4), stroke: 'halo', width: 0.7 },
  ],
  expired: [
    { path: circle(4.7), fill: 'halo', stroke: 'faint', width: 0.9 },
    { path: circle(5.6), stroke: 'halo', width: 0.9 },
    { path: 'm-1.9 -1.9l3.8 3.8m0 -3.8l-3.8 3.8', stroke: 'main', width: 1.3 },
  ],
} satisfies Record<string, Part[]>;
export type MarkName = keyof typeof MARKS;

export const MARK_OF_TYPE: Record<RestrictedTransactionTypes, MarkName> = {
  [RestrictedTransactionTypes.Auction]: 'triangle',
  [RestrictedTransactionTypes.InstantBuy]: 'point',
  [RestrictedTransactionTypes.PublicOffer]: 'square',
  [RestrictedTransactionTypes.DirectOffer]: 'lozenge',
};
