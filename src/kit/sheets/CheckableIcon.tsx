import { Icon } from '@/kit/icons/Icon';

interface CheckableIconProps {
  isSelected: boolean;
  multiChoice?: boolean;
  /** Without `multiChoice`, shows a radio button for every option instead of a check mark for the selected one. */
  forceRadioIcons?: boolean;
}

export const CheckableIcon = ({ isSelected, multiChoice = false, forceRadioIcons = false }: CheckableIconProps) => {
  if (multiChoice)
    return isSelected ? <Icon name="CheckBox" colorRef="primary" /> : <Icon name="CheckBoxOutlineBlank" />;
  if (forceRadioIcons)
    return isSelected ? <Icon name="RadioButtonChecked" colorRef="primary" /> : <Icon name="RadioButtonUnchecked" />;
  return isSelected && <Icon name="CheckSmall" colorRef="primary" />;
};
