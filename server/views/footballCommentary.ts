import { FootballLiveCommentaryType as Type, GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import type { FootballCommentaryEntryRecord } from '@/records/liveGames';
import type { GameEvent, Script } from '../world/football/script';
import { GAME_MINUTES } from '../world/football/script';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';
import { getPlayerPictureUrls } from './player';
import { teamLogo } from './team';

type Translations = [english: string, french: string];

const describeEvent = (event: GameEvent): [type: string, words: Translations] => {
  const { kind, by, other, against, reason } = event;
  const [playerName, otherPlayerName] = [by.name, other?.name];
  const team = findTeam(event.team).shortName;
  switch (kind) {
    case GameEventTypes.G:
      return [
        Type.Goal,
        [
          `${playerName} scores for ${team}${otherPlayerName ? `, set up by ${otherPlayerName}` : ''}.`,
          `${playerName} marque pour ${team}${otherPlayerName ? `, sur une passe de ${otherPlayerName}` : ''}.`,
        ],
      ];
    case GameEventTypes.PG:
      return [
        Type.PenaltyGoal,
        [`${playerName} converts the penalty for ${team}.`, `${playerName} transforme le penalty pour ${team}.`],
      ];
    case GameEventTypes.OG:
      return [
        Type.OwnGoal,
        [`${playerName} turns the ball into his own net.`, `${playerName} détourne le ballon dans son propre but.`],
      ];
    case GameEventTypes.YC:
      return [Type.YellowCard, [`${playerName} is booked.`, `${playerName} est averti.`]];
    case GameEventTypes.Y2C:
      return [
        Type.SecondYellowCard,
        [`A second booking: ${playerName} has to go.`, `Deuxième avertissement : ${playerName} sort.`],
      ];
    case GameEventTypes.RC:
      return [Type.RedCard, [`${playerName} is sent off.`, `${playerName} est expulsé.`]];
    case 'missed penalty':
      return [
        Type.PenaltySaved,
        [
          `${otherPlayerName ?? against?.name} keeps out the penalty of ${playerName}.`,
          `${otherPlayerName ?? against?.name} arrête le penalty de ${playerName}.`,
        ],
      ];
    default: {
      const isInjured = reason === GameEventReasons.Injury;
      return [
        Type.Substitution,
        [
          `${playerName} comes on for ${otherPlayerName}${isInjured ? ', who is hurt' : ''}.`,
          `${playerName} remplace ${otherPlayerName}${isInjured ? ', blessé' : ''}.`,
        ],
      ];
    }
  }
};

/** Commentary entries that every game has, including one of the type "Attendance", which the app doesn't know. */
const STANDARD_COMMENTARY: [minute: number, type: string, words: Translations][] = [
  [0, Type.Start, ['The game is on.', 'Le match commence.']],
  [20, 'Attendance', ['The stands are full today.', 'Les tribunes sont pleines.']],
  [GAME_MINUTES / 2, Type.End1, ['The teams go in for the break.', 'Les équipes rentrent aux vestiaires.']],
  [GAME_MINUTES / 2 + 0.5, Type.SecondHalf, ['The second half begins.', 'La seconde période commence.']],
  [GAME_MINUTES, Type.End14, ['The referee ends the game.', "L'arbitre siffle la fin du match."]],
];

const toPlayerReference = (player?: Player) => ({
  exists: !!player,
  avatar: player && getPlayerPictureUrls(player).Avatar,
});

/** Returns the commentary up to the given minute, latest first. */
export const toFootballCommentary = (
  { events }: Script,
  currentMinute: number,
  isFrench: boolean,
): FootballCommentaryEntryRecord[] => {
  const entries = [
    // Events come first, so that a goal in the last minute isn't after the final whistle.
    ...events.map((event) => {
      const [type, words] = describeEvent(event);
      return { minute: event.minute, type, words, event };
    }),
    ...STANDARD_COMMENTARY.map(([minute, type, words]) => ({ minute, type, words, event: undefined })),
  ];
  return entries
    .filter(({ minute }) => minute <= currentMinute)
    .sort((a, b) => a.minute - b.minute)
    .map(({ minute, type, words, event }, index) => ({
      id: String(index + 1),
      type,
      time: event ? `${minute}'` : ' ',
      comment: words[isFrench ? 1 : 0],
      playerRef1: toPlayerReference(event?.by),
      playerRef2: toPlayerReference(event?.other),
      teamRef1: { avatar: event && teamLogo(findTeam(event.team)) },
    }))
    .reverse();
};
