import { BaseballPositionsShort as Position, LineupBaseballPositions as Slot } from '@/constants/positions';
import { UppercaseScarcities } from '@/constants/scarcities';
import type { AmericanLineupCardRecord, AmericanLineupsAnswer, AmericanLineup } from '@/records/results';
import { rounded } from '../core/numbers';
import type { Card } from '../world/cards';
import { divisionId } from '../world/divisions';
import { gamesOfPlayer } from '../world/games';
import { gameweekId } from '../world/gameweeks';
import { leaderboardOf, rewardSteps, type Entry } from '../world/leaderboards';
import { multiplierOf, type Lineup } from '../world/lineups';
import { rewardsOf } from '../world/rewards';
import { worldOf } from '../world/sports';
import { cardRecord } from './card';
import { isoTime } from './date';
import { gameRow, gameTeams } from './game';
import { divisionLogo } from './lineup';
import { playerRecord } from './player';
import { statsIn } from './playersInGame';
import { amounts } from './price';

/** The places of a baseball lineup. A flex player keeps his own position. */
const POSITIONS: Record<string, Position> = {
  [Slot.StartingPitcher]: Position.SP,
  [Slot.ReliefPitcher]: Position.RP,
  [Slot.CornerInfielder]: Position.CI,
  [Slot.MiddleInfielder]: Position.MI,
  [Slot.Outfielder]: Position.OF,
  [Slot.ExtraHitter]: Position.EXH,
};

const cardInLineup = (card: Card, place: number, lineup: Lineup, now: number): AmericanLineupCardRecord => {
  const { player } = card;
  const { gameweek } = lineup;
  const games = [...gamesOfPlayer(player, gameweek.number, now)].sort((a, b) => a.kickOff - b.kickOff);
  return {
    card: cardRecord(card, now),
    player: playerRecord(player, now),
    lineupPlayer: {
      playerId: player.id,
      position: POSITIONS[worldOf(player.sport).slots[place]?.name ?? ''] ?? player.position,
      power: multiplierOf(lineup, card),
    },
    games: games.map((game) => ({ ...statsIn(game, player, now), ...gameTeams(game), game: gameRow(game, now) })),
  };
};

const lineupRecord = ({ lineup, score, rank, prize }: Entry, now: number): AmericanLineup => {
  const { gameweek, division } = lineup;
  const table = leaderboardOf(division, gameweek, now);
  const steps = rewardSteps(division, gameweek, now).map((step) => ({ ...step, card: step.prize.cards?.[0] }));
  // In baseball a score may fall below that of the last step, on which nothing is won.
  const next = steps.findLast(({ toScore }) => toScore > Math.max(0, score));
  const [card] = prize?.cards ?? [];
  return {
    lineup: {
      lineupId: lineup.id,
      score,
      rank,
      // A final place has no projection.
      ...(now < gameweek.end && {
        projScore: score,
        projRank: rank,
        maxRank: Math.max(1, rank - 5),
        minRank: Math.min(table.length, rank + 10),
      }),
    },
    division: {
      divisionId: divisionId(division, gameweek),
      displayName: division.name,
      logo: divisionLogo(division),
      gwId: gameweekId(gameweek),
      gwNumber: gameweek.number,
      endDate: isoTime(gameweek.end),
      paidRankLimit: division.prizes.at(-1)?.to ?? 0,
    },
    currentReward: {
      eth: amounts(prize?.eth ?? 0).eth,
      scarcity: card?.scarcity ?? '',
      tier: card?.tier ?? 0,
      scoreToNext: next ? rounded(next.toScore - score, 2) : 0,
      nextScarcity: next?.card?.scarcity ?? '',
      nextTier: next?.card?.tier ?? 0,
      nextEth: amounts(next?.prize.eth ?? 0).eth,
    },
    rewardOverview: steps.map(({ to, toScore, prize: won, card: wonCard }) => ({
      to,
      toScore,
      eth: amounts(won.eth ?? 0).eth,
      tier: wonCard?.tier ?? 0,
      scarcity: wonCard?.scarcity ?? '',
    })),
    cards: lineup.cards.map((card, place) => cardInLineup(card, place, lineup, now)),
    hidden: lineup.hidden,
  };
};

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;

/** A manager's basketball or baseball lineups of a gameweek and all that belongs to them. */
export const americanResults = (entries: Entry[], now: number): AmericanLineupsAnswer => {
  const rewards = rewardsOf(entries);
  const { eth, ...fiat } = amounts(rewards.eth);
  const cardsOf = (scarcity: keyof typeof rewards.cards) => ({ total_cards: rewards.cards[scarcity] ?? 0, text: '' });
  return {
    lineups: entries.map((entry) => lineupRecord(entry, now)),
    rewards: entries.flatMap(({ lineup, prize }) => {
      const { eth: won, ...money } = amounts(prize?.eth ?? 0);
      const lists = { reward_cards: prize?.cards ?? [], probabilisticBundles: prize?.boxes ?? [] };
      return prize ? [{ lineupId: lineup.id, eth: won, fiat: money, ...lists }] : [];
    }),
    rewards_level: rewards.level,
    eth_rewards: eth,
    fiat_rewards: fiat,
    limited_rewards: cardsOf(Limited),
    rare_rewards: cardsOf(Rare),
    super_rare_rewards: cardsOf(SuperRare),
    unique_rewards: cardsOf(Unique),
  };
};
