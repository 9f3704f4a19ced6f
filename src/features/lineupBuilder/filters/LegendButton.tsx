import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useRouteExists } from '@/hooks/useRouteExists';
import { IconButton } from '@/kit/buttons/IconButton';

/** Explains the signs in the list of candidates. */
export const LegendButton = () => {
  const push = useNavigationPush();
  return (
    useRouteExists('LineupBuilderLegend') && (
      <IconButton neutral icon="Info" onPress={() => push('LineupBuilderLegend')} />
    )
  );
};
