import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import type { IconName } from '@/theme/icons/iconNames';

const ICONS: Partial<Record<Sports, IconName>> = {
  [Sports.VexaloFootball]: 'SportsSoccer',
  [Sports.VexaloBasketball]: 'SportsBasketball',
  [Sports.VexaloBaseball]: 'SportsBaseball',
};

export const SportTag = ({ sport }: { sport: Sports }) => {
  const write = useWrite();
  return <DefaultTag neutral icon={ICONS[sport]} label={write(`sportsShort.${sport}`)} />;
};
