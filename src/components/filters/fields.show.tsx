import { useState } from 'react';
import { View } from 'react-native';
import { Sports } from '@/constants/sports';
import { Currencies } from '@/constants/currencies';
import { getFootballPositions } from '@/i18n/positionOptions';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { AgeSelector } from './AgeSelector';
import { BottomSheetCurrencyFilter } from './BottomSheetCurrencyFilter';
import { BottomSheetDateRangePicker } from './BottomSheetDateRangePicker';
import { BottomSheetEmbeddedList } from './BottomSheetEmbeddedList';
import { BottomSheetExpandableToggle } from './BottomSheetExpandableToggle';
import { BottomSheetPositionFilter } from './BottomSheetPositionFilter';
import { BottomSheetRangeSlider } from './BottomSheetRangeSlider';
import { BottomSheetScarcitySelector } from './BottomSheetScarcitySelector';
import { BottomSheetSlider } from './BottomSheetSlider';
import { BottomSheetToggle } from './BottomSheetToggle';
import { PricesContainer } from './PricesContainer';
import { SegmentedButtonScarcitySelector } from './SegmentedButtonScarcitySelector';
import { SportSelector } from './SportSelector';

const column = { gap: 8, width: '100%' } as const;

const Toggles = () => {
  const [isOn, setIsOn] = useState(true);
  const toggle = { valueSelector: () => isOn, onToggle: setIsOn };
  return (
    <View style={column}>
      <BottomSheetToggle {...toggle} title="Live and upcoming today" />
      <BottomSheetToggle {...toggle} title="Whoever is expected to play" subtitle="Starters and substitutes" />
      <BottomSheetToggle {...toggle} disabled title="Cannot be switched" />
    </View>
  );
};

const Prices = () => {
  const [isOn, setIsOn] = useState(true);
  const [prices, setPrices] = useState({ min: '12.5', max: '' });
  const [currency, setCurrency] = useState<Currencies>(Currencies.eur);
  return (
    <BottomSheetExpandableToggle title="Price" valueSelector={() => isOn} onToggle={setIsOn}>
      <PricesContainer
        minLabel="From (€)"
        maxLabel="To (€)"
        minValue={prices.min}
        maxValue={prices.max}
        setMinValue={(min) => setPrices({ ...prices, min })}
        setMaxValue={(max) => setPrices({ ...prices, max })}
      />
      <BottomSheetCurrencyFilter
        onSurfaceContainer
        currencySelectorFunction={() => currency}
        onSelectCurrency={setCurrency}
      />
    </BottomSheetExpandableToggle>
  );
};

const Sliders = () => {
  const [[min, max], setScores] = useState([20, 100]);
  const [share, setShare] = useState(70);
  const [ages, setAges] = useState<[number, number]>([18, 99]);
  const [isU23Only, setIsU23Only] = useState(false);
  return (
    <View style={column}>
      <BottomSheetRangeSlider
        title="Average score"
        min={0}
        max={100}
        minValue={min!}
        maxValue={max!}
        onValueChanged={(...scores) => setScores(scores)}
      />
      <BottomSheetSlider
        title="Games started"
        min={0}
        max={100}
        step={10}
        value={share}
        valueSuffix="%"
        onValueChanged={setShare}
      />
      <AgeSelector
        ageRangeSelector={() => ages}
        setAgeRange={(...range) => setAges(range)}
        u23OnlySelector={() => isU23Only}
        toggleU23Only={() => setIsU23Only(!isU23Only)}
      />
    </View>
  );
};

const Lists = () => {
  const [positions, setPositions] = useState<string[]>(['Defender']);
  const [scarcity, setScarcity] = useState<string>('RARE');
  return (
    <View style={column}>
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
      <BottomSheetEmbeddedList
        forceRadioIcons
        label="With radio buttons"
        items={[
          { name: 'Best lineup', secondaryLabel: 'By the projections', value: 1, rarity: 'rare' },
          { name: 'Not yet', value: 2, disabled: true, tagProps: { label: 'soon' } },
        ]}
        selectedItemsSelector={() => 1}
        onPressItem={() => {}}
      />
    </View>
  );
};

const Segments = () => {
  const [sport, setSport] = useState<Sports>(Sports.VexaloFootball);
  const [scarcity, setScarcity] = useState<string>('all');
  return (
    <View style={column}>
      <SportSelector selectedItemSelector={() => sport} onPress={setSport} />
      <SportSelector withAll selectedItemSelector={() => sport} onPress={setSport} />
      <SegmentedButtonScarcitySelector withAll selectedItemsSelector={() => scarcity} onPressItem={setScarcity} />
    </View>
  );
};

const Dates = () => {
  const [[start, end], setRange] = useState(['2026-11-02T10:00:00.000Z', '2026-12-20T10:00:00.000Z']);
  return (
    <BottomSheetDateRangePicker
      startValueSelector={() => start}
      endValueSelector={() => end}
      setStartValue={(date) => setRange([date, end!])}
      setEndValue={(date) => setRange([start!, date])}
      minDateValueSelector={() => start}
    />
  );
};

export default {
  switches: <Toggles />,
  prices: <Prices />,
  sliders: <Sliders />,
  dates: <Dates />,
  lists: <Lists />,
  segments: <Segments />,
};
