import { screen } from '@testing-library/react-native';
import { processColor } from 'react-native';
import { render } from '@/testing/render';
import { themeColors } from '@/theme/themeColors';
import { Icon } from './Icon';

const { limitedLinearStart, multiLinearStart, onSurfaceVariant, rareLinearStart } = themeColors.light;

/** react-native-svg stores colors as signed integers. */
const toSvgColor = ({ value }: { value: string }) => Number(processColor(value)) | 0;

/** Returns the name and top color of each rendered gradient. */
const getGradients = () =>
  screen.UNSAFE_root.findAll((node) => String(node.type) === 'RNSVGLinearGradient').map(({ props }) => ({
    name: props.name,
    top: props.gradient[1],
  }));

test.each([
  ['LimitedCard', 'primary', limitedLinearStart],
  ['LimitedCard', 'onDisable', onSurfaceVariant],
  ['RareCard', 'onSurfaceVariant', onSurfaceVariant],
  ['MultiCard', 'onSurfaceVariant', multiLinearStart],
] as const)('renders %s with %s in the expected color', (name, colorRef, color) => {
  render(<Icon name={name} colorRef={colorRef} />);
  expect(getGradients()).toMatchObject([{ top: toSvgColor(color) }]);
});

test('icons next to each other keep their own colors', () => {
  render(
    <>
      <Icon name="LimitedCard" />
      <Icon name="RareCard" />
    </>,
  );
  const [limitedGradient, rareGradient] = getGradients();
  expect([limitedGradient?.top, rareGradient?.top]).toEqual([limitedLinearStart, rareLinearStart].map(toSvgColor));
  expect(limitedGradient?.name).not.toBe(rareGradient?.name);
});
