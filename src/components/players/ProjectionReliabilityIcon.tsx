import { LineupBuilderProjectionReliability } from '@/constants/lineupBuilder';
import { Icon, type IconProps } from '@/kit/icons/Icon';

export interface ProjectionReliabilityIconProps extends Omit<IconProps, 'name'> {
  projectedReliability?: LineupBuilderProjectionReliability;
}

const { high, medium } = LineupBuilderProjectionReliability;

/** How far a projected lineup can be relied on; anything unknown counts as low. */
export const ProjectionReliabilityIcon = ({ projectedReliability, ...look }: ProjectionReliabilityIconProps) => {
  if (projectedReliability === high) return <Icon {...look} name="ProjectionReliabilityHigh" />;
  return (
    <Icon
      {...look}
      name={projectedReliability === medium ? 'ProjectionReliabilityMedium' : 'ProjectionReliabilityLow'}
    />
  );
};
