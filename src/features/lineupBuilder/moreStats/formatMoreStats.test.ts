import { PickScoreGroups } from '@/constants/games';
import { FootballPositions } from '@/constants/positions';
import type { PickScoreRecord } from '@/records/analysis';
import type { NextGameRecord } from '@/records/games';
import { formatPickScoreForMoreStatsModal } from './formatMoreStats';

const item = {
  player: { PlayerId: 'p1' },
  pickScore: { position: FootballPositions.Defender, score: PickScoreGroups.A },
  teamId: 'own',
} as PickScoreRecord;
const sideOf = (Average: number, Position: string) => ({
  opponent: { oppScore: { gk: { Average } } },
  form: { l15: { positions: [{ Position }] } },
});
const [home, away] = [sideOf(1, 'leftDef'), sideOf(2, 'centreDef')];
const extra = {
  opp_score_detailed_map: { league: { home: home.opponent, away: away.opponent } },
  vx5_score_detailed_map: { all: { league: { home: home.form, away: away.form } } },
};
const gameAt = (home_team_id: string, CompSlug?: string) =>
  ({ home_team_id, home_team_logo: 'h', away_team_logo: 'a', game: { GameId: 'g', CompSlug } }) as NextGameRecord;

test.each([
  ['at home', gameAt('own', 'league'), 2, ['centreDef'], 'h'],
  ['away', gameAt('other', 'league'), 1, ['leftDef'], 'a'],
  ['in an unknown competition', gameAt('own'), undefined, [], 'h'],
  ['without a game', undefined, undefined, [], undefined],
])('%s, a player is measured against his opponent on the other side', (_, game, average, positions, logo) => {
  const model = formatPickScoreForMoreStatsModal(item, game, extra);
  expect(model.oppScores?.gk?.Average).toBe(average);
  expect(model).toMatchObject({ positions, nextGame: { GameId: game ? 'g' : '' } });
  expect(model.playerTeamLogo).toBe(logo);
});
