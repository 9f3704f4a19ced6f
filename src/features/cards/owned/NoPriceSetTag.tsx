import { useTranslate } from '@/hooks/useTranslate';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { upperFirst } from '@/utils/upperFirst';

export const NoPriceSetTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag
    neutral
    small={small}
    icon={small ? undefined : 'Help'}
    label={upperFirst(useTranslate()('card.noPriceSet'))}
  />
);
