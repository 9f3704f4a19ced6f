import unknownClub from '@/assets/images/unknownClub.png';
import { Icon } from '@/kit/icons/Icon';
import { SpokenLabel } from '@/kit/text/SpokenLabel';
import { Image } from '@/platform/image';
import { DISABLED_OPACITY } from '@/theme/sizes';

interface TeamImageProps {
  /** URL of the logo, or a bundled image. */
  source?: string | number | null;
  length?: number;
  disabled?: boolean;
  /** Makes the icon for a missing logo white so that it stands out on a graphic background. */
  onGraphic?: boolean;
  /** Team name for screen readers. Not needed if the name is shown next to the logo. */
  name?: string;
}

/** Logo of a team, league or competition, or a flag, scaled to fit into a square. */
export const TeamImage = ({ name, ...logoProps }: TeamImageProps) =>
  name ? (
    <SpokenLabel text={name}>
      <Logo {...logoProps} />
    </SpokenLabel>
  ) : (
    <Logo {...logoProps} />
  );

const Logo = ({ source, length = 20, disabled = false, onGraphic = false }: Omit<TeamImageProps, 'name'>) =>
  source ? (
    <Image
      source={source}
      // Prevents a recycled row from showing the previous logo while the new one loads.
      recyclingKey={typeof source === 'string' ? source : undefined}
      placeholder={unknownClub}
      placeholderContentFit="contain"
      contentFit="contain"
      style={{ height: length, opacity: disabled ? DISABLED_OPACITY : 1, width: length }}
    />
  ) : (
    <Icon name="Shield" width={length} colorRef={onGraphic ? 'white' : 'outline'} />
  );
