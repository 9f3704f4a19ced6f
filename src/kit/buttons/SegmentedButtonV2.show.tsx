import { useState } from 'react';
import { SegmentedButtonV2, type SegmentedButtonV2Props } from './SegmentedButtonV2';

const data = [
  { name: 'PSG', value: 0 },
  { name: 'Manchester City', value: 1 },
];

const Changing = (props: Partial<SegmentedButtonV2Props<number>>) => {
  const [selected, setSelected] = useState(0);
  return <SegmentedButtonV2 data={data} selectedItem={selected} onPressItem={setSelected} {...props} />;
};

export default {
  'by colour': (
    <>
      <Changing primary />
      <Changing inverse />
      <Changing neutralTransparent />
    </>
  ),
  'small, of one width': <Changing primary small itemWidth={66} />,
};
