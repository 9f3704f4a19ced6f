import { FINISHED_GAME_STATUSES, GAME_LIVE_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import type { AmericanDivision, FootballDivision } from '@/records/gameweeks';
import { divisionId, type Division } from '../world/divisions';
import { gamesOfPlayer, stateOf } from '../world/games';
import { gameweekId, type Gameweek } from '../world/gameweeks';
import { leaderboardOf } from '../world/leaderboards';
import { toIsoTime } from './date';
import { getDivisionLogo } from './lineup';

/** Counts the games of a division's cards by status: finished, live and upcoming. */
const countCardsByGameStatus = (division: Division, gameweek: Gameweek, now: number) => {
  const cards = leaderboardOf(division, gameweek, now).flatMap(({ lineup }) => lineup.cards);
  const games = cards.flatMap(({ player }) => gamesOfPlayer(player, gameweek.number, now));
  const statuses = games.map((game) => stateOf(game, now).status);
  const CardsPlayed = statuses.filter((status) => FINISHED_GAME_STATUSES.includes(status)).length;
  const CardsLive = statuses.filter((status) => GAME_LIVE_STATUSES.includes(status)).length;
  return { CardsPlayed, CardsLive, CardsLeft: statuses.length - CardsPlayed - CardsLive };
};

/** Returns the last rank that wins a card of the given tier or a better one, or `null` if no rank does. */
const getLastWinningRank = ({ prizes }: Division, tier: number) =>
  prizes.findLast(({ prize }) => prize.cards?.some((card) => card.tier <= tier))?.to ?? null;

/** Returns the first rank that wins no prize. */
export const getPaidRankLimit = ({ prizes }: Division) => (prizes.at(-1)?.to ?? 0) + 1;

export const toFootballDivision = (division: Division, gameweek: Gameweek, now: number): FootballDivision => ({
  DivisionId: divisionId(division, gameweek),
  DivisionNumber: /\d+$/.exec(division.shortId)?.[0] ?? '',
  DisplayName: division.name,
  divisionFullDisplayName: division.name,
  RarityType: division.rarity,
  LogoUrl: getDivisionLogo(division),
  Enabled: division.isOpen,
  GwNumber: gameweek.number,
  GameWeek: gameweekId(gameweek),
  EndDate: toIsoTime(gameweek.end),
  RewardType: 'ranking',
  PlaceThreshold1: getLastWinningRank(division, Infinity),
  PlaceThreshold2: getLastWinningRank(division, 1),
  RewardThreshold1: null,
  RewardThreshold2: null,
  CoinsRewards: division.coins,
  ...countCardsByGameStatus(division, gameweek, now),
});

/** Returns a basketball or baseball division. These have fewer fields than football divisions. */
export const toAmericanDivision = (division: Division, gameweek: Gameweek): AmericanDivision => ({
  divisionId: divisionId(division, gameweek),
  displayName: division.name,
  logo: getDivisionLogo(division),
  paidRankLimit: getPaidRankLimit(division),
  cap: division.cap ?? 0,
});

export const toDivisionRecord = (division: Division, gameweek: Gameweek, now: number) =>
  division.sport === Sports.VexaloFootball
    ? toFootballDivision(division, gameweek, now)
    : toAmericanDivision(division, gameweek);
