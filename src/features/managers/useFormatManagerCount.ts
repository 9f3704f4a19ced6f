import { useTranslate } from '@/hooks/useTranslate';

/** Returns a function that formats a number of managers as text, such as "3 managers". */
export const useFormatManagerCount = () => {
  const translate = useTranslate();
  return (count: number) => `${count} ${translate('manager.manager', { count })}`;
};
