import type { ListedManager } from '@/records/results';
import type { ManagerEntry } from '@/records/user';
import type { Manager } from '../world/managers';
import { isoTime } from './date';
import { picture } from './picture';

/** How a manager appears to others. */
export const managerEntry = ({ nickname, slug, hasPicture, joined }: Manager): ManagerEntry => ({
  Nickname: nickname,
  PictureUrl: hasPicture ? picture('managers', slug) : '',
  CreationDate: isoTime(joined),
});

/** The same in a list of managers. */
export const listedManager = (manager: Manager): ListedManager => ({
  ...managerEntry(manager),
  Slug: manager.slug,
  TeamName: manager.clubName,
  VexaloId: manager.vexaloId,
});

/** The same as he buys and sells cards. */
export const dealerRecord = (manager: Manager) => ({
  ...managerEntry(manager),
  TeamName: manager.clubName,
  VexaloAddress: manager.address,
});
