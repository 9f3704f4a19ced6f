import { SelectableChip } from './SelectableChip';

export default {
  'the time frames of a graph': ['1W', '1M', '3M', '1Y', 'ALL'].map((title) => (
    <SelectableChip key={title} title={title} isSelectedSelector={() => title === '1M'} />
  )),
};
