import { BASKETBALL_SCORING_MATRIX } from '@/constants/basketballScoring';
import { BasketballPlayTypes as Type } from '@/constants/liveEvents';
import { zeroPad, roundTo, sumBy } from '../core/numbers';
import { PLAY_STATS, calculateScore, getStatsByPlayer } from '../world/basketball/playerStats';
import {
  getSecondsLeft,
  PLAYS_PER_GAME,
  getQuarter,
  scriptOf,
  getStintIndex,
  type Play,
} from '../world/basketball/script';
import type { Game, GameState, Player } from '../world/types';
import { getPlayerPictureUrls } from './player';

const formatClock = (seconds: number) => `${Math.floor(seconds / 60)}:${zeroPad(seconds % 60, 2)}`;

const PLAY_DESCRIPTIONS: Partial<Record<Type, string>> = {
  [Type.TwoPointMade]: 'makes a two-point shot',
  [Type.TwoPointMiss]: 'misses a two-point shot',
  [Type.ThreePointMade]: 'makes a three-point shot',
  [Type.ThreePointMiss]: 'misses a three-point shot',
  [Type.FreeThrowMade]: 'makes a free throw',
  [Type.FreeThrowMiss]: 'misses a free throw',
  [Type.Rebound]: 'takes the rebound',
  [Type.Turnover]: 'loses the ball',
  [Type.ShootingFoul]: 'fouls the shooter',
  [Type.PersonalFoul]: 'commits a foul',
  [Type.OpenTip]: 'wins the jump ball',
  [Type.TeamTimeout]: 'Timeout',
  [Type.LineupChange]: 'New players on court',
  [Type.EndPeriod]: 'End of the quarter',
};
const SECOND_PLAYER_ROLES: Partial<Record<Type, string>> = {
  [Type.TwoPointMade]: 'assist',
  [Type.ThreePointMade]: 'assist',
  [Type.TwoPointMiss]: 'block',
  [Type.ThreePointMiss]: 'block',
  [Type.Turnover]: 'steal',
};

/** Returns the fantasy points that a play adds to its player's score. */
const getFantasyPoints = ({ type, points }: Play) => {
  const statNames = (PLAY_STATS[type]?.by ?? []) as string[];
  const weights = Object.entries(BASKETBALL_SCORING_MATRIX).filter(([name]) => statNames.includes(name));
  return points + sumBy(weights, ([, weight]) => weight);
};

const PLAY_BEFORE_GAME = { sequence: 0, quarter: 1, clock: '12:00' };

export const toPlayRecord = (game: Game, index: number) => {
  const play = scriptOf(game).plays[index];
  if (!play) return PLAY_BEFORE_GAME;
  const { type, side, by, other, scores } = play;
  const secondPlayerText = other ? ` (${SECOND_PLAYER_ROLES[type]}: ${other.matchName})` : '';
  return {
    sequence: index + 1,
    quarter: getQuarter(index),
    clock: formatClock(getSecondsLeft(index)),
    type,
    description: `${by ? `${by.matchName} ` : ''}${PLAY_DESCRIPTIONS[type]}${secondPlayerText}`,
    teamId: side === 0 ? game.home : game.away,
    homeScore: scores[0],
    awayScore: scores[1],
    playerAvatar: by ? getPlayerPictureUrls(by).Avatar : '',
    fantasyPoints: roundTo(getFantasyPoints(play), 1),
  };
};

const FOUL_TYPES: Type[] = [Type.ShootingFoul, Type.PersonalFoul];
/** Number of fouls in a quarter that gives the other team free throws. */
const BONUS_FOULS = 5;

/** Returns the state of both teams after the first `moment` plays. */
const getTeamStates = (game: Game, moment: number) => {
  const { sides, plays } = scriptOf(game);
  const lastIndex = Math.min(moment, PLAYS_PER_GAME) - 1;
  // The team that makes the next play has the ball, unless that play is a foul.
  const nextPlay = plays[lastIndex + 1];
  const quarterPlays = plays
    .slice(0, lastIndex + 1)
    .filter((_, index) => getQuarter(index) === getQuarter(Math.max(0, lastIndex)));
  return sides.map(({ stints }, side) => ({
    bonus: quarterPlays.filter((play) => play.side !== side && FOUL_TYPES.includes(play.type)).length >= BONUS_FOULS,
    onCourt: lastIndex < 0 ? [] : (stints[getStintIndex(lastIndex)] ?? []).map(({ id }) => ({ playerId: id })),
    points: plays[lastIndex]?.scores[side] ?? 0,
    hasPossession: !!nextPlay && (nextPlay.side === side) !== FOUL_TYPES.includes(nextPlay.type),
  }));
};

export const toBasketballGameFields = (game: Game, { moment }: GameState) => {
  const [homeDetails, awayDetails] = getTeamStates(game, moment);
  const lastPlay = toPlayRecord(game, Math.min(moment, PLAYS_PER_GAME) - 1);
  return { Clock: lastPlay.clock, LiveDetails: { lastPlay, homeDetails, awayDetails } };
};

export const toBasketballPlayerStats = (player: Player, game: Game, { moment }: GameState) => {
  const script = scriptOf(game);
  const playerStats = getStatsByPlayer(script, Math.max(0, moment)).get(player);
  const isOnRoster = script.sides.some(({ starters, bench }) => [...starters, ...bench].includes(player));
  return {
    ...playerStats,
    gameId: game.id,
    playerId: player.id,
    score: calculateScore(playerStats),
    started: script.sides.some(({ starters }) => starters.includes(player)),
    played: !!playerStats,
    onRoster: isOnRoster,
  };
};

/** Returns the events that a game's subscribers receive when a play happens. */
export const getBasketballEvents = (game: Game, state: GameState) => {
  const index = Math.min(state.moment, PLAYS_PER_GAME) - 1;
  const { by, other } = scriptOf(game).plays[index] ?? {};
  const [home, away] = getTeamStates(game, index + 1);
  const playEvent = {
    gameId: game.id,
    gameStatus: state.status,
    play: toPlayRecord(game, index),
    homeBonus: home?.bonus,
    awayBonus: away?.bonus,
    homeOnCourt: home?.onCourt,
    awayOnCourt: away?.onCourt,
  };
  const players = [by, other].filter((player) => player !== undefined);
  return [
    { event: 'nba_live_event', data: playEvent },
    ...players.map((player) => ({ event: 'nba_live_stats', data: toBasketballPlayerStats(player, game, state) })),
  ];
};
