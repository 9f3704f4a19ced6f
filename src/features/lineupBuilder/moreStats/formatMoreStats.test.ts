import { PickScoreGroups } from '@/constants/games';
import { FootballPositions } from '@/constants/positions';
import type { PickScoreRecord } from '@/records/analysis';
import type { NextGameRecord } from '@/records/games';
import { formatPickScoreForMoreStatsModal } from './formatMoreStats';

const pickScore = {
  player: { PlayerId: 'p1' },
  pickScore: { position: FootballPositions.Defender, score: PickScoreGroups.A },
  teamId: 'own',
} as PickScoreRecord;
const buildTeamStats = (Average: number, Position: string) => ({
  opponent: { oppScore: { gk: { Average } } },
  form: { l15: { positions: [{ Position }] } },
});
const [home, away] = [buildTeamStats(1, 'leftDef'), buildTeamStats(2, 'centreDef')];
const extraData = {
  opp_score_detailed_map: { league: { home: home.opponent, away: away.opponent } },
  vx5_score_detailed_map: { all: { league: { home: home.form, away: away.form } } },
};
const buildGame = (home_team_id: string, CompSlug?: string) =>
  ({ home_team_id, home_team_logo: 'h', away_team_logo: 'a', game: { GameId: 'g', CompSlug } }) as NextGameRecord;

test.each([
  ['at home', buildGame('own', 'league'), 2, ['centreDef'], 'h'],
  ['away', buildGame('other', 'league'), 1, ['leftDef'], 'a'],
  ['in an unknown competition', buildGame('own'), undefined, [], 'h'],
  ['without a game', undefined, undefined, [], undefined],
])('formats the stats of a player %s', (_, game, expectedAverage, positions, expectedLogo) => {
  const model = formatPickScoreForMoreStatsModal(pickScore, game, extraData);
  expect(model.oppScores?.gk?.Average).toBe(expectedAverage);
  expect(model).toMatchObject({ positions, nextGame: { GameId: game ? 'g' : '' } });
  expect(model.playerTeamLogo).toBe(expectedLogo);
});
