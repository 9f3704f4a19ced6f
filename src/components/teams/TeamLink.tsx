import { useNavigationPush } from '@/hooks/useNavigationPush';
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
  return (
    <FilledButton
      neutral
      iconRight="ChevronRight"
      title={upperFirst(translate('buttons.viewTeam', { teamName }))}
      onPress={() => push('TeamPage', { teamId })}
    />
  );
};
