import { useNavigationPush } from '@/hooks/useNavigationPush';
import { IconButton } from '@/kit/buttons/IconButton';

/** Opens the legend that explains the lineup builder's player stats. */
export const LegendButton = () => {
  const push = useNavigationPush();
  return <IconButton neutral icon="Info" onPress={() => push('LineupBuilderLegend')} />;
};
