import type { GalleryInjuryRecord } from '@/records/gallery';
import { availabilityOf } from '../world/availability';
import type { Card } from '../world/cards';
import type { Player } from '../world/types';
import { toCardRecord } from './card';
import { toIsoTime } from './date';
import { toPlayerRecord } from './player';

export const toInjury = (player: Player, cards: Card[], gameweek: number, now: number): GalleryInjuryRecord => {
  const { status, reliability, motive, source, since, until } = availabilityOf(player, gameweek);
  return {
    player: toPlayerRecord(player, now),
    status: {
      status,
      reliabilityScore: reliability,
      description: motive,
      until: until ? toIsoTime(until) : '',
      origins: source,
      updatedAt: toIsoTime(Math.min(since, now)),
    },
    cards: cards.map((card) => toCardRecord(card, now)),
  };
};
