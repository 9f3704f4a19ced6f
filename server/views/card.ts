import type { CardRecord, PowerBreakdownRecord } from '@/records/cards';
import { getCardBonuses, getCardPower, type Card } from '../world/cards';
import { isEdgeCase } from '../world/edgeCases';
import { getPictureUrl } from './pictureUrl';

const MAX_EXPERIENCE = 50_000;

export const toCardRecord = (card: Card, now: number): CardRecord => {
  const bonuses = getCardBonuses(card, now);
  return {
    TokenId: card.id,
    Slug: card.slug,
    PlayerId: card.player.id,
    Position: card.player.position,
    TeamId: card.team,
    Season: isEdgeCase('cardWithoutSeason', card.id) ? undefined : String(card.season),
    Scarcity: card.scarcity,
    SerialNumber: card.serial,
    CardEdition: card.edition,
    // Power and bonuses are sent as strings, with "0" for bonuses that the card doesn't have.
    Power: String(getCardPower(card, now)),
    PowerNoScarcityBonus: (getCardPower(card, now) - bonuses.scarcity).toFixed(3),
    CardPower: {
      season: String(bonuses.season),
      xp: String(bonuses.xp),
      scarcity: String(bonuses.scarcity),
      collection: String(bonuses.collection),
    },
    Exp: Math.round(card.experience * MAX_EXPERIENCE),
    Level: Math.round(bonuses.xp * 100),
    PictureUrl: getPictureUrl('cards', card.id),
    AvatarUrl: getPictureUrl('players', card.player.id),
  };
};

/** Returns a card's power and the bonuses that are included in it. */
export const powerBreakdown = (card: Card, now: number): Required<PowerBreakdownRecord> => {
  const { season, scarcity, xp, collection } = getCardBonuses(card, now);
  return { Power: getCardPower(card, now), Season: season, Scarcity: scarcity, Xp: xp, Collection: collection };
};
