import { FINISHED_GAME_STATUSES, GAME_LIVE_STATUSES } from '@/constants/games';
import { UppercaseScarcities } from '@/constants/scarcities';
import type {
  DivisionChangeRecord,
  FootballLineup,
  FootballLineupCard,
  FootballLineupResultsResponse,
  FootballLineupsResponse,
} from '@/records/results';
import { roundTo } from '../core/numbers';
import type { Card } from '../world/cards';
import { divisionId, type Prize } from '../world/divisions';
import { gamesOfPlayer, stateOf } from '../world/games';
import type { Gameweek } from '../world/gameweeks';
import { leaderboardOf, rewardStepsOf, type LeaderboardEntry } from '../world/leaderboards';
import { getScoreMultiplier, type Lineup } from '../world/lineups';
import { sumRewards } from '../world/rewards';
import { toCardRecord } from './card';
import { toFootballDivision } from './division';
import { toFootballPlayerStats } from './footballPlayerStats';
import { toGameRow, toGamesByTeam } from './game';
import { getLineupsWithPlayer } from './lineup';
import { toPlayerRecord, playerStatus } from './player';
import { toCurrencyValues } from './price';
import { toClubRecord } from './team';

const gameOf = ({ player }: Card, { number }: Gameweek, now: number) => gamesOfPlayer(player, number, now)[0];

const toLineupCard = (card: Card, lineup: Lineup, allLineups: Lineup[], now: number): FootballLineupCard => {
  const { player } = card;
  const { gameweek, captain } = lineup;
  const lineupsOfManager = allLineups.filter(({ manager }) => manager === lineup.manager);
  return {
    card: { ...toCardRecord(card, now), Position: player.position },
    player: toPlayerRecord(player, now),
    team: toClubRecord(player, gameweek.start),
    game: { GameId: gameOf(card, gameweek, now)?.id ?? '' },
    lineup_player: { Power: String(getScoreMultiplier(lineup, card)), IsCaptain: card === captain },
    allLineups: getLineupsWithPlayer(player, lineupsOfManager),
  };
};

/** Counts a lineup's open cards: those whose game is live, and those whose game has yet to start. */
export const countOpenCards = ({ cards, gameweek }: Lineup, now: number) => {
  const statuses = cards.flatMap((card) => {
    const game = gameOf(card, gameweek, now);
    return game ? [stateOf(game, now).status] : [];
  });
  const liveCount = statuses.filter((status) => GAME_LIVE_STATUSES.includes(status)).length;
  const finishedCount = statuses.filter((status) => FINISHED_GAME_STATUSES.includes(status)).length;
  return { live: liveCount, left: statuses.length - finishedCount - liveCount };
};

export const footballLineup = (
  { lineup, score, rank }: LeaderboardEntry,
  allLineups: Lineup[],
  now: number,
): FootballLineup => {
  const { gameweek, division, cards, manager } = lineup;
  const { live, left } = countOpenCards(lineup, now);
  const openCount = live + left;
  return {
    lineup: {
      LineupId: lineup.id,
      VexaloUserSlug: manager.slug,
      Score: String(score),
      // Assumes that each open card can still score 100 points.
      MaxScore: String(score + 100 * openCount),
      Rank: rank,
      MaxRank: openCount ? 1 : rank,
      MinRank: Math.min(leaderboardOf(division, gameweek, now).length, rank + 5 * openCount),
      ProjectedScore: score + 45 * openCount,
      ProjectedRank: now < gameweek.end ? rank : undefined,
      LivePower: String(live),
      CardsLive: live,
      CardsLeft: left,
      Top: rank,
    },
    competition: toFootballDivision(division, gameweek, now),
    players: { common_players: [], rare_players: cards.map((card) => toLineupCard(card, lineup, allLineups, now)) },
    hidden: lineup.hidden,
  };
};

/** Returns the cards of a lineup, each with its player's game and statistics. */
export const lineupResults = (lineup: Lineup, now: number): FootballLineupResultsResponse => ({
  players: lineup.cards.map((card) => {
    const game = gameOf(card, lineup.gameweek, now);
    return {
      card: { ...toCardRecord(card, now), Position: card.player.position },
      games: game
        ? [{ playerStats: toFootballPlayerStats(card.player, game, now), info: { game: toGameRow(game, now) } }]
        : [],
      lineupPower: String(getScoreMultiplier(lineup, card)),
      isCaptain: card === lineup.captain,
    };
  }),
});

