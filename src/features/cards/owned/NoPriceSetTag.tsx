import { useWrite } from '@/hooks/useWrite';
import { DefaultTag } from '@/kit/buttons/DefaultTag';

export const NoPriceSetTag = ({ small = false }: { small?: boolean }) => (
  <DefaultTag neutral small={small} icon={small ? undefined : 'Help'} label={useWrite()('card.noPriceSet')} />
);
