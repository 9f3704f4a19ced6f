import { useEffect } from 'react';
import { useAppDispatch } from '@/store/store';
import { initializeLanguage } from '@/store/user/locale';

/** Lets the app speak the language of the last run, or else the phone's. */
export const useLanguage = () => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(initializeLanguage()), [dispatch]);
};
