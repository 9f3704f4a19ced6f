import type { CardSpecialAttributes } from '@/constants/cards';
import { useTranslate } from '@/hooks/useTranslate';
import type { OnPressItem, SelectedItems } from '@/i18n/listItems';
import { getCardSpecialAttributesList } from '@/i18n/priceAlertOptions';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { upperFirst } from '@/utils/upperFirst';

interface CardSpecialAttributesSelectorProps {
  selectedItemSelector: SelectedItems<CardSpecialAttributes>;
  onPress: OnPressItem<CardSpecialAttributes>;
  multiChoice?: boolean;
}

export const CardSpecialAttributesSelector = ({
  selectedItemSelector,
  onPress,
  multiChoice = false,
}: CardSpecialAttributesSelectorProps) => {
  const translate = useTranslate();
  return (
    <BottomSheetEmbeddedList
      multiChoice={multiChoice}
      label={upperFirst(translate('card.cardEdition'))}
      items={getCardSpecialAttributesList()}
      selectedItemsSelector={selectedItemSelector}
      onPressItem={onPress}
    />
  );
};
