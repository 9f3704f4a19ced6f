import { useState } from 'react';
import { View } from 'react-native';
import { Currencies } from '@/constants/currencies';
import { Sports } from '@/constants/sports';
import { getFootballPositions } from '@/i18n/positionOptions';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { AgeSelector } from './AgeSelector';
import { BottomSheetCurrencyFilter } from './BottomSheetCurrencyFilter';
import { BottomSheetPositionFilter } from './BottomSheetPositionFilter';
import { BottomSheetScarcitySelector } from './BottomSheetScarcitySelector';
import { SegmentedButtonScarcitySelector } from './SegmentedButtonScarcitySelector';
import { SportSelector } from './SportSelector';

const columnStyle = { gap: 8, width: '100%' } as const;

const AgeFilterDemo = () => {
  const [ages, setAges] = useState<[number, number]>([18, 99]);
  const [isU23Only, setIsU23Only] = useState(false);
  return (
    <AgeSelector
      ageRangeSelector={() => ages}
      setAgeRange={(...range) => setAges(range)}
      u23OnlySelector={() => isU23Only}
      toggleU23Only={() => setIsU23Only(!isU23Only)}
    />
  );
};

const ListFiltersDemo = () => {
  const [positions, setPositions] = useState<string[]>(['Defender']);
  const [scarcity, setScarcity] = useState<string>('RARE');
  return (
    <View style={columnStyle}>
      <BottomSheetPositionFilter
        positions={getFootballPositions()}
        selectorFunction={() => positions}
        onPressItem={(position) => setPositions(getNewValuesOnPressItem(positions, position))}
      />
      <BottomSheetScarcitySelector
        scarcities={['UNIQUE', 'RARE', 'LIMITED']}
        selectedItemsSelector={() => scarcity}
        onPressItem={setScarcity}
      />
    </View>
  );
};

const SegmentedFiltersDemo = () => {
  const [sport, setSport] = useState<Sports>(Sports.VexaloFootball);
  const [scarcity, setScarcity] = useState<string>('all');
  const [currency, setCurrency] = useState<Currencies>(Currencies.eur);
  return (
    <View style={columnStyle}>
      <SportSelector selectedItemSelector={() => sport} onPress={setSport} />
      <SportSelector withAll selectedItemSelector={() => sport} onPress={setSport} />
      <SegmentedButtonScarcitySelector withAll selectedItemsSelector={() => scarcity} onPressItem={setScarcity} />
      <BottomSheetCurrencyFilter
        onSurfaceContainer
        currencySelectorFunction={() => currency}
        onSelectCurrency={setCurrency}
      />
    </View>
  );
};

export default { ages: <AgeFilterDemo />, lists: <ListFiltersDemo />, segments: <SegmentedFiltersDemo /> };
