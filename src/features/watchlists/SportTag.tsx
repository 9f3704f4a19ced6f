import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import type { IconName } from '@/theme/icons/iconNames';
import { upperFirst } from '@/utils/upperFirst';

const ICONS: Partial<Record<Sports, IconName>> = {
  [Sports.VexaloFootball]: 'SportsSoccer',
  [Sports.VexaloBasketball]: 'SportsBasketball',
  [Sports.VexaloBaseball]: 'SportsBaseball',
};

export const SportTag = ({ sport }: { sport: Sports }) => {
  const translate = useTranslate();
  return <DefaultTag neutral icon={ICONS[sport]} label={upperFirst(translate(`sportsShort.${sport}`))} />;
};
