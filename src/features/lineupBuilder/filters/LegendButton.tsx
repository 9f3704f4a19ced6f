import { useNavigationPush } from '@/hooks/useNavigationPush';
import { IconButton } from '@/kit/buttons/IconButton';

/** Explains the signs in the list of candidates. */
export const LegendButton = () => {
  const push = useNavigationPush();
  return <IconButton neutral icon="Info" onPress={() => push('LineupBuilderLegend')} />;
};
