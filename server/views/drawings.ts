import { UppercaseScarcities } from '@/constants/scarcities';
import { fallbackColorOf, initialsOf, type Drawing } from '../core/pictures';
import type { Color } from '../core/png';
import { parseCardId } from '../world/cards';
import { clubIdAt, findPlayer } from '../world/players';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';

const WHITE: Color = [255, 255, 255];
const parseHexColor = (hex: string): Color =>
  [1, 3, 5].map((start) => parseInt(hex.slice(start, start + 2), 16)) as unknown as Color;

const SCARCITY_COLORS: Record<string, Color> = {
  [UppercaseScarcities.Limited]: [214, 162, 41],
  [UppercaseScarcities.Rare]: [196, 48, 48],
  [UppercaseScarcities.SuperRare]: [44, 92, 196],
  [UppercaseScarcities.Unique]: [28, 28, 32],
};
/** Height of a card divided by its width. */
const CARD_RATIO = 1.612;

const toTeamDrawing = (id: string): Drawing => {
  const { code, colours } = findTeam(id);
  return { text: code, back: parseHexColor(colours[0]), front: parseHexColor(colours[1]), shape: 'shield' };
};

const toPlayerDrawing = (player: Player): Drawing => {
  const club = clubIdAt(player, Date.UTC(2026, 8, 1));
  const [back, front] = club ? findTeam(club).colours : ['#707070', '#ffffff'];
  return { text: initialsOf(player.slug), back: parseHexColor(back), front: parseHexColor(front), shape: 'player' };
};

/**
 * Functions that create a drawing from a record's id, keyed by the folder in the picture's path. Pictures in other
 * folders show the initials of the id.
 */
const DRAWING_CREATORS: Record<string, (id: string) => Drawing> = {
  teams: toTeamDrawing,
  players: (id) => toPlayerDrawing(findPlayer(id)),
  // Leaves room above the head, because page headers crop the upper quarter of the picture.
  squared: (id) => ({ ...toPlayerDrawing(findPlayer(id)), size: 0.72 }),
  // Cards are drawn from their id alone, because collections also show cards that nobody owns.
  cards: (id) => {
    const cardDetails = parseCardId(id);
    if (!cardDetails) return { text: initialsOf(id), back: fallbackColorOf(id), front: WHITE, ratio: CARD_RATIO };
    return {
      ...toPlayerDrawing(cardDetails.player),
      ground: SCARCITY_COLORS[cardDetails.scarcity] ?? WHITE,
      ratio: CARD_RATIO,
    };
  },
  managers: (id) => ({ text: initialsOf(id), back: fallbackColorOf(id), front: WHITE, shape: 'disc' }),
  round: (id) => ({ text: id.replace('_', ''), back: fallbackColorOf(id), front: WHITE, shape: 'disc' }), // country flags
};

/** Returns the drawing for a path such as "/img/teams/arsenal-london.png". */
export const getDrawing = (path: string): Drawing => {
  const segments = decodeURIComponent(path).split('/');
  const id = (segments.at(-1) ?? '').replace(/\.\w+$/, '');
  const folder = segments.find((segment) => Object.hasOwn(DRAWING_CREATORS, segment)) ?? '';
  return DRAWING_CREATORS[folder]?.(id) ?? { text: initialsOf(id), back: fallbackColorOf(id), front: WHITE };
};
