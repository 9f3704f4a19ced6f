import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { StackedBarGraph } from './StackedBarGraph';

const graphOf = (count: number, height: number) => (
  <StackedBarGraph
    bars={Array.from({ length: count }, (_, i) => ({
      id: String(i),
      lines: ['GW', `#${i + 1}`],
      parts: [height, height * (i % 3), height / 2],
      text: `€${height * ((i % 3) + 1.5)}`,
    }))}
    colorRefs={['tertiaryFixed', 'graphicChartsRare', 'graphicChartsLimited']}
    width={WIDTH_WITH_PADDING}
    height={220}
    room={{ left: 40, right: 20, top: 30, bottom: 40 }}
  />
);

export default { 'a few bars': graphOf(4, 0.02), 'many bars': graphOf(12, 9000), 'a bar of nothing': graphOf(1, 0) };
