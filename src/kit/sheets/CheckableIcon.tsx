import { Icon } from '@/kit/icons/Icon';

interface CheckableIconProps {
  isSelected: boolean;
  multiChoice?: boolean;
  /** A single choice then has a mark on every row. */
  forceRadioIcons?: boolean;
}

export const CheckableIcon = ({ isSelected, multiChoice = false, forceRadioIcons = false }: CheckableIconProps) => {
  if (multiChoice)
    return isSelected ? <Icon name="CheckBox" colorRef="primary" /> : <Icon name="CheckBoxOutlineBlank" />;
  if (forceRadioIcons)
    return isSelected ? <Icon name="RadioButtonChecked" colorRef="primary" /> : <Icon name="RadioButtonUnchecked" />;
  return isSelected && <Icon name="CheckSmall" colorRef="primary" />;
};
