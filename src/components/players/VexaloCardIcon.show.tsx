import { VexaloCardIcon } from './VexaloCardIcon';

const SCARCITIES = ['common', 'limited', 'rare', 'super_rare', 'unique', 'custom_series'];

export default {
  'of each scarcity, small, disabled': (
    <>
      {SCARCITIES.map((scarcity) => (
        <VexaloCardIcon key={scarcity} scarcity={scarcity} />
      ))}
      <VexaloCardIcon small scarcity="rare" />
      <VexaloCardIcon disabled scarcity="rare" />
    </>
  ),
};
