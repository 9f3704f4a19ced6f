import type { CardSpecialAttributes } from '@/constants/cards';
import { useWrite } from '@/hooks/useWrite';
import type { OnPressItem, SelectedItems } from '@/i18n/listItems';
import { getCardSpecialAttributesList } from '@/i18n/priceAlertOptions';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';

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
  const write = useWrite();
  return (
    <BottomSheetEmbeddedList
      multiChoice={multiChoice}
      label={write('card.cardEdition')}
      items={getCardSpecialAttributesList()}
      selectedItemsSelector={selectedItemSelector}
      onPressItem={onPress}
    />
  );
};
