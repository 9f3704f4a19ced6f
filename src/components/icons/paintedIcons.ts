import type { ColorRef } from '@/theme/themeColors';

interface PaintedIcon {
  /** Its path coordinates run from 0 to here, and so wide is it drawn unless a width is given. */
  size: number;
  /** From the bottom up. */
  layers: [color: ColorRef | `#${string}`, path: string][];
}

const SQUARE = 'M5 2h14a3 3 0 0 1 3 3v14a3 3 0 0 1-3 3H5a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3z';

const STAR =
  'M12.28 16.2q.22-.45.44 0l.53 1.07q.22.45.71.52l1.18.17q.5.07.14.42l-.85.83q-.36.35-.28.84l.21 1.18q.08.49-.36.26l-1.06-.56q-.44-.23-.88 0l-1.06.56q-.44.23-.36-.26l.21-1.18q.08-.49-.28-.84l-.85-.83q-.36-.35.14-.42l1.18-.17q.49-.07.71-.52Z';
const RIGHT_HALF_OF_STAR =
  'M12.5 16.25q0-.5.22-.05l.53 1.07q.22.45.71.52l1.18.17q.5.07.14.42l-.85.83q-.36.35-.28.84l.21 1.18q.08.49-.36.26l-1.06-.56q-.44-.23-.44-.73Z';

/** Each part has a darker right side. */
const medal = (
  disc: `#${string}`,
  discShade: `#${string}`,
  star: `#${string}`,
  starShade: `#${string}`,
): PaintedIcon => ({
  size: 25,
  layers: [
    [
      '#72A3FC',
      'M6.2 2.2Q6.2 1 7.4 1h10.2q1.2 0 1.2 1.2v5.4q0 1-.74 1.68l-5.34 4.92q-.22.2-.44 0L6.94 9.28Q6.2 8.6 6.2 7.6Z',
    ],
    ['#2892FC', 'M12.5 1h5.1q1.2 0 1.2 1.2v5.4q0 .8-.6 1.35l-5.7 5.25z'],
    ['#5458EA', 'M9 1h7v10.1l-3.5 3.25L9 11.1z'],
    ['#394BF6', 'M12.5 1H16v10.1l-3.5 3.25z'],
    [disc, 'M6.4 18.9a6.1 6.1 0 1 1 12.2 0 6.1 6.1 0 1 1-12.2 0'],
    [discShade, 'M12.5 12.8a6.1 6.1 0 0 1 0 12.2z'],
    [star, STAR],
    [starShade, RIGHT_HALF_OF_STAR],
  ],
});

/** Icons that keep their colours whatever is asked for. */
export const PAINTED_ICONS = {
  Away: {
    size: 24,
    layers: [
      ['#E5AE36', SQUARE],
      ['#FFFFFF', 'm14.7 17.5-.66-1.94h-4.1l-.67 1.94h-2.8l3.98-11h3.1l3.98 11zm-4.05-4.01h2.7l-1.36-4.03'],
    ],
  },
  FirstPlace: medal('#FAD557', '#FCB12B', '#FDA429', '#E28117'),
  Home: {
    size: 24,
    layers: [
      ['#0072EC', SQUARE],
      ['#FFFFFF', 'M14.08 6.5h2.68v11h-2.68v-4.53H9.92v4.53H7.24v-11h2.68v4.3h4.16'],
    ],
  },
  SecondPlace: medal('#D2D2D2', '#BCBCBC', '#C2BFBF', '#A4A3A2'),
  SmallCheckCircle: {
    size: 10,
    layers: [
      ['qualityScaleExcellentQualityContainerBrightFixed', 'M0 5a5 5 0 1 1 10 0A5 5 0 1 1 0 5'],
      [
        'qualityScaleExcellentQualityContainerDimFixed',
        'M7.85 3.35L4.45 7a.5.5 0 0 1-.72.01L2.15 5.42a.5.5 0 0 1 .7-.7l1.22 1.2 3.05-3.26a.5.5 0 0 1 .73.69z',
      ],
    ],
  },
  ThirdPlace: medal('#F08435', '#E27527', '#E27527', '#CF5F10'),
} satisfies Record<string, PaintedIcon>;
