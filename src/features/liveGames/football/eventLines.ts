import { GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import type { FootballGameEventRecord } from '@/records/liveGames';
import type { IconName } from '@/theme/icons/iconNames';
import type { ColorRef } from '@/theme/themeColors';

/** A player in an event. */
export interface EventLine {
  icon?: IconName;
  /** Looks out from behind the first one. */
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

/** Who did what; nobody in an event of a kind that the app doesn't know. */
export const getEventLines = (event: FootballGameEventRecord): EventLine[] => {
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
  const scorer: EventLine = {
    icon: type === GameEventTypes.OG ? 'OwnGoal' : 'Goal',
    secondIcon: type === GameEventTypes.PG ? 'PenaltyWon' : undefined,
    name: event.scorer_name,
    playerId: event.scorer_id,
  };
  const { assistant_id: playerId, assistant_name: name } = event;
  return playerId ? [scorer, { icon: 'Assist', name, playerId }] : [scorer];
};
