import { longDateFullyReadable } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { useTranslate } from '@/hooks/useTranslate';
import { Label } from '@/kit/text/Label';

/** Until when a player counts as under 23. */
export const U23RemainingTime = ({ u23EligibilityEnd }: { u23EligibilityEnd?: string | null }) => {
  const translate = useTranslate();
  const getDate = useGetLocalizedDate();
  if (!u23EligibilityEnd) return null;
  return (
    <Label size="small" colorRef="onSurfaceVariant">
      {`U23 ${translate('date.untilDay')} ${getDate(u23EligibilityEnd, longDateFullyReadable)}`}
    </Label>
  );
};
