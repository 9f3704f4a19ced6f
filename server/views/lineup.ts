import type { PlayerLineupRecord } from '@/records/games';
import type { Card } from '../world/cards';
import type { Division } from '../world/divisions';
import { getScoreMultiplier, type Lineup } from '../world/lineups';
import type { Player } from '../world/types';
import { getPictureUrl } from './pictureUrl';

export const getDivisionLogo = ({ logo }: Division) => getPictureUrl('divisions', logo);

/** Returns the lineup details that are shown with one of its players. */
export const toPlayerLineup = (lineup: Lineup, card: Card): PlayerLineupRecord => ({
  lineup: { LineupId: lineup.id },
  competition: { DisplayName: lineup.division.name, LogoUrl: getDivisionLogo(lineup.division) },
  lineup_player: { Power: String(getScoreMultiplier(lineup, card)), IsCaptain: card === lineup.captain },
  position: card.player.position,
});

export const getLineupsWithPlayer = (player: Player, lineups: readonly Lineup[]) =>
  lineups.flatMap((lineup) =>
    lineup.cards.filter((card) => card.player === player).map((card) => toPlayerLineup(lineup, card)),
  );
