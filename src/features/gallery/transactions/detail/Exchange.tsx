import type { ReactNode } from 'react';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import { upperFirst } from '@/utils/upperFirst';

/** What the manager gave, over what he got for it. */
export const Exchange = ({ sent, received }: { sent: ReactNode; received: ReactNode }) => {
  const translate = useTranslate();
  return (
    <>
      <Body colorRef="onSurfaceVariant">{upperFirst(translate('gallery.transactions.sent'))}</Body>
      {sent}
      <Icon name="SwapHoriz" width={38} />
      <Body colorRef="onSurfaceVariant">{upperFirst(translate('gallery.transactions.received'))}</Body>
      {received}
    </>
  );
};
