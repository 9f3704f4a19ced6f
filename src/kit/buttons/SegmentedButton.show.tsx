import { useState } from 'react';
import { SegmentedButton, type SegmentedButtonProps } from './SegmentedButton';

const data = [
  { name: 'Football', value: 'football' },
  { name: 'Basketball', value: 'basketball' },
  { name: 'Baseball', value: 'baseball' },
];
const scarcities = ['LimitedCard', 'RareCard', 'SuperRareCard', 'UniqueCard'] as const;

const InteractiveSegmentedButton = (props: Partial<SegmentedButtonProps<string>>) => {
  const [selected, setSelected] = useState('football');
  return <SegmentedButton data={data} selectedItem={selected} onPressItem={setSelected} {...props} />;
};

export default {
  'on the page, on a container, disabled': (
    <>
      <InteractiveSegmentedButton />
      <InteractiveSegmentedButton onSurfaceContainer />
      <InteractiveSegmentedButton disabled />
    </>
  ),
  'with icons alone, two selected': (
    <SegmentedButton
      largeIcons
      data={scarcities.map((icon) => ({ icon, name: '', value: icon }))}
      selectedItem={['LimitedCard', 'UniqueCard']}
    />
  ),
  'with long names': (
    <SegmentedButton
      data={['Toutes les saisons', 'Saison en cours', 'Cartes classiques'].map((name) => ({ name, value: name }))}
    />
  ),
};
