import { BasicError } from '@/constants/apiErrors';
import { refuse } from '../core/refusal';

export interface Manager {
  slug: string;
  vexaloId: string;
  address: string;
  nickname: string;
  clubName: string;
  hasPicture: boolean;
  joined: string;
}

const manager = (slug: string, number: string, nickname: string, clubName: string, joined: string): Manager => ({
  slug,
  vexaloId: `manager-${number}`,
  address: `0x${number.repeat(10)}`,
  nickname,
  clubName,
  hasPicture: slug !== 'nina-valcroze',
  joined,
});

const managers = [
  manager('marie-orvelin', '0007', 'Marie Orvelin', 'Harbour Lights', '2023-09-14'),
  manager('noah-tressigny', '0012', 'Noah Tressigny', 'Les Renards du Nord', '2024-02-03'),
  manager('nina-valcroze', '0031', 'nina', '', '2026-12-10'),
  manager('tom-ashgrave', '0044', 'Tom Ashgrave', 'Ashgrave Wanderers', '2026-11-28'),
];

/** Requests use any of a manager's three ids. */
export const findManager = (id: string): Manager =>
  managers.find(({ slug, vexaloId, address }) => [slug, vexaloId, address].includes(id)) ??
  refuse(BasicError.NotFound, `There is no manager "${id}"`);
