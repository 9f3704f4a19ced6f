import { UppercaseScarcities } from '@/constants/scarcities';
import { colourOf, initialsOf, type Drawing } from '../core/pictures';
import type { Colour } from '../core/png';
import { printOf } from '../world/cards';
import { clubAt, findPlayer } from '../world/players';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';

const WHITE: Colour = [255, 255, 255];
const colour = (hex: string): Colour =>
  [1, 3, 5].map((place) => parseInt(hex.slice(place, place + 2), 16)) as unknown as Colour;

const SCARCITIES: Record<string, Colour> = {
  [UppercaseScarcities.Limited]: [214, 162, 41],
  [UppercaseScarcities.Rare]: [196, 48, 48],
  [UppercaseScarcities.SuperRare]: [44, 92, 196],
  [UppercaseScarcities.Unique]: [28, 28, 32],
};
/** Cards are higher than wide. */
const CARD_RATIO = 1.612;

const ofTeam = (id: string): Drawing => {
  const { code, colours } = findTeam(id);
  return { text: code, back: colour(colours[0]), front: colour(colours[1]), shape: 'shield' };
};

const ofPlayer = (player: Player): Drawing => {
  const club = clubAt(player, Date.UTC(2026, 8, 1));
  const [back, front] = club ? findTeam(club).colours : ['#707070', '#ffffff'];
  return { text: initialsOf(player.slug), back: colour(back), front: colour(front), shape: 'player' };
};

/** How the pictures of records look; all others show the initials of their id. */
const DRAWINGS: Record<string, (id: string) => Drawing> = {
  teams: ofTeam,
  players: (id) => ofPlayer(findPlayer(id)),
  // With room above his head: pages let the upper quarter lie outside their headers.
  squared: (id) => ({ ...ofPlayer(findPlayer(id)), size: 0.72 }),
  // Also those that nobody has: a collection shows what it lacks.
  cards: (id) => {
    const print = printOf(id);
    if (!print) return { text: initialsOf(id), back: colourOf(id), front: WHITE, ratio: CARD_RATIO };
    return { ...ofPlayer(print.player), ground: SCARCITIES[print.scarcity] ?? WHITE, ratio: CARD_RATIO };
  },
  managers: (id) => ({ text: initialsOf(id), back: colourOf(id), front: WHITE, shape: 'disc' }),
  round: (id) => ({ text: id.replace('_', ''), back: colourOf(id), front: WHITE, shape: 'disc' }), // flags
};

/** What a path such as "/img/teams/arsenal-london.png" shows. */
export const drawingOf = (path: string): Drawing => {
  const words = decodeURIComponent(path).split('/');
  const id = (words.at(-1) ?? '').replace(/\.\w+$/, '');
  const kind = words.find((word) => Object.hasOwn(DRAWINGS, word)) ?? '';
  return DRAWINGS[kind]?.(id) ?? { text: initialsOf(id), back: colourOf(id), front: WHITE };
};
