import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FilledButton } from '@/kit/buttons/FilledButton';

interface TeamLinkProps {
  teamId: string;
  teamName: string;
}

/** A button that opens a team's page. */
export const TeamLink = ({ teamId, teamName }: TeamLinkProps) => {
  const t = useT();
  const push = useNavigationPush();
  return (
    <FilledButton
      neutral
      iconRight="ChevronRight"
      title={t('buttons.viewTeam', { teamName })}
      onPress={() => push('TeamPage', { teamId })}
    />
  );
};
