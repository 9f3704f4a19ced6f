import { BasicError } from '@/constants/apiErrors';
import {
  GAME_NOTIFICATIONS,
  GAMES_NOTIFICATIONS_CHANNEL_NAME,
  MARKET_NOTIFICATIONS_CHANNEL_NAME,
} from '@/constants/notifications';
import { Sports } from '@/constants/sports';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import { refuse } from '../core/refusal';
import { serve, type Call } from '../core/route';
import { gameNotifications } from '../saved/marks';
import { findGame } from '../world/games';
import { currentGameweek } from '../world/gameweeks';
import { findManager } from '../world/managers';
import { isLinedUp, ownPlayersByGame } from '../world/ownPlayers';

const CHANNELS = { Games: GAMES_NOTIFICATIONS_CHANNEL_NAME, Market: MARKET_NOTIFICATIONS_CHANNEL_NAME };

/** The phones on which the asked channel is on, by push token. */
const phonesOf = ({ body, saved }: Call) => {
  const channel = body.choice('enabled_channel', CHANNELS) ?? refuse(BasicError.RequestBodyInvalid, 'No such channel');
  return saved(channel, () => new Set<string>());
};
const tokenOf = ({ body }: Call, name: string) =>
  body.text(name) || refuse(BasicError.RequestBodyInvalid, `"${name}" is missing`);

const settingsOf = ({ body }: Call) =>
  Object.fromEntries(GAME_NOTIFICATIONS.map((name) => [name, body.flag(name)])) as GameNotificationSettingsRecord;
const settingsWith = (...on: string[]) =>
  Object.fromEntries(GAME_NOTIFICATIONS.map((name) => [name, on.includes(name)])) as GameNotificationSettingsRecord;

const defaults = ({ saved }: Call) =>
  saved('defaultGameNotifications', () => ({ settings: settingsWith('startingLineups', 'gameStatusChanges') }));

/** The football games that are still to come and in which the manager has lined players up. */
const comingGames = ({ account, now }: Call) => {
  const manager = findManager(account.managerSlug);
  const games = [...ownPlayersByGame(manager, currentGameweek(Sports.VexaloFootball, now), now)];
  return games.filter(([game, players]) => players.some(isLinedUp) && game.kickOff > now).map(([game]) => game.id);
};

export default [
  serve('POST', 'ENABLE_NOTIFICATIONS_ENDPOINT', '', (call) => {
    const phones = phonesOf(call);
    for (const old of call.body.list('old_known_expo_push_tokens')) phones.delete(old);
    phones.add(tokenOf(call, 'expo_push_token'));
    call.body.ignore('os');
  }),
  serve(
    'POST',
    'DISABLE_NOTIFICATIONS_ENDPOINT',
    '',
    (call) => void phonesOf(call).delete(tokenOf(call, 'expo_token')),
  ),
  serve('POST', 'POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT', '', (call) =>
    phonesOf(call).has(tokenOf(call, 'expo_token')),
  ),
  serve('GET', 'GET_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT', '', (call) => defaults(call).settings),
  serve('POST', 'POST_SETUP_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT', '', (call) => {
    const settings = settingsOf(call);
    defaults(call).settings = settings;
    const games = comingGames(call);
    for (const game of games) gameNotifications(call).set(game, settings);
    return games;
  }),
  serve('POST', 'POST_GAME_NOTIFICATIONS_ENDPOINT', '', (call) => {
    const game = findGame(call.body.text('gameId'), call.now);
    return gameNotifications(call).get(game.id) ?? settingsWith();
  }),
  serve('POST', 'SET_GAME_NOTIFICATIONS_ENDPOINT', '', (call) => {
    const game = findGame(call.body.text('gameId'), call.now);
    gameNotifications(call).set(game.id, settingsOf(call));
  }),
];
