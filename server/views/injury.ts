import type { GalleryInjuryRecord } from '@/records/gallery';
import { availabilityOf } from '../world/availability';
import type { Card } from '../world/cards';
import type { Player } from '../world/types';
import { cardRecord } from './card';
import { isoTime } from './date';
import { playerRecord } from './player';

export const injury = (player: Player, cards: Card[], gameweek: number, now: number): GalleryInjuryRecord => {
  const { status, reliability, motive, source, since, until } = availabilityOf(player, gameweek);
  return {
    player: playerRecord(player, now),
    status: {
      status,
      reliabilityScore: reliability,
      description: motive,
      until: until ? isoTime(until) : '',
      origins: source,
      updatedAt: isoTime(Math.min(since, now)),
    },
    cards: cards.map((card) => cardRecord(card, now)),
  };
};
