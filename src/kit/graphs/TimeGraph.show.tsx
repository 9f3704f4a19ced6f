import { useState } from 'react';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { TimeGraph, type TimeGraphProps } from './TimeGraph';

const START_TIME = Date.UTC(2026, 0, 1);
const createPoints = (length: number, height: number, low = 0) =>
  Array.from({ length }, (_, day) => ({
    x: START_TIME + day * ONE_DAY_AS_MS,
    y: low + height * (0.6 + 0.4 * Math.sin(day / 9)),
  }));
const MARGINS = { left: 45, right: 20, top: 30, bottom: 40 };
const domain = { x: [START_TIME, START_TIME + 119 * ONE_DAY_AS_MS], y: [0, 24_000] } as const;
const areaSeries = [
  {
    points: createPoints(120, 10_000),
    colorRef: 'graphicChartsDefaultChart1',
    areaColorRef: 'graphicChartsDefaultTransparentChart1',
  },
  {
    points: createPoints(120, 14_000),
    colorRef: 'graphicChartsDefaultChart2',
    areaColorRef: 'graphicChartsDefaultTransparentChart2',
  },
] as const;

const InteractiveGraph = (props: Partial<TimeGraphProps>) => {
  const [selectedIndex, setSelectedIndex] = useState(60);
  return (
    <TimeGraph
      series={areaSeries}
      domain={domain}
      width={WIDTH_WITH_PADDING}
      height={220}
      margins={MARGINS}
      selected={selectedIndex}
      onSelect={setSelectedIndex}
      {...props}
    />
  );
};

export default {
  'stacked areas': <InteractiveGraph isStacked unit="eur" />,
  'an area and a line, with negative values': (
    <InteractiveGraph
      series={[areaSeries[0], { points: createPoints(120, 8000, -6000), colorRef: 'graphicChartsDefaultChart4' }]}
      domain={{ ...domain, y: [-4000, 10_000] }}
      ticks={[-4000, 0, 5000, 10_000]}
    />
  ),
  'two graphs with the dates between them': (
    <>
      <InteractiveGraph withoutDates series={[areaSeries[0]]} margins={{ ...MARGINS, bottom: 4 }} />
      <InteractiveGraph isUpsideDown series={[areaSeries[1]]} margins={{ ...MARGINS, bottom: 20 }} />
    </>
  ),
  'with a single day, without data': (
    <>
      <InteractiveGraph
        series={[{ ...areaSeries[0], points: createPoints(1, 5) }]}
        domain={{ x: [START_TIME, START_TIME], y: [0, 5] }}
        selected={0}
      />
      <InteractiveGraph series={[]} domain={{ x: [START_TIME, 0], y: [0, 0] }} />
    </>
  ),
};
