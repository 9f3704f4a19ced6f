import type { CardRecord, PowerBreakdownRecord } from '@/records/cards';
import { bonusesOf, powerOf, type Card } from '../world/cards';
import { isCast } from '../world/cast';
import { picture } from './picture';

const EXPERIENCE_OF_TEN_LEVELS = 50_000;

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
    Exp: Math.round(card.experience * EXPERIENCE_OF_TEN_LEVELS),
    Level: Math.round(bonuses.xp * 100),
    PictureUrl: picture('cards', card.id),
    AvatarUrl: picture('players', card.player.id),
  };
};

/** A card's power and what it is made of. */
export const powerBreakdown = (card: Card, now: number): Required<PowerBreakdownRecord> => {
  const { season, scarcity, xp, collection } = bonusesOf(card, now);
  return { Power: powerOf(card, now), Season: season, Scarcity: scarcity, Xp: xp, Collection: collection };
};
