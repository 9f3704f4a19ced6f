import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { getScarcityContainerDimColorRef, getScarcityOnDimContainerColorRef } from '@/theme/scarcityColors';
import { getScarcityCardIcon } from '@/utils/scarcities';

interface ScarcityTagProps {
  scarcity: string;
  label: string;
  noIcon?: boolean;
}

export const ScarcityTag = ({ scarcity, label, noIcon = false }: ScarcityTagProps) => (
  <DefaultTag
    icon={noIcon ? undefined : getScarcityCardIcon(scarcity)}
    label={label}
    graphicBackgroundColorRef={getScarcityContainerDimColorRef(scarcity)}
    graphicColorRef={getScarcityOnDimContainerColorRef(scarcity)}
  />
);
