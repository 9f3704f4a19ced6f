import { useT } from '@/hooks/useT';
import { DefaultTag } from '@/kit/buttons/DefaultTag';

export const NotForSaleTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag
    small={small}
    icon={small ? undefined : 'Lock'}
    graphicBackgroundColorRef="inverseSurface"
    graphicColorRef="inverseOnSurface"
    label={useT()('card.notForSale')}
  />
);
