import { feature, serve, todo } from '../core/feature';
import { footballResults } from '../views/footballResults';
import { findGameweek } from '../world/gameweeks';
import { entriesOfManager } from '../world/leaderboards';
import { findManager } from '../world/managers';

export default feature('results', [
  serve('GET', 'GET_VX5_RESULTS_ENDPOINT', ':manager/:gameweek', ({ params, query, now }) => {
    query.number('resizeWidth'); // pictures come in the width that their address names
    const gameweek = findGameweek(params.gameweek);
    return footballResults(entriesOfManager(findManager(params.manager), gameweek, now), gameweek, now);
  }),
  todo(
    'GET_VX5_BASKETBALL_RESULTS_ENDPOINT',
    'GET_VX5_BASEBALL_RESULTS_ENDPOINT',
    'GET_LINEUP_RESULTS_ENDPOINT',
    'POST_VX5_HIDE_LINEUP',
    'POST_VX5_UNHIDE_LINEUP',
  ),
]);
