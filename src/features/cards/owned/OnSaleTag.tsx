import { useWrite } from '@/hooks/useWrite';
import { DefaultTag } from '@/kit/buttons/DefaultTag';

export const OnSaleTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag
    small={small}
    icon={small ? undefined : 'ShoppingCart'}
    graphicBackgroundColorRef="vexaloBrand"
    graphicColorRef="surfaceContainer"
    label={useWrite()('card.onSale')}
  />
);
