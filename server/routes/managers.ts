import type { GamingUtilityRecord } from '@/records/gallery';
import type { ManagerInfoAnswer } from '@/records/user';
import { feature, serve, todo } from '../core/feature';
import { gamingUtility } from '../views/galleryCard';
import { managerEntry } from '../views/manager';
import { servicesOf } from '../world/careers';
import { findManager } from '../world/managers';

export default feature('managers', [
  serve('GET', 'GET_MANAGER_INFO_ENDPOINT', ':manager', ({ params }): ManagerInfoAnswer => {
    const manager = findManager(params.manager);
    return { manager: { ...managerEntry(manager), TeamName: manager.clubName, VexaloAddress: manager.address } };
  }),
  serve('GET', 'GET_GALLERY_GAMING_UTILITY_ENDPOINT', '', ({ query, now }): GamingUtilityRecord[] =>
    servicesOf({ manager: findManager(query.text('manager')), now }).map((service) => gamingUtility(service, now)),
  ),
  todo('GET_MANAGER_INFO_BEST_LINEUPS', 'GET_MANAGER_INFO_REWARDS_SPLITS', 'GET_MANAGER_GAMING_STATS_ENDPOINT'),
]);
