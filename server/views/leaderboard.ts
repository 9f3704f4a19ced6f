import { FINISHED_GAME_STATUSES, GAME_LIVE_STATUSES, GAME_STARTED_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import type { LeaderboardEntryRecord, LeaderboardLineupPlayerRecord, RankingsAnswer } from '@/records/leaderboards';
import type { Card } from '../world/cards';
import { divisionId, type Division } from '../world/divisions';
import { gamesOfPlayer, stateOf } from '../world/games';
import type { Gameweek } from '../world/gameweeks';
import type { Entry } from '../world/leaderboards';
import { cardScoreOf, multiplierOf, type Lineup } from '../world/lineups';
import { longLeagues } from '../world/longLeagues';
import { divisionRecord } from './division';
import { openCards } from './footballResults';
import { footballStats } from './footballStats';
import { listedManager } from './manager';
import { picture } from './picture';

/** A card has none until its player's first game begins. */
const shownScoreOf = (card: Card, { gameweek }: Lineup, now: number) => {
  const games = gamesOfPlayer(card.player, gameweek.number, now);
  const hasBegun = games.some((game) => GAME_STARTED_STATUSES.includes(stateOf(game, now).status));
  return hasBegun ? Math.max(0, cardScoreOf(card, gameweek, now)) : undefined;
};

const footballPlayer = (card: Card, lineup: Lineup, now: number): LeaderboardLineupPlayerRecord => {
  const [game] = gamesOfPlayer(card.player, lineup.gameweek.number, now);
  const status = game && stateOf(game, now).status;
  const sheet = game && footballStats(card.player, game, now);
  const isOver = !!status && FINISHED_GAME_STATUSES.includes(status);
  const isLive = !!status && GAME_LIVE_STATUSES.includes(status);
  const hasPlayed = !!sheet?.mins_played;
  return {
    avatar: picture('players', card.player.id),
    score: shownScoreOf(card, lineup, now),
    power: multiplierOf(lineup, card),
    has_played: hasPlayed || !isOver,
    sub: isLive && !hasPlayed && !!sheet?.OnGameSheet,
    out: isLive && !sheet?.OnGameSheet,
    live: isLive,
    captain: card === lineup.captain,
    scarcity: card.scarcity,
    position: card.player.position,
  };
};

const basketballPlayer = (card: Card, lineup: Lineup, now: number): LeaderboardLineupPlayerRecord => {
  const games = gamesOfPlayer(card.player, lineup.gameweek.number, now);
  const score = shownScoreOf(card, lineup, now);
  return {
    avatar: picture('cards', card.id),
    score,
    power: multiplierOf(lineup, card),
    has_played: !!score || games.some((game) => !FINISHED_GAME_STATUSES.includes(stateOf(game, now).status)),
    sub: false,
    out: false,
  };
};

const line = ({ lineup, score, rank }: Entry, now: number): LeaderboardEntryRecord => {
  const manager = listedManager(lineup.manager);
  if (lineup.division.sport !== Sports.VexaloFootball) {
    const details = lineup.cards.map((card) => basketballPlayer(card, lineup, now));
    return { manager, lineup: { rank, score, projScore: score }, details };
  }
  const { live, left } = openCards(lineup, now);
  return {
    manager,
    lineup: {
      DivisionId: divisionId(lineup.division, lineup.gameweek),
      Rank: rank,
      Score: String(score),
      CardsLeft: left,
      CardsLive: live,
    },
    details: lineup.cards.map((card) => footballPlayer(card, lineup, now)),
  };
};

/** Some lines of a division's ranking, and what it counts for. */
export const leaderboard = (entries: Entry[], division: Division, gameweek: Gameweek, now: number): RankingsAnswer => ({
  rankings: entries.map((entry) => line(entry, now)),
  division: divisionRecord(division, gameweek, now),
  isMultiScarcity: false,
  longTermLeagues:
    gameweek.sport === Sports.VexaloFootball
      ? longLeagues(gameweek.start, 1)
          .filter(({ rarity }) => rarity === division.rarity)
          .map(({ id }) => ({ id }))
      : [],
});
