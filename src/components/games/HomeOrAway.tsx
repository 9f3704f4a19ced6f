import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { DEFAULT_ICON_WIDTH, SMALL_ICON_WIDTH } from '@/theme/sizes';

export interface HomeOrAwayProps {
  home?: boolean;
  xl?: boolean;
  large?: boolean;
  small?: boolean;
}

const getIconWidth = ({ xl, large, small }: HomeOrAwayProps) => {
  if (xl) return DEFAULT_ICON_WIDTH;
  if (large) return 20;
  return small ? 12 : SMALL_ICON_WIDTH;
};

/** An icon for a home or away game. */
export const HomeOrAway = ({ home = false, ...sizes }: HomeOrAwayProps) => {
  const translate = useTranslate();
  return (
    <SpokenLabel text={translate(home ? 'games.home' : 'games.away')}>
      <Icon name={home ? 'Home' : 'Away'} width={getIconWidth(sizes)} />
    </SpokenLabel>
  );
};
