import { View } from 'react-native';
import type { CardSeasonTypes } from '@/constants/cards';
import { useTranslate } from '@/hooks/useTranslate';
import { getCardSeasonList } from '@/i18n/cardSeasonOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { RootState } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

interface CardSeasonSelectorProps {
  selectedItemSelector: (state: RootState) => CardSeasonTypes;
  onPress: (season: CardSeasonTypes) => void;
  withTitle?: boolean;
}

/** Cards of this season, older ones, or both. */
export const CardSeasonSelector = ({ selectedItemSelector, onPress, withTitle = false }: CardSeasonSelectorProps) => {
  const translate = useTranslate();
  return (
    <View>
      {withTitle && <ListSectionTitle label={upperFirst(translate('card.seasonality'))} />}
      <SegmentedButton<CardSeasonTypes>
        data={getCardSeasonList()}
        selector={selectedItemSelector}
        onPressItem={onPress}
      />
    </View>
  );
};
