import type { ListedManager } from '@/records/results';
import type { ManagerEntry } from '@/records/user';
import type { Manager } from '../world/managers';
import { toIsoTime } from './date';
import { getPictureUrl } from './pictureUrl';

/** Returns the details of a manager that other managers can see. */
export const toManagerEntry = ({ nickname, slug, hasPicture, joined }: Manager): ManagerEntry => ({
  Nickname: nickname,
  PictureUrl: hasPicture ? getPictureUrl('managers', slug) : '',
  CreationDate: toIsoTime(joined),
});

export const toListedManager = (manager: Manager): ListedManager => ({
  ...toManagerEntry(manager),
  Slug: manager.slug,
  TeamName: manager.clubName,
  VexaloId: manager.vexaloId,
});

/** Returns a manager as the buyer or seller of cards. */
export const toTrader = (manager: Manager) => ({
  ...toManagerEntry(manager),
  TeamName: manager.clubName,
  VexaloAddress: manager.address,
});
