import { useState } from 'react';
import { SegmentedButtonV2, type SegmentedButtonV2Props } from './SegmentedButtonV2';

const data = [
  { name: 'PSG', value: 0 },
  { name: 'Manchester City', value: 1 },
];

const InteractiveSegmentedButton = (props: Partial<SegmentedButtonV2Props<number>>) => {
  const [selected, setSelected] = useState(0);
  return <SegmentedButtonV2 data={data} selectedItem={selected} onPressItem={setSelected} {...props} />;
};

export default {
  'by color': (
    <>
      <InteractiveSegmentedButton primary />
      <InteractiveSegmentedButton inverse />
      <InteractiveSegmentedButton neutralTransparent />
    </>
  ),
  'small, with equally wide segments': <InteractiveSegmentedButton primary small itemWidth={66} />,
};
