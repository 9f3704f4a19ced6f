import { FINISHED_GAME_STATUSES, GAME_LIVE_STATUSES } from '@/constants/games';
import { Sports } from '@/constants/sports';
import type { BasketballDivision, FootballDivision } from '@/records/gameweeks';
import { divisionId, type Division } from '../world/divisions';
import { gamesOfPlayer, stateOf } from '../world/games';
import { gameweekId, type Gameweek } from '../world/gameweeks';
import { leaderboardOf } from '../world/leaderboards';
import { isoTime } from './date';
import { divisionLogo } from './lineup';

/** How many cards of a division's lineups have played, play now and still have to. */
const progressOf = (division: Division, gameweek: Gameweek, now: number) => {
  const cards = leaderboardOf(division, gameweek, now).flatMap(({ lineup }) => lineup.cards);
  const games = cards.flatMap(({ player }) => gamesOfPlayer(player, gameweek.number, now));
  const statuses = games.map((game) => stateOf(game, now).status);
  const CardsPlayed = statuses.filter((status) => FINISHED_GAME_STATUSES.includes(status)).length;
  const CardsLive = statuses.filter((status) => GAME_LIVE_STATUSES.includes(status)).length;
  return { CardsPlayed, CardsLive, CardsLeft: statuses.length - CardsPlayed - CardsLive };
};

/** The last rank that wins a card of a tier. */
const lastRank = ({ prizes }: Division, tier: number) =>
  prizes.findLast(({ prize }) => prize.cards?.some((card) => card.tier <= tier))?.to ?? null;

export const footballDivision = (division: Division, gameweek: Gameweek, now: number): FootballDivision => ({
  DivisionId: divisionId(division, gameweek),
  DivisionNumber: /\d+$/.exec(division.shortId)?.[0] ?? '',
  DisplayName: division.name,
  divisionFullDisplayName: division.name,
  RarityType: division.rarity,
  LogoUrl: divisionLogo(division),
  Enabled: division.isOpen,
  GwNumber: gameweek.number,
  GameWeek: gameweekId(gameweek),
  EndDate: isoTime(gameweek.end),
  RewardType: 'ranking',
  PlaceThreshold1: lastRank(division, Infinity),
  PlaceThreshold2: lastRank(division, 1),
  RewardThreshold1: null,
  RewardThreshold2: null,
  CoinsRewards: division.coins,
  ...progressOf(division, gameweek, now),
});

/** Basketball and baseball tell less. */
export const americanDivision = (division: Division, gameweek: Gameweek): BasketballDivision => ({
  divisionId: divisionId(division, gameweek),
  displayName: division.name,
  logo: divisionLogo(division),
  paidRankLimit: lastRank(division, Infinity) ?? 0,
  cap: division.cap ?? 0,
});

export const divisionRecord = (division: Division, gameweek: Gameweek, now: number) =>
  division.sport === Sports.VexaloFootball
    ? footballDivision(division, gameweek, now)
    : americanDivision(division, gameweek);
