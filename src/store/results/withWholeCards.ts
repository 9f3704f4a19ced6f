import type { AmericanLineup, BasketballTournamentLineup, FootballLineup } from '@/records/results';
import { entriesWith } from '@/utils/entriesWith';

type AnyLineup = Pick<AmericanLineup, 'cards'> & Partial<Pick<FootballLineup | BasketballTournamentLineup, 'players'>>;

/** A card that is missing or names no player costs a lineup only itself. */
export const withWholeCards = <Lineup extends object>(lineup: Lineup): Lineup => {
  const { cards, players }: AnyLineup = lineup;
  const whole: AnyLineup = {};
  if (cards) whole.cards = entriesWith(cards, 'player');
  if (Array.isArray(players)) whole.players = entriesWith(players, 'card', 'player');
  else if (players) {
    const { rare_players: rare, common_players: common } = players;
    const listed = (list: typeof rare) => entriesWith(list, 'card', 'player');
    whole.players = { rare_players: listed(rare), common_players: listed(common) };
  }
  return { ...lineup, ...whole };
};
