import { MatchupDifficulties } from '@/constants/games';
import type { NextGameTileRecord } from '@/records/games';
import { MatchupDifficulty } from './MatchupDifficulty';
import { NextGameTile } from './NextGameTile';

const NOW = new Date();
const buildGame = (fields: Partial<NextGameTileRecord>, game: Partial<NextGameTileRecord['game']> = {}) => ({
  home: true,
  ...fields,
  game: { GameId: '1', GameTime: NOW.toISOString(), HomeCode: 'ARS', AwayCode: 'CHE', ...game },
});
const NEXT_WEEK = new Date(NOW.getTime() + 7 * 24 * 3_600_000).toISOString();

export default {
  'today, another day, with little data': (
    <>
      <NextGameTile
        game={buildGame(
          { matchupLabel: MatchupDifficulties.Great, matchupScore: 0 },
          { CompDisplayName: 'UEFA women’s champions league qualifying' },
        )}
      />
      <NextGameTile
        game={buildGame(
          { home: false, vexaloGwNumber: 562, matchupLabel: MatchupDifficulties.Bad, matchupScore: 12 },
          { GameTime: NEXT_WEEK, CompDisplayName: 'Premier League' },
        )}
      />
      <NextGameTile game={buildGame({}, { GameTime: NEXT_WEEK, HomeCode: undefined })} />
    </>
  ),
  difficulties: Object.values(MatchupDifficulties).map((label) => (
    <MatchupDifficulty key={label} matchupDifficulty={50} matchupLabel={label} />
  )),
  'difficulties of a whole game': Object.values(MatchupDifficulties).map((label) => (
    <MatchupDifficulty key={label} isOverallScore matchupDifficulty={50} matchupLabel={label} />
  )),
};
