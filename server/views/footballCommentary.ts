import { FootballLiveCommentaryType as Type, GameEventReasons, GameEventTypes } from '@/constants/liveEvents';
import type { FootballCommentaryEntryRecord } from '@/records/liveGames';
import type { GameEvent, Script } from '../world/football/script';
import { GAME_LENGTH } from '../world/football/script';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';
import { playerPictures } from './player';
import { teamLogo } from './team';

type Words = [english: string, french: string];

const withNames = (event: GameEvent): [type: string, words: Words] => {
  const { kind, by, other, against, reason } = event;
  const [first, second] = [by.name, other?.name];
  const team = findTeam(event.team).shortName;
  switch (kind) {
    case GameEventTypes.G:
      return [
        Type.Goal,
        [
          `${first} scores for ${team}${second ? `, set up by ${second}` : ''}.`,
          `${first} marque pour ${team}${second ? `, sur une passe de ${second}` : ''}.`,
        ],
      ];
    case GameEventTypes.PG:
      return [
        Type.PenaltyGoal,
        [`${first} converts the penalty for ${team}.`, `${first} transforme le penalty pour ${team}.`],
      ];
    case GameEventTypes.OG:
      return [
        Type.OwnGoal,
        [`${first} turns the ball into his own net.`, `${first} détourne le ballon dans son propre but.`],
      ];
    case GameEventTypes.YC:
      return [Type.YellowCard, [`${first} is booked.`, `${first} est averti.`]];
    case GameEventTypes.Y2C:
      return [
        Type.SecondYellowCard,
        [`A second booking: ${first} has to go.`, `Deuxième avertissement : ${first} sort.`],
      ];
    case GameEventTypes.RC:
      return [Type.RedCard, [`${first} is sent off.`, `${first} est expulsé.`]];
    case 'missed penalty':
      return [
        Type.PenaltySaved,
        [
          `${second ?? against?.name} keeps out the penalty of ${first}.`,
          `${second ?? against?.name} arrête le penalty de ${first}.`,
        ],
      ];
    default: {
      const isHurt = reason === GameEventReasons.Injury;
      return [
        Type.Substitution,
        [
          `${first} comes on for ${second}${isHurt ? ', who is hurt' : ''}.`,
          `${first} remplace ${second}${isHurt ? ', blessé' : ''}.`,
        ],
      ];
    }
  }
};

/** The whistles, and one kind that no app knows. */
const MOMENTS: [minute: number, type: string, words: Words][] = [
  [0, Type.Start, ['The game is on.', 'Le match commence.']],
  [20, 'attendance', ['The stands are full today.', 'Les tribunes sont pleines.']],
  [GAME_LENGTH / 2, Type.End1, ['The teams go in for the break.', 'Les équipes rentrent aux vestiaires.']],
  [GAME_LENGTH / 2 + 1, Type.SecondHalf, ['The second half begins.', 'La seconde période commence.']],
  [GAME_LENGTH, Type.End14, ['The referee ends the game.', "L'arbitre siffle la fin du match."]],
];

const reference = (player?: Player) => ({ exists: !!player, avatar: player && playerPictures(player).Avatar });

/** What has happened up to a moment, the latest first. */
export const footballCommentary = (
  { events }: Script,
  moment: number,
  isFrench: boolean,
): FootballCommentaryEntryRecord[] => {
  const entries = [
    ...MOMENTS.map(([minute, type, words]) => ({ minute, type, words, event: undefined })),
    ...events.map((event) => {
      const [type, words] = withNames(event);
      return { minute: event.minute, type, words, event };
    }),
  ];
  return entries
    .filter(({ minute }) => minute <= moment)
    .sort((a, b) => a.minute - b.minute)
    .map(({ minute, type, words, event }, place) => ({
      id: String(place + 1),
      type,
      time: event ? `${minute}'` : ' ',
      comment: words[isFrench ? 1 : 0],
      playerRef1: reference(event?.by),
      playerRef2: reference(event?.other),
      teamRef1: { avatar: event && teamLogo(findTeam(event.team)) },
    }))
    .reverse();
};
