import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { upperFirst } from '@/utils/upperFirst';

export const NotForSaleTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag
    small={small}
    icon={small ? undefined : 'Lock'}
    graphicBackgroundColorRef="inverseSurface"
    graphicColorRef="inverseOnSurface"
    label={upperFirst(useTranslate()('card.notForSale'))}
  />
);
