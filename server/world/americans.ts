import { ONE_DAY_AS_MS } from '@/constants/time';
import { padded } from '../core/numbers';
import { chanceFor } from '../core/random';
import type { ClubRow } from './clubs';
import type { Sport } from './gameweeks';
import { countryOf, nameOf, slugOf } from './names';
import type { Player } from './types';

const LONG_AGO = Date.UTC(2023, 6, 1);
const SUMMER = Date.UTC(2026, 7, 1);

interface Squads {
  sport: Sport;
  /** The number of the first player's id. */
  first: number;
  clubs: ClubRow[];
  /** The positions of a squad, the better players first. */
  squad: readonly string[];
  otherPositions: Record<string, readonly string[]>;
  /** In centimetres. */
  heightsOf: (position: string) => [from: number, to: number];
}

/** The players of basketball or baseball. */
export const makeAmericans = ({ sport, first, clubs, squad, otherPositions, heightsOf }: Squads): Player[] =>
  clubs.flatMap((club, team) =>
    squad.map((position, place): Player => {
      const id = `p${padded(first + team * squad.length + place, 5)}`;
      const chance = chanceFor('player', id);
      const country = countryOf(chance, 'us');
      const [firstName, shortName] = nameOf(chance, country);
      const name = `${firstName} ${shortName}`;
      const former = chance.happens(0.08) ? chance.pick(clubs) : club;
      const rank = squad.slice(0, place).filter((one) => one === position).length;
      return {
        id,
        sport,
        slug: slugOf(name),
        name,
        matchName: `${firstName[0]}. ${shortName}`,
        shortName,
        born: Date.UTC(2026, 11, 1) - Math.floor(chance.between(19, 38) * 365.25) * ONE_DAY_AS_MS,
        country,
        height: chance.whole(...heightsOf(position)),
        shirtNumber: chance.whole(0, 99),
        position,
        otherPositions: otherPositions[position],
        places: [position],
        talent: Math.round(Math.min(99, Math.max(20, club.strength - rank * 7 - place * 0.4 + chance.swing() * 7))),
        clubs:
          former === club
            ? [{ team: club.id, from: LONG_AGO }]
            : [
                { team: former.id, from: LONG_AGO, to: SUMMER },
                { team: club.id, from: SUMMER },
              ],
        contractEnd: Date.UTC(chance.whole(2027, 2031), 5, 30),
        hasCards: true,
      };
    }),
  );
