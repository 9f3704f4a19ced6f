import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Spoken } from '@/kit/text/Spoken';
import { DEFAULT_ICON_WIDTH, SMALL_ICON_WIDTH } from '@/theme/sizes';

export interface HomeOrAwayProps {
  home?: boolean;
  xl?: boolean;
  large?: boolean;
  small?: boolean;
}

const getWidth = ({ xl, large, small }: HomeOrAwayProps) => {
  if (xl) return DEFAULT_ICON_WIDTH;
  if (large) return 20;
  return small ? 12 : SMALL_ICON_WIDTH;
};

/** Where a team plays. */
export const HomeOrAway = ({ home = false, ...sizes }: HomeOrAwayProps) => {
  const translate = useTranslate();
  return (
    <Spoken text={translate(home ? 'games.home' : 'games.away')}>
      <Icon name={home ? 'Home' : 'Away'} width={getWidth(sizes)} />
    </Spoken>
  );
};
