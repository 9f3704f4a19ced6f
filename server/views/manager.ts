import type { ManagerSummary } from '@/records/results';
import type { PublicManagerProfile } from '@/records/user';
import type { Manager } from '../world/managers';
import { toIsoTime } from './date';
import { getPictureUrl } from './pictureUrl';

export const toPublicManagerProfile = ({ nickname, slug, hasPicture, joined }: Manager): PublicManagerProfile => ({
  Nickname: nickname,
  PictureUrl: hasPicture ? getPictureUrl('managers', slug) : '',
  CreationDate: toIsoTime(joined),
});

export const toManagerSummary = (manager: Manager): ManagerSummary => ({
  ...toPublicManagerProfile(manager),
  Slug: manager.slug,
  TeamName: manager.clubName,
  VexaloId: manager.vexaloId,
});

/** Returns a manager with their address, for example as the buyer or seller of a card. */
export const toTrader = (manager: Manager) => ({
  ...toPublicManagerProfile(manager),
  TeamName: manager.clubName,
  VexaloAddress: manager.address,
});
