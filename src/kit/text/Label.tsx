import { createTextComponent } from './kitText';

/** Button titles, tags and short labels. */
export const Label = createTextComponent('interSemiBold', {
  extraSmall: 'xxxs',
  small: 'xxs',
  medium: 'xs',
  large: 's',
});
