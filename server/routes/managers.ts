import type { ManagerInfoAnswer } from '@/records/user';
import { feature, serve, todo } from '../core/feature';
import { managerEntry } from '../views/manager';
import { findManager } from '../world/managers';

export default feature('managers', [
  serve('GET', 'GET_MANAGER_INFO_ENDPOINT', ':manager', ({ params }): ManagerInfoAnswer => {
    const manager = findManager(params.manager);
    return { manager: { ...managerEntry(manager), TeamName: manager.clubName, VexaloAddress: manager.address } };
  }),
  todo(
    'GET_MANAGER_INFO_BEST_LINEUPS',
    'GET_MANAGER_INFO_REWARDS_SPLITS',
    'GET_MANAGER_GAMING_STATS_ENDPOINT',
    'GET_GALLERY_GAMING_UTILITY_ENDPOINT',
  ),
]);
