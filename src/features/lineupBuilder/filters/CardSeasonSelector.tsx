import { View } from 'react-native';
import type { CardSeasonTypes } from '@/constants/cards';
import { useT } from '@/hooks/useT';
import { getCardSeasonList } from '@/i18n/cardSeasonOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { ListSectionTitle } from '@/kit/text/ListSectionTitle';
import type { RootState } from '@/store/store';

interface CardSeasonSelectorProps {
  selectedItemSelector: (state: RootState) => CardSeasonTypes;
  onPress: (season: CardSeasonTypes) => void;
  withTitle?: boolean;
}

/** Filters cards by season: the current one, earlier ones, or all. */
export const CardSeasonSelector = ({ selectedItemSelector, onPress, withTitle = false }: CardSeasonSelectorProps) => {
  const t = useT();
  return (
    <View>
      {withTitle && <ListSectionTitle label={t('card.seasonality')} />}
      <SegmentedButton<CardSeasonTypes>
        data={getCardSeasonList()}
        selector={selectedItemSelector}
        onPressItem={onPress}
      />
    </View>
  );
};
