import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useRouteExists } from '@/hooks/useRouteExists';
import { useTranslate } from '@/hooks/useTranslate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { upperFirst } from '@/utils/upperFirst';

interface TeamLinkProps {
  teamId: string;
  teamName: string;
}

/** Leads to a team's page. */
export const TeamLink = ({ teamId, teamName }: TeamLinkProps) => {
  const translate = useTranslate();
  const push = useNavigationPush();
  if (!useRouteExists('TeamPage')) return null;
  return (
    <FilledButton
      neutral
      iconRight="ChevronRight"
      title={upperFirst(translate('buttons.viewTeam', { teamName }))}
      onPress={() => push('TeamPage', { teamId })}
    />
  );
};