const toEthAndFiat = (eth = 0) => {
  const { eth: amount, ...fiat } = toCurrencyValues(eth);
  return { eth: amount, fiat };
};
const toPrizeRecord = ({ cards = [], eth }: Prize) => ({ reward_cards: cards, ...toEthAndFiat(eth) });

/**
 * Returns the reward steps of an entry's division, highest first, with the points that separate the entry from each
 * step.
 */
const getRewardSteps = ({ lineup, score }: LeaderboardEntry, now: number) =>
  rewardStepsOf(lineup.division, lineup.gameweek, now).map(({ to, toScore, prize }) => ({
    gap: roundTo(score - toScore, 2),
    reward: { rank: to, probabilisticBundles: prize.boxes ?? [] },
    ...toPrizeRecord(prize),
  }));

const divisionChange = ({ lineup: { division, gameweek } }: LeaderboardEntry, now: number): DivisionChangeRecord => {
  const leaderboard = leaderboardOf(division, gameweek, now);
  return {
    last_rank_promoted: division.lastPromotedRank,
    last_rank_promoted_score: leaderboard[division.lastPromotedRank - 1]?.score ?? 0,
    first_rank_relegated: division.firstRelegatedRank,
    first_rank_relegated_score: leaderboard[division.firstRelegatedRank - 1]?.score ?? 0,
  };
};

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;

/** Returns a gameweek's football lineups with their rewards, games and player statistics. */
export const toFootballResults = (
  entries: LeaderboardEntry[],
  gameweek: Gameweek,
  now: number,
): FootballLineupsResponse => {
  const allLineups = entries.map(({ lineup }) => lineup);
  const cards = allLineups.flatMap((lineup) => lineup.cards);
  const rewards = sumRewards(entries);
  const { eth, fiat } = toEthAndFiat(rewards.eth);
  const cardsOf = (scarcity: keyof typeof rewards.cards) => ({ total_cards: rewards.cards[scarcity] ?? 0, text: '' });
  const rewardStepsByLineup = entries.map((entry) => [entry.lineup.id, getRewardSteps(entry, now)] as const);
  const playersWithGame = cards.flatMap((card) => {
    const game = gameOf(card, gameweek, now);
    return game ? [{ player: card.player, game }] : [];
  });
  return {
    lineups: entries.map((entry) => footballLineup(entry, allLineups, now)),
    rewards: entries.flatMap(({ lineup, prize }) =>
      prize ? [{ lineupId: lineup.id, probabilisticBundles: prize.boxes ?? [], ...toPrizeRecord(prize) }] : [],
    ),
    rewards_overview: Object.fromEntries(rewardStepsByLineup),
    next_rewards: Object.fromEntries(
      rewardStepsByLineup.flatMap(([id, lineupSteps]) => {
        const nextStep = lineupSteps.findLast(({ gap }) => gap < 0);
        return nextStep ? [[id, { ...nextStep, gap: -nextStep.gap }]] : [];
      }),
    ),
    divisions_change_map: Object.fromEntries(
      entries.map((entry) => [divisionId(entry.lineup.division, gameweek), divisionChange(entry, now)]),
    ),
    rewards_level: rewards.level,
    eth_rewards: eth,
    fiat_rewards: fiat,
    coins_rewards: rewards.coins,
    limited_rewards: cardsOf(Limited),
    rare_rewards: cardsOf(Rare),
    super_rare_rewards: cardsOf(SuperRare),
    unique_rewards: cardsOf(Unique),
    box_rewards: Object.keys(rewards.boxes).length ? rewards.boxes : null,
    games: toGamesByTeam(
      playersWithGame.map(({ game }) => game),
      now,
    ),
    stats: Object.fromEntries(
      playersWithGame.map(({ player, game }) => [player.id, toFootballPlayerStats(player, game, now)]),
    ),
    playerStatuses: Object.fromEntries(cards.map(({ player }) => [player.id, playerStatus(player, now)])),
  };
};
