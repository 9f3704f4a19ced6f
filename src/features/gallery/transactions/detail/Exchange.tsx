import type { ReactNode } from 'react';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';

/** What the manager gave, over what he got for it. */
export const Exchange = ({ sent, received }: { sent: ReactNode; received: ReactNode }) => {
  const write = useWrite();
  return (
    <>
      <Body colorRef="onSurfaceVariant">{write('gallery.transactions.sent')}</Body>
      {sent}
      <Icon name="SwapHoriz" width={38} />
      <Body colorRef="onSurfaceVariant">{write('gallery.transactions.received')}</Body>
      {received}
    </>
  );
};
