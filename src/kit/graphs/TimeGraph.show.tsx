import { useState } from 'react';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { WIDTH_WITH_PADDING } from '@/theme/sizes';
import { TimeGraph, type TimeGraphProps } from './TimeGraph';

const START = Date.UTC(2026, 0, 1);
const seriesOf = (length: number, height: number, low = 0) =>
  Array.from({ length }, (_, day) => ({
    x: START + day * ONE_DAY_AS_MS,
    y: low + height * (0.6 + 0.4 * Math.sin(day / 9)),
  }));
const ROOM = { left: 45, right: 20, top: 30, bottom: 40 };
const domain = { x: [START, START + 119 * ONE_DAY_AS_MS], y: [0, 24_000] } as const;
const areas = [
  {
    points: seriesOf(120, 10_000),
    colorRef: 'graphicChartsDefaultChart1',
    areaColorRef: 'graphicChartsDefaultTransparentChart1',
  },
  {
    points: seriesOf(120, 14_000),
    colorRef: 'graphicChartsDefaultChart2',
    areaColorRef: 'graphicChartsDefaultTransparentChart2',
  },
] as const;

const Changing = (props: Partial<TimeGraphProps>) => {
  const [selected, setSelected] = useState(60);
  return (
    <TimeGraph
      series={areas}
      domain={domain}
      width={WIDTH_WITH_PADDING}
      height={220}
      room={ROOM}
      selected={selected}
      onSelect={setSelected}
      {...props}
    />
  );
};

export default {
  'areas on one another': <Changing isStacked unit="eur" />,
  'lines and an area, with losses': (
    <Changing
      series={[areas[0], { points: seriesOf(120, 8000, -6000), colorRef: 'graphicChartsDefaultChart4' }]}
      domain={{ ...domain, y: [-4000, 10_000] }}
      ticks={[-4000, 0, 5000, 10_000]}
    />
  ),
  'two that share their dates': (
    <>
      <Changing withoutDates series={[areas[0]]} room={{ ...ROOM, bottom: 4 }} />
      <Changing isUpsideDown series={[areas[1]]} room={{ ...ROOM, bottom: 20 }} />
    </>
  ),
  'a single day, and nothing': (
    <>
      <Changing
        series={[{ ...areas[0], points: seriesOf(1, 5) }]}
        domain={{ x: [START, START], y: [0, 5] }}
        selected={0}
      />
      <Changing series={[]} domain={{ x: [START, 0], y: [0, 0] }} />
    </>
  ),
};
