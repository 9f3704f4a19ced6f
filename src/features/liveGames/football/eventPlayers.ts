import { GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import type { FootballGameEventRecord } from '@/records/liveGames';
import type { IconName } from '@/theme/icons/iconNames';
import type { ColorRef } from '@/theme/themeColors';

/** A player involved in a game event, such as the scorer of a goal or the player substituted off. */
export interface EventPlayer {
  icon?: IconName;
  /** Shown partly behind the first icon. */
  secondIcon?: IconName;
  name?: string;
  playerId?: string;
  colorRef?: ColorRef;
}

const CARDS: Partial<Record<GameEventTypes, IconName>> = {
  [GameEventTypes.YC]: 'YellowCard',
  [GameEventTypes.Y2C]: 'DoubleYellowCard',
  [GameEventTypes.RC]: 'RedCard',
};

/** Returns the players involved in an event, or an empty list if the event names none. */
export const getEventPlayers = (event: FootballGameEventRecord): EventPlayer[] => {
  const { type } = event;
  if (event.player_id) return [{ icon: type && CARDS[type], name: event.player_name, playerId: event.player_id }];
  if (event.player_on_name)
    return [
      {
        icon: 'SubIn',
        name: event.player_on_name,
        playerId: event.player_on_id,
        colorRef: 'qualityScaleVeryGoodOnSurfaceContainer',
      },
      {
        icon: event.reason === GameEventReasons.Injury ? 'SubsWithInjury' : 'SubOff',
        name: event.player_off_name,
        playerId: event.player_off_id,
        colorRef: 'qualityScaleVeryBadOnSurfaceContainer',
      },
    ];
  if (!event.scorer_id) return [];
  const scorer: EventPlayer = {
    icon: type === GameEventTypes.OG ? 'OwnGoal' : 'Goal',
    secondIcon: type === GameEventTypes.PG ? 'PenaltyWon' : undefined,
    name: event.scorer_name,
    playerId: event.scorer_id,
  };
  const { assistant_id: playerId, assistant_name: name } = event;
  return playerId ? [scorer, { icon: 'Assist', name, playerId }] : [scorer];
};
