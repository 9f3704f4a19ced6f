import { screen } from '@testing-library/react-native';
import { processColor } from 'react-native';
import { render } from '@/testing/render';
import { themeColors } from '@/theme/themeColors';
import { Icon } from './Icon';

const { limitedLinearStart, multiLinearStart, onSurfaceVariant, rareLinearStart } = themeColors.light;

/** The drawing library keeps colours as signed numbers. */
const numberOf = ({ value }: { value: string }) => Number(processColor(value)) | 0;

/** Of each gradient on the screen: its name, and its colour at the top. */
const gradients = () =>
  screen.UNSAFE_root.findAll((node) => String(node.type) === 'RNSVGLinearGradient').map(({ props }) => ({
    name: props.name,
    top: props.gradient[1],
  }));

test.each([
  ['LimitedCard', 'primary', limitedLinearStart],
  ['LimitedCard', 'onDisable', onSurfaceVariant],
  ['RareCard', 'onSurfaceVariant', onSurfaceVariant],
  ['MultiCard', 'onSurfaceVariant', multiLinearStart],
] as const)('%s in %s', (name, colorRef, color) => {
  render(<Icon name={name} colorRef={colorRef} />);
  expect(gradients()).toMatchObject([{ top: numberOf(color) }]);
});

test('cards beside one another keep their own colours', () => {
  render(
    <>
      <Icon name="LimitedCard" />
      <Icon name="RareCard" />
    </>,
  );
  const [limited, rare] = gradients();
  expect([limited?.top, rare?.top]).toEqual([limitedLinearStart, rareLinearStart].map(numberOf));
  expect(limited?.name).not.toBe(rare?.name);
});
