import { screen } from '@testing-library/react-native';
import { Circle } from 'react-native-svg';
import { render } from '@/testing/render';
import { OverviewGraph } from './OverviewGraph';

test('each slice of the ring is turned to where the last one ends', () => {
  const slices = [1, 2, 1].map((value) => ({ value, colorRef: 'primary' as const }));
  render(<OverviewGraph slices={slices} legend="4" />);
  const [, ...drawn] = screen.UNSAFE_getAllByType(Circle).map(({ props }) => props);
  expect(drawn.map(({ rotation }) => rotation)).toEqual([0, 90, 270]);
  expect(drawn.some(({ strokeDashoffset = 0 }) => strokeDashoffset < 0)).toBe(false); // iPhones take it for another one
});
