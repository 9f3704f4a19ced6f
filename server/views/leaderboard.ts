import { FINISHED_GAME_STATUSES, GAME_LIVE_STATUSES, GAME_STARTED_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import type { LeaderboardEntryRecord, LeaderboardLineupPlayerRecord, RankingsResponse } from '@/records/leaderboards';
import type { Card } from '../world/cards';
import { divisionId, type Division } from '../world/divisions';
import { gamesOfPlayer, stateOf } from '../world/games';
import type { Gameweek } from '../world/gameweeks';
import type { LeaderboardEntry } from '../world/leaderboards';
import { cardScoreOf, getScoreMultiplier, type Lineup } from '../world/lineups';
import { getLongTermLeagues } from '../world/longTermLeagues';
import { toDivisionRecord } from './division';
import { toFootballPlayerStats } from './footballPlayerStats';
import { countOpenCards } from './footballResults';
import { toManagerSummary } from './manager';
import { getPictureUrl } from './pictureUrl';

/** Returns a card's score, or `undefined` until its player's first game begins. */
const getDisplayedScore = (card: Card, { gameweek }: Lineup, now: number) => {
  const games = gamesOfPlayer(card.player, gameweek.number, now);
  const hasBegun = games.some((game) => GAME_STARTED_STATUSES.includes(stateOf(game, now).status));
  return hasBegun ? Math.max(0, cardScoreOf(card, gameweek, now)) : undefined;
};

const toFootballLineupPlayer = (card: Card, lineup: Lineup, now: number): LeaderboardLineupPlayerRecord => {
  const [game] = gamesOfPlayer(card.player, lineup.gameweek.number, now);
  const status = game && stateOf(game, now).status;
  const stats = game && toFootballPlayerStats(card.player, game, now);
  const isOver = !!status && FINISHED_GAME_STATUSES.includes(status);
  const isLive = !!status && GAME_LIVE_STATUSES.includes(status);
  const hasPlayed = !!stats?.mins_played;
  return {
    avatar: getPictureUrl('players', card.player.id),
    score: getDisplayedScore(card, lineup, now),
    power: getScoreMultiplier(lineup, card),
    has_played: hasPlayed || !isOver,
    sub: isLive && !hasPlayed && !!stats?.OnGameSheet,
    out: isLive && !stats?.OnGameSheet,
    live: isLive,
    captain: card === lineup.captain,
    scarcity: card.scarcity,
    position: card.player.position,
  };
};

const toAmericanLineupPlayer = (card: Card, lineup: Lineup, now: number): LeaderboardLineupPlayerRecord => {
  const games = gamesOfPlayer(card.player, lineup.gameweek.number, now);
  const score = getDisplayedScore(card, lineup, now);
  return {
    avatar: getPictureUrl('cards', card.id),
    score,
    power: getScoreMultiplier(lineup, card),
    has_played: !!score || games.some((game) => !FINISHED_GAME_STATUSES.includes(stateOf(game, now).status)),
    sub: false,
    out: false,
  };
};

const toLeaderboardEntry = ({ lineup, score, rank }: LeaderboardEntry, now: number): LeaderboardEntryRecord => {
  const manager = toManagerSummary(lineup.manager);
  if (lineup.division.sport !== Sports.VexaloFootball) {
    const details = lineup.cards.map((card) => toAmericanLineupPlayer(card, lineup, now));
    return { manager, lineup: { rank, score, projScore: score }, details };
  }
  const { live, left } = countOpenCards(lineup, now);
  return {
    manager,
    lineup: {
      DivisionId: divisionId(lineup.division, lineup.gameweek),
      Rank: rank,
      Score: String(score),
      CardsLeft: left,
      CardsLive: live,
    },
    details: lineup.cards.map((card) => toFootballLineupPlayer(card, lineup, now)),
  };
};

/** Returns part of a division's leaderboard, with the division and its long-term leagues. */
export const toRankingsResponse = (
  entries: LeaderboardEntry[],
  division: Division,
  gameweek: Gameweek,
  now: number,
): RankingsResponse => ({
  rankings: entries.map((entry) => toLeaderboardEntry(entry, now)),
  division: toDivisionRecord(division, gameweek, now),
  isMultiScarcity: false,
  longTermLeagues:
    gameweek.sport === Sports.VexaloFootball
      ? getLongTermLeagues(gameweek.start, 1)
          .filter(({ rarity }) => rarity === division.rarity)
          .map(({ id }) => ({ id }))
      : [],
});
