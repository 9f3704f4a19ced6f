import type { ReactNode } from 'react';
import { useT } from '@/hooks/useT';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';

/** Shows what the manager sent and, below it, what they received in return. */
export const SentAndReceived = ({ sent, received }: { sent: ReactNode; received: ReactNode }) => {
  const t = useT();
  return (
    <>
      <Body colorRef="onSurfaceVariant">{t('gallery.transactions.sent')}</Body>
      {sent}
      <Icon name="SwapHoriz" width={38} />
      <Body colorRef="onSurfaceVariant">{t('gallery.transactions.received')}</Body>
      {received}
    </>
  );
};
