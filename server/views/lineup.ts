import type { LineupOfPlayerRecord } from '@/records/games';
import type { Card } from '../world/cards';
import type { Division } from '../world/divisions';
import { multiplierOf, type Lineup } from '../world/lineups';
import type { Player } from '../world/types';
import { picture } from './picture';

export const divisionLogo = ({ logo }: Division) => picture('divisions', logo);

/** One of a manager's lineups, as a player's statistics name those that hold him. */
export const lineupOfPlayer = (lineup: Lineup, card: Card): LineupOfPlayerRecord => ({
  lineup: { LineupId: lineup.id },
  competition: { DisplayName: lineup.division.name, LogoUrl: divisionLogo(lineup.division) },
  lineup_player: { Power: String(multiplierOf(lineup, card)), IsCaptain: card === lineup.captain },
  position: card.player.position,
});

/** Those of some lineups that hold a player. */
export const lineupsWith = (player: Player, lineups: readonly Lineup[]) =>
  lineups.flatMap((lineup) =>
    lineup.cards.filter((card) => card.player === player).map((card) => lineupOfPlayer(lineup, card)),
  );
