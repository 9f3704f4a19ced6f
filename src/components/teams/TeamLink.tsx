import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { FilledButton } from '@/kit/buttons/FilledButton';

interface TeamLinkProps {
  teamId: string;
  teamName: string;
}

/** Leads to a team's page. */
export const TeamLink = ({ teamId, teamName }: TeamLinkProps) => {
  const write = useWrite();
  const push = useNavigationPush();
  return (
    <FilledButton
      neutral
      iconRight="ChevronRight"
      title={write('buttons.viewTeam', { teamName })}
      onPress={() => push('TeamPage', { teamId })}
    />
  );
};
