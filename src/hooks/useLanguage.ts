import { useEffect } from 'react';
import { useAppDispatch } from '@/store/store';
import { initializeLanguage } from '@/store/user/locale';

/** Sets the app to the stored language or, on the first launch, to the device's language. */
export const useLanguage = () => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(initializeLanguage()), [dispatch]);
};
