import type { LineupOfPlayerRecord } from '@/records/games';
import type { Card } from '../world/cards';
import { multiplierOf, type Lineup } from '../world/lineups';
import { picture } from './picture';

export const divisionLogo = ({ division }: Pick<Lineup, 'division'>) => picture('divisions', division.logo);

/** One of a manager's lineups, as a player's statistics name those that hold him. */
export const lineupOfPlayer = (lineup: Lineup, card: Card): LineupOfPlayerRecord => ({
  lineup: { LineupId: lineup.id },
  competition: { DisplayName: lineup.division.name, LogoUrl: divisionLogo(lineup) },
  lineup_player: { Power: String(multiplierOf(lineup, card)), IsCaptain: card === lineup.captain },
  position: card.player.position,
});
