import { View } from 'react-native';
import type { CardSeasonTypes } from '@/constants/cards';
import { useWrite } from '@/hooks/useWrite';
import { getCardSeasonList } from '@/i18n/cardSeasonOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { RootState } from '@/store/store';

interface CardSeasonSelectorProps {
  selectedItemSelector: (state: RootState) => CardSeasonTypes;
  onPress: (season: CardSeasonTypes) => void;
  withTitle?: boolean;
}

/** Cards of this season, older ones, or both. */
export const CardSeasonSelector = ({ selectedItemSelector, onPress, withTitle = false }: CardSeasonSelectorProps) => {
  const write = useWrite();
  return (
    <View>
      {withTitle && <ListSectionTitle label={write('card.seasonality')} />}
      <SegmentedButton<CardSeasonTypes>
        data={getCardSeasonList()}
        selector={selectedItemSelector}
        onPressItem={onPress}
      />
    </View>
  );
};
