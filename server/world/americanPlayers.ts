import { ONE_DAY_AS_MS } from '@/constants/time';
import { zeroPad } from '../core/numbers';
import { createRandom } from '../core/random';
import type { Sport } from './gameweeks';
import { pickCountry, pickName, toSlug } from './names';
import type { TeamData } from './teamData';
import type { Player } from './types';

const FIRST_CLUB_START_DATE = Date.UTC(2023, 6, 1);
const TRANSFER_DATE = Date.UTC(2026, 7, 1);

interface SquadOptions {
  sport: Sport;
  /** Number in the first player's id. The ids of the other players count up from it. */
  first: number;
  clubs: TeamData[];
  /** Positions of a club's players. Within a position, better players come first. */
  squadPositions: readonly string[];
  otherPositions: Record<string, readonly string[]>;
  /** Returns the shortest and tallest height in centimeters. */
  getHeightRange: (position: string) => [from: number, to: number];
}

/** Creates the players of all basketball or baseball clubs. */
export const createAmericanPlayers = ({
  sport,
  first,
  clubs,
  squadPositions,
  otherPositions,
  getHeightRange,
}: SquadOptions): Player[] =>
  clubs.flatMap((club, clubIndex) =>
    squadPositions.map((position, index): Player => {
      const id = `p${zeroPad(first + clubIndex * squadPositions.length + index, 5)}`;
      const random = createRandom('player', id);
      const country = pickCountry(random, 'us');
      const [firstName, shortName] = pickName(random, country);
      const name = `${firstName} ${shortName}`;
      const formerClub = random.chance(0.08) ? random.pick(clubs) : club;
      const positionRank = squadPositions.slice(0, index).filter((other) => other === position).length;
      return {
        id,
        sport,
        slug: toSlug(name),
        name,
        matchName: `${firstName[0]}. ${shortName}`,
        shortName,
        born: Date.UTC(2026, 11, 1) - Math.floor(random.between(19, 38) * 365.25) * ONE_DAY_AS_MS,
        country,
        height: random.whole(...getHeightRange(position)),
        shirtNumber: random.whole(0, 99),
        position,
        otherPositions: otherPositions[position],
        places: [position],
        talent: Math.round(
          Math.min(99, Math.max(20, club.strength - positionRank * 7 - index * 0.4 + random.deviation() * 7)),
        ),
        clubs:
          formerClub === club
            ? [{ team: club.id, from: FIRST_CLUB_START_DATE }]
            : [
                { team: formerClub.id, from: FIRST_CLUB_START_DATE, to: TRANSFER_DATE },
                { team: club.id, from: TRANSFER_DATE },
              ],
        contractEnd: Date.UTC(random.whole(2027, 2031), 5, 30),
        hasCards: true,
      };
    }),
  );
