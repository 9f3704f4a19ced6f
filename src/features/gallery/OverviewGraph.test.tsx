import { screen } from '@testing-library/react-native';
import { Circle } from 'react-native-svg';
import { render } from '@/testing/render';
import { OverviewGraph } from './OverviewGraph';

test('each slice of the ring starts where the previous one ends', () => {
  const slices = [1, 2, 1].map((value) => ({ value, colorRef: 'primary' as const }));
  render(<OverviewGraph slices={slices} legend="4" />);
  const [, ...sliceProps] = screen.UNSAFE_getAllByType(Circle).map(({ props }) => props);
  expect(sliceProps.map(({ rotation }) => rotation)).toEqual([0, 90, 270]);
  expect(sliceProps.some(({ strokeDashoffset = 0 }) => strokeDashoffset < 0)).toBe(false); // iOS misplaces negative offsets
});
