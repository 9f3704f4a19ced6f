import unknownClub from '@/assets/images/unknownClub.png';
import { Icon } from '@/kit/icons/Icon';
import { Spoken } from '@/kit/text/Spoken';
import { Image } from '@/platform/image';
import { DISABLED_OPACITY } from '@/theme/sizes';

interface TeamImageProps {
  /** An address from a record, or a picture of the app's own. */
  source?: string | number | null;
  length?: number;
  disabled?: boolean;
  /** The logo lies on a graphic, not on a surface. */
  onGraphic?: boolean;
  /** For screen readers, where no text beside it tells the team. */
  name?: string;
}

/** The logo of a team, a league or a competition, or a flag: whole, in a square. */
export const TeamImage = ({ name, ...logo }: TeamImageProps) =>
  name ? (
    <Spoken text={name}>
      <Logo {...logo} />
    </Spoken>
  ) : (
    <Logo {...logo} />
  );

const Logo = ({ source, length = 20, disabled = false, onGraphic = false }: Omit<TeamImageProps, 'name'>) =>
  source ? (
    <Image
      source={source}
      // A row that is used again must not show the last row's logo meanwhile.
      recyclingKey={typeof source === 'string' ? source : undefined}
      placeholder={unknownClub}
      placeholderContentFit="contain"
      contentFit="contain"
      style={{ height: length, opacity: disabled ? DISABLED_OPACITY : 1, width: length }}
    />
  ) : (
    <Icon name="Shield" width={length} colorRef={onGraphic ? 'white' : 'outline'} />
  );
