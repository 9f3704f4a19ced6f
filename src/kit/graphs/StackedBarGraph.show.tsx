import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { StackedBarGraph } from './StackedBarGraph';

const renderGraph = (barCount: number, value: number) => (
  <StackedBarGraph
    bars={Array.from({ length: barCount }, (_, i) => ({
      id: String(i),
      lines: ['GW', `#${i + 1}`],
      parts: [value, value * (i % 3), value / 2],
      text: `€${value * ((i % 3) + 1.5)}`,
    }))}
    colorRefs={['tertiaryFixed', 'graphicChartsRare', 'graphicChartsLimited']}
    width={WIDTH_WITH_PADDING}
    height={220}
    margins={{ left: 40, right: 20, top: 30, bottom: 40 }}
  />
);

export default {
  'a few bars': renderGraph(4, 0.02),
  'many bars': renderGraph(12, 9000),
  'an empty bar': renderGraph(1, 0),
};
