import { useState } from 'react';
import { View } from 'react-native';
import { BottomSheetDateRangePicker } from './BottomSheetDateRangePicker';
import { BottomSheetEmbeddedList } from './BottomSheetEmbeddedList';
import { BottomSheetExpandableToggle } from './BottomSheetExpandableToggle';
import { BottomSheetRangeSlider } from './BottomSheetRangeSlider';
import { BottomSheetSlider } from './BottomSheetSlider';
import { BottomSheetToggle } from './BottomSheetToggle';
import { PricesContainer } from './PricesContainer';

const columnStyle = { gap: 8, width: '100%' } as const;

const Toggles = () => {
  const [isOn, setIsOn] = useState(true);
  const toggleProps = { valueSelector: () => isOn, onToggle: setIsOn };
  return (
    <View style={columnStyle}>
      <BottomSheetToggle {...toggleProps} title="Live and upcoming today" />
      <BottomSheetToggle {...toggleProps} title="Whoever is expected to play" subtitle="Starters and substitutes" />
      <BottomSheetToggle {...toggleProps} disabled title="Cannot be switched" />
    </View>
  );
};

const PriceInputs = () => {
  const [isOn, setIsOn] = useState(true);
  const [prices, setPrices] = useState({ min: '12.5', max: '' });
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
    </BottomSheetExpandableToggle>
  );
};

const Sliders = () => {
  const [[min, max], setScoreRange] = useState([20, 100]);
  const [percentage, setPercentage] = useState(70);
  return (
    <View style={columnStyle}>
      <BottomSheetRangeSlider
        title="Average score"
        min={0}
        max={100}
        minValue={min!}
        maxValue={max!}
        onValueChanged={(...scores) => setScoreRange(scores)}
      />
      <BottomSheetSlider
        title="Games started"
        min={0}
        max={100}
        step={10}
        value={percentage}
        valueSuffix="%"
        onValueChanged={setPercentage}
      />
    </View>
  );
};

const RadioButtonList = () => (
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
);

const DateRange = () => {
  const [[start, end], setRange] = useState(['2026-11-02T10:00:00.000Z', '2026-12-20T10:00:00.000Z']);
  return (
    <BottomSheetDateRangePicker
      startValueSelector={() => start}
      endValueSelector={() => end}
      setStartValue={(...range) => setRange(range)}
      setEndValue={(date) => setRange([start!, date])}
    />
  );
};

export default {
  switches: <Toggles />,
  prices: <PriceInputs />,
  sliders: <Sliders />,
  dates: <DateRange />,
  list: <RadioButtonList />,
};
