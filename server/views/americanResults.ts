import { BaseballPositionsShort as Position, LineupBaseballPositions as Slot } from '@/constants/positions';
import { UppercaseScarcities } from '@/constants/scarcities';
import type { AmericanLineupCardRecord, AmericanLineupsResponse, AmericanLineup } from '@/records/results';
import { roundTo } from '../core/numbers';
import type { Card } from '../world/cards';
import { divisionId } from '../world/divisions';
import { gamesOfPlayer } from '../world/games';
import { gameweekId } from '../world/gameweeks';
import { leaderboardOf, rewardStepsOf, type LeaderboardEntry } from '../world/leaderboards';
import { getScoreMultiplier, type Lineup } from '../world/lineups';
import { sumRewards } from '../world/rewards';
import { getWorld } from '../world/sports';
import { toCardRecord } from './card';
import { toIsoTime } from './date';
import { getPaidRankLimit } from './division';
import { toGameRow, toGameTeams } from './game';
import { getDivisionLogo } from './lineup';
import { toPlayerRecord } from './player';
import { getGameStats } from './playersInGame';
import { toCurrencyValues } from './price';

/** Positions of the slots in a baseball lineup. In the flex slot, players keep their own position. */
const SLOT_POSITIONS: Record<string, Position> = {
  [Slot.StartingPitcher]: Position.SP,
  [Slot.ReliefPitcher]: Position.RP,
  [Slot.CornerInfielder]: Position.CI,
  [Slot.MiddleInfielder]: Position.MI,
  [Slot.Outfielder]: Position.OF,
  [Slot.ExtraHitter]: Position.EXH,
};

const toLineupCard = (card: Card, index: number, lineup: Lineup, now: number): AmericanLineupCardRecord => {
  const { player } = card;
  const { gameweek } = lineup;
  const games = [...gamesOfPlayer(player, gameweek.number, now)].sort((a, b) => a.kickOff - b.kickOff);
  return {
    card: toCardRecord(card, now),
    player: toPlayerRecord(player, now),
    lineupPlayer: {
      playerId: player.id,
      position: SLOT_POSITIONS[getWorld(player.sport).slots[index]?.name ?? ''] ?? player.position,
      power: getScoreMultiplier(lineup, card),
    },
    games: games.map((game) => ({
      ...getGameStats(game, player, now),
      ...toGameTeams(game),
      game: toGameRow(game, now),
    })),
  };
};

const toLineupRecord = ({ lineup, score, rank, prize }: LeaderboardEntry, now: number): AmericanLineup => {
  const { gameweek, division } = lineup;
  const leaderboard = leaderboardOf(division, gameweek, now);
  const rewardSteps = rewardStepsOf(division, gameweek, now).map((step) => ({ ...step, card: step.prize.cards?.[0] }));
  // The step at a score of 0 is skipped because it has no reward, even if a baseball lineup's score is negative.
  const nextStep = rewardSteps.findLast(({ toScore }) => toScore > Math.max(0, score));
  const [card] = prize?.cards ?? [];
  return {
    lineup: {
      lineupId: lineup.id,
      score,
      rank,
      // After the gameweek, the score and the rank are final, so there is no projection.
      ...(now < gameweek.end && {
        projScore: score,
        projRank: rank,
        maxRank: Math.max(1, rank - 5),
        minRank: Math.min(leaderboard.length, rank + 10),
      }),
    },
    division: {
      divisionId: divisionId(division, gameweek),
      displayName: division.name,
      logo: getDivisionLogo(division),
      gwId: gameweekId(gameweek),
      gwNumber: gameweek.number,
      endDate: toIsoTime(gameweek.end),
      paidRankLimit: getPaidRankLimit(division),
    },
    currentReward: {
      eth: toCurrencyValues(prize?.eth ?? 0).eth,
      scarcity: card?.scarcity ?? '',
      tier: card?.tier ?? 0,
      scoreToNext: nextStep ? roundTo(nextStep.toScore - score, 2) : 0,
      nextScarcity: nextStep?.card?.scarcity ?? '',
      nextTier: nextStep?.card?.tier ?? 0,
      nextEth: toCurrencyValues(nextStep?.prize.eth ?? 0).eth,
    },
    rewardOverview: rewardSteps.map(({ to, toScore, prize: won, card: wonCard }) => ({
      to,
      toScore,
      eth: toCurrencyValues(won.eth ?? 0).eth,
      tier: wonCard?.tier ?? 0,
      scarcity: wonCard?.scarcity ?? '',
    })),
    cards: lineup.cards.map((card, index) => toLineupCard(card, index, lineup, now)),
    hidden: lineup.hidden,
  };
};

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;

/** Returns a manager's basketball or baseball lineups in a gameweek, with their rewards. */
export const toAmericanResults = (entries: LeaderboardEntry[], now: number): AmericanLineupsResponse => {
  const rewards = sumRewards(entries);
  const { eth, ...fiat } = toCurrencyValues(rewards.eth);
  const cardsOf = (scarcity: keyof typeof rewards.cards) => ({ total_cards: rewards.cards[scarcity] ?? 0, text: '' });
  return {
    lineups: entries.map((entry) => toLineupRecord(entry, now)),
    rewards: entries.flatMap(({ lineup, prize }) => {
      const { eth: won, ...money } = toCurrencyValues(prize?.eth ?? 0);
      const rewardLists = { reward_cards: prize?.cards ?? [], probabilisticBundles: prize?.boxes ?? [] };
      return prize ? [{ lineupId: lineup.id, eth: won, fiat: money, ...rewardLists }] : [];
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
