import { Scarcities } from '@/constants/scarcities';
import { VexaloCardIcon } from './VexaloCardIcon';

export default {
  'each scarcity, small, disabled': (
    <>
      {Object.values(Scarcities).map((scarcity) => (
        <VexaloCardIcon key={scarcity} scarcity={scarcity} />
      ))}
      <VexaloCardIcon small scarcity="rare" />
      <VexaloCardIcon disabled scarcity="rare" />
    </>
  ),
};
