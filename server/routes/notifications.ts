import { BasicError } from '@/constants/apiErrors';
import {
  GAME_NOTIFICATIONS,
  GAMES_NOTIFICATIONS_CHANNEL_NAME,
  MARKET_NOTIFICATIONS_CHANNEL_NAME,
} from '@/constants/notifications';
import { Sports } from '@/constants/sports';
import type { GameNotificationSettingsRecord } from '@/records/notifications';
import { refuse } from '../core/refusal';
import { serve, type HandlerContext } from '../core/route';
import { gameNotifications } from '../saved/marks';
import { findGame } from '../world/games';
import { getCurrentGameweek } from '../world/gameweeks';
import { findManager } from '../world/managers';
import { isLinedUp, getOwnedPlayersAndLineupsByGame } from '../world/ownedPlayers';

const NOTIFICATION_CHANNELS = { Games: GAMES_NOTIFICATIONS_CHANNEL_NAME, Market: MARKET_NOTIFICATIONS_CHANNEL_NAME };

/** Returns the push tokens of the devices that have turned on the requested channel. */
const getPushTokens = ({ body, saved }: HandlerContext) => {
  const channel =
    body.choice('enabled_channel', NOTIFICATION_CHANNELS) ??
    refuse(BasicError.RequestBodyInvalid, '"enabled_channel" is missing');
  return saved(channel, () => new Set<string>());
};
const readPushToken = ({ body }: HandlerContext, name: string) =>
  body.text(name) || refuse(BasicError.RequestBodyInvalid, `"${name}" is missing`);

const readGameNotificationSettings = ({ body }: HandlerContext) =>
  Object.fromEntries(GAME_NOTIFICATIONS.map((name) => [name, body.flag(name)])) as GameNotificationSettingsRecord;
const createGameNotificationSettings = (...enabledNames: string[]) =>
  Object.fromEntries(
    GAME_NOTIFICATIONS.map((name) => [name, enabledNames.includes(name)]),
  ) as GameNotificationSettingsRecord;

const getDefaultGameNotifications = ({ saved }: HandlerContext) =>
  saved('defaultGameNotifications', () => ({
    settings: createGameNotificationSettings('startingLineups', 'gameStatusChanges'),
  }));

/**
 * Returns the ids of the current gameweek's upcoming football games in which players from the user's lineups take part.
 */
const findUpcomingGameIds = ({ account, now }: HandlerContext) => {
  const manager = findManager(account.managerSlug);
  const games = [...getOwnedPlayersAndLineupsByGame(manager, getCurrentGameweek(Sports.VexaloFootball, now), now)];
  return games.filter(([game, players]) => players.some(isLinedUp) && game.kickOff > now).map(([game]) => game.id);
};

export default [
  serve('POST', 'ENABLE_NOTIFICATIONS_ENDPOINT', '', (context) => {
    const pushTokens = getPushTokens(context);
    for (const token of context.body.list('old_known_expo_push_tokens')) pushTokens.delete(token);
    pushTokens.add(readPushToken(context, 'expo_push_token'));
    context.body.ignore('os');
  }),
  serve(
    'POST',
    'DISABLE_NOTIFICATIONS_ENDPOINT',
    '',
    (context) => void getPushTokens(context).delete(readPushToken(context, 'expo_token')),
  ),
  serve('POST', 'POST_RETRIEVE_NOTIFICATIONS_STATUS_BY_CHANNEL_ENDPOINT', '', (context) =>
    getPushTokens(context).has(readPushToken(context, 'expo_token')),
  ),
  serve(
    'GET',
    'GET_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT',
    '',
    (context) => getDefaultGameNotifications(context).settings,
  ),
  serve('POST', 'POST_SETUP_DEFAULT_GAME_NOTIFICATIONS_ENDPOINT', '', (context) => {
    const settings = readGameNotificationSettings(context);
    getDefaultGameNotifications(context).settings = settings;
    const games = findUpcomingGameIds(context);
    for (const game of games) gameNotifications(context).set(game, settings);
    return games;
  }),
  serve('POST', 'POST_GAME_NOTIFICATIONS_ENDPOINT', '', (context) => {
    const game = findGame(context.body.text('gameId'), context.now);
    return gameNotifications(context).get(game.id) ?? createGameNotificationSettings();
  }),
  serve('POST', 'SET_GAME_NOTIFICATIONS_ENDPOINT', '', (context) => {
    const game = findGame(context.body.text('gameId'), context.now);
    gameNotifications(context).set(game.id, readGameNotificationSettings(context));
  }),
];
