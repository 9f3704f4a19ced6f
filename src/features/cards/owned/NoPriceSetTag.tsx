import { useT } from '@/hooks/useT';
import { DefaultTag } from '@/kit/buttons/DefaultTag';

export const NoPriceSetTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag neutral small={small} icon={small ? undefined : 'Help'} label={useT()('card.noPriceSet')} />
);
