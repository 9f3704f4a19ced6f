import { useTranslate } from '@/hooks/useTranslate';

/** "1 manager", "3 managers". */
export const useManagersCount = () => {
  const translate = useTranslate();
  return (count: number) => `${count} ${translate('manager.manager', { count })}`;
};
