import { FINISHED_GAME_STATUSES, GAME_LIVE_STATUSES } from '@/constants/games';
import { UppercaseScarcities } from '@/constants/scarcities';
import type {
  DivisionChangeRecord,
  FootballLineup,
  FootballLineupCard,
  FootballLineupResultsAnswer,
  FootballLineupsAnswer,
} from '@/records/results';
import { rounded } from '../core/numbers';
import type { Card } from '../world/cards';
import { divisionId, type Prize } from '../world/divisions';
import { gamesOfPlayer, stateOf } from '../world/games';
import type { Gameweek } from '../world/gameweeks';
import { leaderboardOf, rewardSteps, type Entry } from '../world/leaderboards';
import { multiplierOf, type Lineup } from '../world/lineups';
import { rewardsOf } from '../world/rewards';
import { cardRecord } from './card';
import { footballDivision } from './division';
import { footballStats } from './footballStats';
import { gameRow, gamesByTeam } from './game';
import { lineupsWith } from './lineup';
import { playerRecord, playerStatus } from './player';
import { amounts } from './price';
import { clubRecord } from './team';

const gameOf = ({ player }: Card, { number }: Gameweek, now: number) => gamesOfPlayer(player, number, now)[0];

const cardInLineup = (card: Card, lineup: Lineup, all: Lineup[], now: number): FootballLineupCard => {
  const { player } = card;
  const { gameweek, captain } = lineup;
  return {
    card: { ...cardRecord(card, now), Position: player.position },
    player: playerRecord(player, now),
    team: clubRecord(player, gameweek.start),
    game: { GameId: gameOf(card, gameweek, now)?.id ?? '' },
    lineup_player: { Power: String(multiplierOf(lineup, card)), IsCaptain: card === captain },
    allLineups: lineupsWith(player, all),
  };
};

/** How many cards play now, and how many have still to. */
export const openCards = ({ cards, gameweek }: Lineup, now: number) => {
  const statuses = cards.flatMap((card) => {
    const game = gameOf(card, gameweek, now);
    return game ? [stateOf(game, now).status] : [];
  });
  const live = statuses.filter((status) => GAME_LIVE_STATUSES.includes(status)).length;
  const over = statuses.filter((status) => FINISHED_GAME_STATUSES.includes(status)).length;
  return { live, left: statuses.length - over - live };
};

export const footballLineup = ({ lineup, score, rank }: Entry, all: Lineup[], now: number): FootballLineup => {
  const { gameweek, division, cards, manager } = lineup;
  const { live, left } = openCards(lineup, now);
  const open = live + left;
  return {
    lineup: {
      LineupId: lineup.id,
      VexaloUserSlug: manager.slug,
      Score: String(score),
      // A card can still bring a hundred points.
      MaxScore: String(score + 100 * open),
      Rank: rank,
      MaxRank: open ? 1 : rank,
      MinRank: Math.min(leaderboardOf(division, gameweek, now).length, rank + 5 * open),
      ProjectedScore: score + 45 * open,
      ProjectedRank: now < gameweek.end ? rank : undefined,
      LivePower: String(live),
      CardsLive: live,
      CardsLeft: left,
      Top: rank,
    },
    competition: footballDivision(division, gameweek, now),
    players: { common_players: [], rare_players: cards.map((card) => cardInLineup(card, lineup, all, now)) },
    hidden: lineup.hidden,
  };
};

/** The cards of one lineup, each with its game. */
export const lineupResults = (lineup: Lineup, now: number): FootballLineupResultsAnswer => ({
  players: lineup.cards.map((card) => {
    const game = gameOf(card, lineup.gameweek, now);
    return {
      card: { ...cardRecord(card, now), Position: card.player.position },
      games: game ? [{ playerStats: footballStats(card.player, game, now), info: { game: gameRow(game, now) } }] : [],
      lineupPower: String(multiplierOf(lineup, card)),
      isCaptain: card === lineup.captain,
    };
  }),
});

const money = (eth = 0) => {
  const { eth: amount, ...fiat } = amounts(eth);
  return { eth: amount, fiat };
};
const prizeRecord = ({ cards = [], eth }: Prize) => ({ reward_cards: cards, ...money(eth) });

/** What each step of a division's rewards is away from a lineup, the highest step first. */
const stepsOf = ({ lineup, score }: Entry, now: number) =>
  rewardSteps(lineup.division, lineup.gameweek, now).map(({ to, toScore, prize }) => ({
    gap: rounded(score - toScore, 2),
    reward: { rank: to, probabilisticBundles: prize.boxes ?? [] },
    ...prizeRecord(prize),
  }));

const divisionChange = ({ lineup: { division, gameweek } }: Entry, now: number): DivisionChangeRecord => {
  const table = leaderboardOf(division, gameweek, now);
  return {
    last_rank_promoted: division.promoted,
    last_rank_promoted_score: table[division.promoted - 1]?.score ?? 0,
    first_rank_relegated: division.relegated,
    first_rank_relegated_score: table[division.relegated - 1]?.score ?? 0,
  };
};

const { Limited, Rare, SuperRare, Unique } = UppercaseScarcities;

/** A manager's football lineups of a gameweek and all that belongs to them. */
export const footballResults = (entries: Entry[], gameweek: Gameweek, now: number): FootballLineupsAnswer => {
  const all = entries.map(({ lineup }) => lineup);
  const cards = all.flatMap((lineup) => lineup.cards);
  const rewards = rewardsOf(entries);
  const { eth, fiat } = money(rewards.eth);
  const cardsOf = (scarcity: keyof typeof rewards.cards) => ({ total_cards: rewards.cards[scarcity] ?? 0, text: '' });
  const steps = entries.map((entry) => [entry.lineup.id, stepsOf(entry, now)] as const);
  const playing = cards.flatMap((card) => {
    const game = gameOf(card, gameweek, now);
    return game ? [{ player: card.player, game }] : [];
  });
  return {
    lineups: entries.map((entry) => footballLineup(entry, all, now)),
    rewards: entries.flatMap(({ lineup, prize }) =>
      prize ? [{ lineupId: lineup.id, probabilisticBundles: prize.boxes ?? [], ...prizeRecord(prize) }] : [],
    ),
    rewards_overview: Object.fromEntries(steps),
    next_rewards: Object.fromEntries(
      steps.flatMap(([id, levels]) => {
        const next = levels.findLast(({ gap }) => gap < 0);
        return next ? [[id, { ...next, gap: -next.gap }]] : [];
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
    games: gamesByTeam(
      playing.map(({ game }) => game),
      now,
    ),
    stats: Object.fromEntries(playing.map(({ player, game }) => [player.id, footballStats(player, game, now)])),
    playerStatuses: Object.fromEntries(cards.map(({ player }) => [player.id, playerStatus(player, now)])),
  };
};
