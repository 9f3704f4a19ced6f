import { DefaultTag } from '@/components/buttons/DefaultTag';
import { useTranslate } from '@/hooks/useTranslate';
import { upperFirst } from '@/utils/upperFirst';

export const NoPriceSetTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag
    neutral
    small={small}
    icon={small ? undefined : 'Help'}
    label={upperFirst(useTranslate()('card.noPriceSet'))}
  />
);
