import { BASKETBALL_SCORING_MATRIX } from '@/constants/basketballScoring';
import { BasketballPlayTypes as Type } from '@/constants/liveEvents';
import { padded, rounded, sumOf } from '../core/numbers';
import { clockAt, PLAYS, quarterOf, scriptOf, stintOf, type Play } from '../world/basketball/script';
import { COUNTS, scoreOf, sheetsIn } from '../world/basketball/sheet';
import type { Game, GameState, Player } from '../world/types';
import { playerPictures } from './player';

const clock = (seconds: number) => `${Math.floor(seconds / 60)}:${padded(seconds % 60, 2)}`;

const TEXTS: Partial<Record<Type, string>> = {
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
const HELP: Partial<Record<Type, string>> = {
  [Type.TwoPointMade]: 'assist',
  [Type.ThreePointMade]: 'assist',
  [Type.TwoPointMiss]: 'block',
  [Type.ThreePointMiss]: 'block',
  [Type.Turnover]: 'steal',
};

/** What a play brings to its player's score. */
const pointsFor = ({ type, points }: Play) => {
  const counts = (COUNTS[type]?.by ?? []) as string[];
  const weights = Object.entries(BASKETBALL_SCORING_MATRIX).filter(([name]) => counts.includes(name));
  return points + sumOf(weights, ([, weight]) => weight);
};

const BEFORE_THE_GAME = { sequence: 0, quarter: 1, clock: '12:00' };

export const playRecord = (game: Game, place: number) => {
  const play = scriptOf(game).plays[place];
  if (!play) return BEFORE_THE_GAME;
  const { type, side, by, other, scores } = play;
  const help = other ? ` (${HELP[type]}: ${other.matchName})` : '';
  return {
    sequence: place + 1,
    quarter: quarterOf(place),
    clock: clock(clockAt(place)),
    type,
    description: `${by ? `${by.matchName} ` : ''}${TEXTS[type]}${help}`,
    teamId: side === 0 ? game.home : game.away,
    homeScore: scores[0],
    awayScore: scores[1],
    playerAvatar: by ? playerPictures(by).Avatar : '',
    fantasyPoints: rounded(pointsFor(play), 1),
  };
};

const FOULS: Type[] = [Type.ShootingFoul, Type.PersonalFoul];
/** So many fouls in a quarter give the other side free throws. */
const BONUS = 5;

/** Both sides after so many plays. */
const sidesAt = (game: Game, moment: number) => {
  const { sides, plays } = scriptOf(game);
  const last = Math.min(moment, PLAYS) - 1;
  // Who has the ball makes the next play, unless it is a foul.
  const next = plays[last + 1];
  const inQuarter = plays.slice(0, last + 1).filter((_, place) => quarterOf(place) === quarterOf(Math.max(0, last)));
  return sides.map(({ stints }, side) => ({
    bonus: inQuarter.filter((play) => play.side !== side && FOULS.includes(play.type)).length >= BONUS,
    onCourt: last < 0 ? [] : (stints[stintOf(last)] ?? []).map(({ id }) => ({ playerId: id })),
    points: plays[last]?.scores[side] ?? 0,
    hasPossession: !!next && (next.side === side) !== FOULS.includes(next.type),
  }));
};

export const basketballRow = (game: Game, { moment }: GameState) => {
  const [homeDetails, awayDetails] = sidesAt(game, moment);
  const lastPlay = playRecord(game, Math.min(moment, PLAYS) - 1);
  return { Clock: lastPlay.clock, LiveDetails: { lastPlay, homeDetails, awayDetails } };
};

/** A player's statistics in a game. */
export const basketballStats = (player: Player, game: Game, { moment }: GameState) => {
  const script = scriptOf(game);
  const sheet = sheetsIn(script, Math.max(0, moment)).get(player);
  const isOnRoster = script.sides.some(({ starters, bench }) => [...starters, ...bench].includes(player));
  return {
    ...sheet,
    gameId: game.id,
    playerId: player.id,
    score: scoreOf(sheet),
    started: script.sides.some(({ starters }) => starters.includes(player)),
    played: !!sheet,
    onRoster: isOnRoster,
  };
};

/** What followers of a game hear when a play happens. */
export const basketballEvents = (game: Game, state: GameState) => {
  const place = Math.min(state.moment, PLAYS) - 1;
  const { by, other } = scriptOf(game).plays[place] ?? {};
  const [home, away] = sidesAt(game, place + 1);
  const event = {
    gameId: game.id,
    gameStatus: state.status,
    play: playRecord(game, place),
    homeBonus: home?.bonus,
    awayBonus: away?.bonus,
    homeOnCourt: home?.onCourt,
    awayOnCourt: away?.onCourt,
  };
  const players = [by, other].filter((player) => player !== undefined);
  return [
    { event: 'nba_live_event', data: event },
    ...players.map((player) => ({ event: 'nba_live_stats', data: basketballStats(player, game, state) })),
  ];
};
