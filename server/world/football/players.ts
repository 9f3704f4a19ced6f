import { FootballFullPosition, FootballPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { padded } from '../../core/numbers';
import { chanceFor, type Chance } from '../../core/random';
import { isCast, type Role } from '../cast';
import { FOOTBALL_CLUBS } from '../clubs';
import { LEAGUES } from '../leagues';
import { countryOf, nameOf, slugOf } from '../names';
import { TEAMS } from '../teams';
import type { Player } from '../types';

const { Goalkeeper, Defender, Midfielder, Forward } = FootballPositions;
const Place = FootballFullPosition;

/** A football squad: 24 players, in each position the better ones first. */
const SQUAD: [position: string, ...places: string[]][] = [
  [Goalkeeper, Place.gk],
  [Goalkeeper, Place.gk],
  [Goalkeeper, Place.gk],
  [Defender, Place.centreDef],
  [Defender, Place.leftDef, Place.leftMid],
  [Defender, Place.rightDef, Place.rightMid],
  [Defender, Place.centreDef, Place.centreDefMid],
  [Defender, Place.centreDef],
  [Defender, Place.rightDef],
  [Defender, Place.leftDef],
  [Defender, Place.centreDef],
  [Midfielder, Place.centreMid, Place.centreDefMid],
  [Midfielder, Place.centreAttMid, Place.centreMid],
  [Midfielder, Place.centreDefMid],
  [Midfielder, Place.rightMid, Place.rightFwd],
  [Midfielder, Place.leftMid, Place.leftFwd],
  [Midfielder, Place.centreMid],
  [Midfielder, Place.centreDefMid, Place.centreDef],
  [Midfielder, Place.centreAttMid],
  [Forward, Place.centreFwd],
  [Forward, Place.rightFwd, Place.centreFwd],
  [Forward, Place.leftFwd, Place.leftMid],
  [Forward, Place.centreFwd],
  [Forward, Place.rightFwd],
];
const WITHOUT_CLUB = 12;
const WITHOUT_CARDS = 8;

const SUMMER = Date.UTC(2026, 7, 1);
const WINTER = Date.UTC(2026, 1, 1);
const LONG_AGO = Date.UTC(2023, 6, 1);

const ODD_NAMES: Partial<Record<Role, string>> = {
  playerWithSingleName: 'Zandoval',
  playerWithLongName: 'Maximiliano-Alexander Vandenbroeckhoven Castellarrubias',
  playerWithApostrophe: "Callum O'Drannick",
  playerWithHyphen: 'Jean-Noël Vaucigny-Torvelle',
  playerWithAccents: 'Łukáš Żärnøvić',
  namesake: 'Théo Lavrigny',
  otherNamesake: 'Théo Lavrigny',
};
const oddNameOf = (id: string) => Object.entries(ODD_NAMES).find(([role]) => isCast(role as Role, id))?.[1];

const clubsOf = (chance: Chance, id: string, team: string | undefined): Player['clubs'] => {
  const other = chance.pick(Object.values(FOOTBALL_CLUBS).flat()).id;
  const moved = chance.pick([SUMMER, WINTER]);
  const moves = chance.happens(0.08) || isCast('playerWhoMoved', id);
  if (!team) return [{ team: other, from: LONG_AGO, to: SUMMER }];
  if (!moves || other === team) return [{ team, from: LONG_AGO }];
  return [
    { team: other, from: LONG_AGO, to: moved },
    { team, from: moved },
  ];
};

const makePlayer = (number: number, place: number, team?: string): Player => {
  const id = `p${padded(number, 5)}`;
  const chance = chanceFor('player', id);
  const [position, ...places] = SQUAD[place] as [string, ...string[]];
  const rank = SQUAD.slice(0, place).filter(([other]) => other === position).length;
  const club = TEAMS.find((one) => one.id === team);
  const country = countryOf(chance, LEAGUES.find(({ slug }) => slug === club?.league)?.country ?? 'fr');
  const [first, last] = nameOf(chance, country);
  const name = oddNameOf(id) ?? `${first} ${last}`;
  const shortName = name.slice(name.indexOf(' ') + 1);
  const age = chance.between(17, 37);
  return {
    id,
    sport: Sports.VexaloFootball,
    slug: slugOf(name),
    name,
    matchName: shortName === name ? '' : `${name[0]}. ${shortName}`,
    shortName,
    born: Date.UTC(2026, 11, 1) - Math.floor(age * 365.25) * ONE_DAY_AS_MS,
    country,
    height: position === Goalkeeper ? chance.whole(185, 200) : chance.whole(166, 195),
    shirtNumber: place === 0 ? 1 : place + 1 + 24 * chance.whole(0, 1),
    position,
    places,
    talent: Math.round(Math.min(99, Math.max(20, (club?.strength ?? 45) - rank * 3 + chance.swing() * 6))),
    clubs: clubsOf(chance, id, team),
    contractEnd: Date.UTC(chance.whole(2027, 2031), 5, 30),
    hasCards: number <= FIRST_WITHOUT_CARDS,
  };
};

const CLUBS = Object.values(FOOTBALL_CLUBS).flat();
const FIRST_WITHOUT_CARDS = CLUBS.length * SQUAD.length + WITHOUT_CLUB;

/** 24 of each club, some without one, and some without cards. */
export const footballPlayers = (): Player[] => {
  const inClubs = CLUBS.flatMap(({ id }, i) =>
    SQUAD.map((_, place) => makePlayer(i * SQUAD.length + place + 1, place, id)),
  );
  const rest = (count: number, teamOf: (i: number) => string | undefined) =>
    Array.from({ length: count }, (_, i) => ({ place: (3 + i * 2) % SQUAD.length, team: teamOf(i) }));
  const others = [...rest(WITHOUT_CLUB, () => undefined), ...rest(WITHOUT_CARDS, (i) => CLUBS[i * 7]?.id)];
  return [...inClubs, ...others.map(({ place, team }, i) => makePlayer(inClubs.length + i + 1, place, team))];
};
