import type { UnknownAction } from '@reduxjs/toolkit';
import { CardsSortOrder, CollectionsSortOrder } from '@/constants/gallery';
import { PlayerPositionsOptions } from '@/constants/positions';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { getPositionName } from '@/i18n/positionNames';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { selectCollectionsPreferences } from '@/store/gallery/collections';
import {
  setCardsPositionFilter,
  setCardsSortOrder,
  setSortKey,
  type CollectionsPreferences,
} from '@/store/gallery/collectionsPrefSlice';
import { useAppDispatch } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

interface PreferenceSheetProps<Field extends keyof CollectionsPreferences> {
  route: 'CollectionsSortOrder' | 'CollectionCardsSortOrder' | 'CollectionCardsPositionsFilter';
  field: Field;
  choose: (value: CollectionsPreferences[Field]) => UnknownAction;
  items: { name: string; value: CollectionsPreferences[Field] & string }[];
}

/** Bottom sheet with the options for a sort order or filter. */
const PreferenceSheet = <Field extends keyof CollectionsPreferences>({
  route,
  field,
  choose,
  items,
}: PreferenceSheetProps<Field>) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal<string>
      title={t('gallery.collections.sort.title')}
      items={items}
      selectedItemSelector={(state) => selectCollectionsPreferences(state)[field] as string}
      onPressItem={(value) => dispatch(choose(value as CollectionsPreferences[Field]))}
      onClose={() => goBack(route)}
    />
  );
};

export const CollectionsSortOrderModal = () => {
  const translate = useTranslate();
  const items = Object.values(CollectionsSortOrder).map((value) => ({
    name: translate(`gallery.collections.sort.${value}`),
    value,
  }));
  return <PreferenceSheet route="CollectionsSortOrder" field="sortKey" choose={setSortKey} items={items} />;
};

export const CollectionCardsSortOrder = () => {
  const t = useT();
  const items = Object.values(CardsSortOrder).map((value) => ({
    name: t(`gallery.collections.cardsSortOrder.${value}`),
    value,
  }));
  return (
    <PreferenceSheet route="CollectionCardsSortOrder" field="cardsSortOrder" choose={setCardsSortOrder} items={items} />
  );
};

const { All, Goalkeeper, Defender, Midfielder, Forward } = PlayerPositionsOptions;
export const CollectionCardsPositionsFilter = () => {
  const translate = useTranslate();
  const items = [All, Goalkeeper, Defender, Midfielder, Forward].map((value) => ({
    name: upperFirst(value === All ? translate('playerPositions.all') : getPositionName(value)),
    value,
  }));
  return (
    <PreferenceSheet
      route="CollectionCardsPositionsFilter"
      field="cardsPositionFilter"
      choose={setCardsPositionFilter}
      items={items}
    />
  );
};
