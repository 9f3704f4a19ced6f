import { displayPriceOrDashes } from '@/i18n/displayValues';
import { TagContainer } from '@/kit/buttons/TagContainer';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import type { IconName } from '@/theme/icons/iconNames';
import { SMALL_ICON_WIDTH } from '@/theme/sizes';

interface PriceTagProps {
  icon: IconName;
  /** Shown before the price, for example "-10%". */
  label?: string;
  price: string;
}

/** The asking price that a card's owner has set. */
export const PriceTag = ({ icon, label, price }: PriceTagProps) => (
  <TagContainer narrow backgroundColorRef="transparentInverseSurfaceLow">
    <Icon name={icon} width={SMALL_ICON_WIDTH} />
    {!!label && <Label>{label}</Label>}
    <Divider height="60%" />
    <Label>{displayPriceOrDashes(price)}</Label>
  </TagContainer>
);
