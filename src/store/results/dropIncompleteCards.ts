import type { AmericanLineup, BasketballTournamentLineup, FootballLineup } from '@/records/results';
import { withFields } from '@/utils/withFields';

type AnyLineup = Pick<AmericanLineup, 'cards'> & Partial<Pick<FootballLineup | BasketballTournamentLineup, 'players'>>;

/** Drops cards without data or without a player, so that one incomplete card doesn't break the lineup. */
export const dropIncompleteCards = <Lineup extends object>(lineup: Lineup): Lineup => {
  const { cards, players }: AnyLineup = lineup;
  const completeFields: AnyLineup = {};
  if (cards) completeFields.cards = withFields(cards, 'player');
  if (Array.isArray(players)) completeFields.players = withFields(players, 'card', 'player');
  else if (players) {
    const { rare_players: rare, common_players: common } = players;
    const getCompleteCards = (cardList: typeof rare) => withFields(cardList, 'card', 'player');
    completeFields.players = { rare_players: getCompleteCards(rare), common_players: getCompleteCards(common) };
  }
  return { ...lineup, ...completeFields };
};
