import { FootballFullPosition, FootballPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { zeroPad } from '../../core/numbers';
import { createRandom, type Random } from '../../core/random';
import { isEdgeCase, type Role } from '../edgeCases';
import { FOOTBALL_LEAGUES } from '../leagues';
import { pickCountry, pickName, toSlug } from '../names';
import { FOOTBALL_CLUBS_BY_LEAGUE } from '../teamData';
import { TEAMS } from '../teams';
import type { Player } from '../types';

const { Goalkeeper, Defender, Midfielder, Forward } = FootballPositions;
const FullPosition = FootballFullPosition;

/** Position and full positions of each of a club's 24 players. Within a position, better players usually come first. */
const SQUAD_POSITIONS: [position: string, ...places: string[]][] = [
  [Goalkeeper, FullPosition.gk],
  [Goalkeeper, FullPosition.gk],
  [Goalkeeper, FullPosition.gk],
  [Defender, FullPosition.centreDef],
  [Defender, FullPosition.leftDef, FullPosition.leftMid],
  [Defender, FullPosition.rightDef, FullPosition.rightMid],
  [Defender, FullPosition.centreDef, FullPosition.centreDefMid],
  [Defender, FullPosition.centreDef],
  [Defender, FullPosition.rightDef],
  [Defender, FullPosition.leftDef],
  [Defender, FullPosition.centreDef],
  [Midfielder, FullPosition.centreMid, FullPosition.centreDefMid],
  [Midfielder, FullPosition.centreAttMid, FullPosition.centreMid],
  [Midfielder, FullPosition.centreDefMid],
  [Midfielder, FullPosition.rightMid, FullPosition.rightFwd],
  [Midfielder, FullPosition.leftMid, FullPosition.leftFwd],
  [Midfielder, FullPosition.centreMid],
  [Midfielder, FullPosition.centreDefMid, FullPosition.centreDef],
  [Midfielder, FullPosition.centreAttMid],
  [Forward, FullPosition.centreFwd],
  [Forward, FullPosition.rightFwd, FullPosition.centreFwd],
  [Forward, FullPosition.leftFwd, FullPosition.leftMid],
  [Forward, FullPosition.centreFwd],
  [Forward, FullPosition.rightFwd],
];
const CLUBLESS_PLAYER_COUNT = 12;
const CARDLESS_PLAYER_COUNT = 8;

const SUMMER_TRANSFER_DATE = Date.UTC(2026, 7, 1);
const WINTER_TRANSFER_DATE = Date.UTC(2026, 1, 1);
const FIRST_CLUB_START_DATE = Date.UTC(2023, 6, 1);

const EDGE_CASE_NAMES: Partial<Record<Role, string>> = {
  playerWithSingleName: 'Zandoval',
  playerWithLongName: 'Maximiliano-Alexander Vandenbroeckhoven Castellarrubias',
  playerWithApostrophe: "Callum O'Drannick",
  playerWithHyphen: 'Jean-Noël Vaucigny-Torvelle',
  playerWithAccents: 'Łukáš Żärnøvić',
  namesake: 'Théo Lavrigny',
  otherNamesake: 'Théo Lavrigny',
};
const getEdgeCaseName = (id: string) =>
  Object.entries(EDGE_CASE_NAMES).find(([edgeCase]) => isEdgeCase(edgeCase as Role, id))?.[1];

const pickClubs = (random: Random, id: string, team: string | undefined): Player['clubs'] => {
  const other = random.pick(Object.values(FOOTBALL_CLUBS_BY_LEAGUE).flat()).id;
  const transferDate = random.pick([SUMMER_TRANSFER_DATE, WINTER_TRANSFER_DATE]);
  const hasMoved = random.chance(0.08) || isEdgeCase('playerWhoMoved', id);
  if (!team) return [{ team: other, from: FIRST_CLUB_START_DATE, to: SUMMER_TRANSFER_DATE }];
  if (!hasMoved || other === team) return [{ team, from: FIRST_CLUB_START_DATE }];
  return [
    { team: other, from: FIRST_CLUB_START_DATE, to: transferDate },
    { team, from: transferDate },
  ];
};

const makePlayer = (playerNumber: number, squadIndex: number, team?: string): Player => {
  const id = `p${zeroPad(playerNumber, 5)}`;
  const random = createRandom('player', id);
  const [position, ...fullPositions] = SQUAD_POSITIONS[squadIndex] as [string, ...string[]];
  const positionRank = SQUAD_POSITIONS.slice(0, squadIndex).filter(([other]) => other === position).length;
  const club = TEAMS.find((candidate) => candidate.id === team);
  const country = pickCountry(random, FOOTBALL_LEAGUES.find(({ slug }) => slug === club?.league)?.country ?? 'fr');
  const [firstName, lastName] = pickName(random, country);
  const name = getEdgeCaseName(id) ?? `${firstName} ${lastName}`;
  const shortName = name.slice(name.indexOf(' ') + 1);
  const age = random.between(17, 37);
  return {
    id,
    sport: Sports.VexaloFootball,
    slug: toSlug(name),
    name,
    matchName: shortName === name ? '' : `${name[0]}. ${shortName}`,
    shortName,
    born: Date.UTC(2026, 11, 1) - Math.floor(age * 365.25) * ONE_DAY_AS_MS,
    country,
    height: position === Goalkeeper ? random.whole(185, 200) : random.whole(166, 195),
    shirtNumber: squadIndex === 0 ? 1 : squadIndex + 1 + 24 * random.whole(0, 1),
    position,
    places: fullPositions,
    talent: Math.round(Math.min(99, Math.max(20, (club?.strength ?? 45) - positionRank * 3 + random.deviation() * 6))),
    clubs: pickClubs(random, id, team),
    contractEnd: Date.UTC(random.whole(2027, 2031), 5, 30),
    hasCards: playerNumber <= LAST_PLAYER_NUMBER_WITH_CARDS,
  };
};

const CLUBS = Object.values(FOOTBALL_CLUBS_BY_LEAGUE).flat();
const LAST_PLAYER_NUMBER_WITH_CARDS = CLUBS.length * SQUAD_POSITIONS.length + CLUBLESS_PLAYER_COUNT;

/** Creates the players of all clubs, as well as a few players without a club and a few without cards. */
export const footballPlayers = (): Player[] => {
  const clubPlayers = CLUBS.flatMap(({ id }, i) =>
    SQUAD_POSITIONS.map((_, squadIndex) => makePlayer(i * SQUAD_POSITIONS.length + squadIndex + 1, squadIndex, id)),
  );
  const planPlayers = (count: number, getTeamId: (i: number) => string | undefined) =>
    Array.from({ length: count }, (_, i) => ({ place: (3 + i * 2) % SQUAD_POSITIONS.length, team: getTeamId(i) }));
  const otherPlayers = [
    ...planPlayers(CLUBLESS_PLAYER_COUNT, () => undefined),
    ...planPlayers(CARDLESS_PLAYER_COUNT, (i) => CLUBS[i * 7]?.id),
  ];
  return [
    ...clubPlayers,
    ...otherPlayers.map(({ place, team }, i) => makePlayer(clubPlayers.length + i + 1, place, team)),
  ];
};
