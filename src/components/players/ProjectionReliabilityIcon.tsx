import { LineupBuilderProjectionReliability } from '@/constants/lineupBuilder';
import { Icon, type IconProps } from '@/kit/icons/Icon';

export interface ProjectionReliabilityIconProps extends Omit<IconProps, 'name'> {
  projectedReliability?: LineupBuilderProjectionReliability;
}

const { high, medium } = LineupBuilderProjectionReliability;

/** An icon that shows how reliable a projected lineup is. An unknown reliability counts as low. */
export const ProjectionReliabilityIcon = ({ projectedReliability, ...iconProps }: ProjectionReliabilityIconProps) => {
  if (projectedReliability === high) return <Icon {...iconProps} name="ProjectionReliabilityHigh" />;
  return (
    <Icon
      {...iconProps}
      name={projectedReliability === medium ? 'ProjectionReliabilityMedium' : 'ProjectionReliabilityLow'}
    />
  );
};
