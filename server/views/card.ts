import type { CardRecord } from '@/records/cards';
import { bonusesOf, powerOf, type Card } from '../world/cards';
import { isCast } from '../world/cast';
import { picture } from './picture';

export const cardRecord = (card: Card, now: number): CardRecord => {
  const bonuses = bonusesOf(card, now);
  return {
    TokenId: card.id,
    Slug: card.slug,
    PlayerId: card.player.id,
    Position: card.player.position,
    TeamId: card.team,
    Season: isCast('cardWithoutSeason', card.id) ? undefined : String(card.season),
    Scarcity: card.scarcity,
    SerialNumber: card.serial,
    CardEdition: card.edition,
    // As text; "0" for a bonus that it has not.
    Power: String(powerOf(card, now)),
    PowerNoScarcityBonus: (powerOf(card, now) - bonuses.scarcity).toFixed(3),
    CardPower: {
      season: String(bonuses.season),
      xp: String(bonuses.xp),
      scarcity: String(bonuses.scarcity),
      collection: String(bonuses.collection),
    },
    PictureUrl: picture('cards', card.id),
    AvatarUrl: picture('players', card.player.id),
  };
};
