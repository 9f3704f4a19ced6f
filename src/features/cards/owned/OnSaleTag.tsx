import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { upperFirst } from '@/utils/upperFirst';

export const OnSaleTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag
    small={small}
    icon={small ? undefined : 'ShoppingCart'}
    graphicBackgroundColorRef="vexaloBrand"
    graphicColorRef="surfaceContainer"
    label={upperFirst(useTranslate()('card.onSale'))}
  />
);
