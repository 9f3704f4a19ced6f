import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import type { IconName } from '@/theme/icons/iconNames';

const SPORT_ICONS: Partial<Record<Sports, IconName>> = {
  [Sports.VexaloFootball]: 'SportsSoccer',
  [Sports.VexaloBasketball]: 'SportsBasketball',
  [Sports.VexaloBaseball]: 'SportsBaseball',
};

export const SportTag = ({ sport }: { sport: Sports }) => {
  const t = useT();
  return <DefaultTag neutral icon={SPORT_ICONS[sport]} label={t(`sportsShort.${sport}`)} />;
};
