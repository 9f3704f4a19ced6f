import { useT } from '@/hooks/useT';
import { DefaultTag } from '@/kit/buttons/DefaultTag';

export const OnSaleTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag
    small={small}
    icon={small ? undefined : 'ShoppingCart'}
    graphicBackgroundColorRef="vexaloBrand"
    graphicColorRef="surfaceContainer"
    label={useT()('card.onSale')}
  />
);
