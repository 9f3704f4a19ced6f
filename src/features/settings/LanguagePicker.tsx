import { SUPPORTED_LOCALES_OPTIONS } from '@/constants/locales';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { useAppDispatch } from '@/store/store';
import { updateLocale } from '@/store/user/locale';
import { selectLocale } from '@/store/user/selectors';
import { upperFirst } from '@/utils/upperFirst';

export const LanguagePicker = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('settings.language.title'))}
      items={SUPPORTED_LOCALES_OPTIONS}
      selectedItemSelector={selectLocale}
      onPressItem={(locale) => void dispatch(updateLocale(locale))}
      onClose={() => goBack('LanguagePicker')}
    />
  );
};
