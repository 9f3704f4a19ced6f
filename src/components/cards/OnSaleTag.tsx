import { DefaultTag } from '@/components/buttons/DefaultTag';
import { useTranslate } from '@/hooks/useTranslate';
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
