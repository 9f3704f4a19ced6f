import { Path2D, type SKRSContext2D } from '@napi-rs/canvas';
import type { HostNode } from './hostTree';
import { getHostChildren, type Fiber } from './reactTree';
import { getFont } from './texts';
import { toCanvasColor } from './toCanvasColor';

/** Attributes that SVG elements inherit from their parent group. */
interface SvgStyle {
  fill?: unknown;
  fillOpacity?: number;
  fillRule?: number;
  stroke?: unknown;
  strokeOpacity?: number;
  strokeWidth?: number;
  strokeDasharray?: (string | number)[];
  strokeDashoffset?: number;
  strokeLinecap?: number;
  font?: Record<string, any>;
  x?: number;
  y?: number;
  /** Sum of the vertical offsets (`dy`) of the text's lines so far. An object, so that all lines share it. */
  down?: { by: number };
}
const INHERITED_ATTRIBUTES = [
  'fill',
  'fillOpacity',
  'fillRule',
  'stroke',
  'strokeOpacity',
  'strokeWidth',
  'strokeDasharray',
  'strokeDashoffset',
  'strokeLinecap',
] as const;

const toLength = (value: any = 0, fullLength = 0) =>
  typeof value === 'string' && value.endsWith('%') ? (parseFloat(value) / 100) * fullLength : Number(value);

const createPath = ({ type, memoizedProps: props }: Fiber, width: number, height: number) => {
  const [x, y] = [toLength(props.x, width), toLength(props.y, height)];
  const [cx, cy, r] = [toLength(props.cx, width), toLength(props.cy, height), toLength(props.r, width)];
  const shape = new Path2D(type === 'RNSVGPath' ? props.d : undefined);
  if (type === 'RNSVGCircle') shape.arc(cx, cy, r, 0, 2 * Math.PI);
  else if (type === 'RNSVGEllipse') shape.ellipse(cx, cy, toLength(props.rx), toLength(props.ry), 0, 0, 2 * Math.PI);
  else if (type === 'RNSVGRect')
    shape.roundRect(x, y, toLength(props.width, width), toLength(props.height, height), toLength(props.rx, width));
  else if (type === 'RNSVGLine') {
    shape.moveTo(toLength(props.x1, width), toLength(props.y1, height));
    shape.lineTo(toLength(props.x2, width), toLength(props.y2, height));
  } else if (type !== 'RNSVGPath') return undefined;
  return shape;
};

/** Converts a color of an SVG element for the canvas. Gradients are drawn in gray. */
const toColor = (value: any) => (value?.brushRef ? 'rgba(128, 128, 128, 0.5)' : toCanvasColor(value));

/** Draws the shapes and texts of an SVG, but no masks. */
export const paintSvg = (canvas: SKRSContext2D, { fiber, props, box: { width, height } }: HostNode) => {
  const paintShape = (shape: Path2D, style: SvgStyle) => {
    const fill = style.fill === undefined ? '#000' : toColor(style.fill);
    const stroke = toColor(style.stroke);
    const alpha = canvas.globalAlpha;
    if (fill) {
      canvas.globalAlpha = alpha * Number(style.fillOpacity ?? 1);
      canvas.fillStyle = fill;
      canvas.fill(shape, style.fillRule === 0 ? 'evenodd' : 'nonzero');
    }
    if (stroke) {
      canvas.globalAlpha = alpha * Number(style.strokeOpacity ?? 1);
      canvas.strokeStyle = stroke;
      canvas.lineWidth = Number(style.strokeWidth ?? 1);
      const dashes = (style.strokeDasharray ?? []).map(Number);
      canvas.setLineDash(dashes.length % 2 ? [...dashes, ...dashes] : dashes);
      canvas.lineDashOffset = Number(style.strokeDashoffset ?? 0);
      canvas.lineCap = (['butt', 'round', 'square'] as const)[style.strokeLinecap ?? 0] ?? 'butt';
      canvas.stroke(shape);
    }
  };
  const paintText = (text: string, { font = {}, fill, x = 0, y = 0, down }: SvgStyle) => {
    const { family, size } = getFont({ ...font, fontSize: Number(font.fontSize ?? 12) });
    canvas.font = `${size}px ${family}`;
    canvas.textAlign = ({ middle: 'center', end: 'right' } as const)[font.textAnchor as string] ?? 'left';
    canvas.fillStyle = toColor(fill) ?? '#000';
    canvas.fillText(text, x, y + (down?.by ?? 0));
  };
  const paintElement = (element: Fiber | string, inheritedStyle: SvgStyle) => {
    if (typeof element === 'string' || /Defs|ClipPath|Gradient|Mask|Symbol/.test(element.type)) return;
    const { memoizedProps: attributes } = element;
    const style = { ...inheritedStyle, font: { ...inheritedStyle.font, ...attributes.font } };
    // Only the attributes in `propList` were set on the element. The others are inherited from the group.
    for (const name of INHERITED_ATTRIBUTES) if (attributes.propList?.includes(name)) style[name] = attributes[name];
    const toCoordinate = (value: any) => (value?.[0] === undefined ? undefined : Number(value[0]));
    canvas.save();
    if (attributes.matrix) canvas.transform(...(attributes.matrix as [number, number, number, number, number, number]));
    canvas.globalAlpha *= Number(attributes.opacity ?? 1);
    const shape = createPath(element, width, height);
    if (shape) paintShape(shape, style);
    else if (/Text|TSpan/.test(element.type)) {
      const down = (toCoordinate(attributes.y) === undefined && inheritedStyle.down) || { by: 0 };
      down.by += toCoordinate(attributes.dy) ?? 0;
      Object.assign(style, {
        x: toCoordinate(attributes.x) ?? inheritedStyle.x,
        y: toCoordinate(attributes.y) ?? inheritedStyle.y,
        down,
      });
      if (attributes.content) paintText(attributes.content, style);
    }
    for (const child of getHostChildren(element)) paintElement(child, style);
    canvas.restore();
  };

  canvas.save();
  canvas.beginPath();
  canvas.rect(0, 0, width, height);
  canvas.clip();
  const { vbWidth, vbHeight, minX = 0, minY = 0 } = props;
  if (vbWidth) {
    const scale = Math.min(width / vbWidth, height / vbHeight);
    canvas.translate((width - vbWidth * scale) / 2, (height - vbHeight * scale) / 2);
    canvas.scale(scale, scale);
    canvas.translate(-minX, -minY);
  }
  for (const child of getHostChildren(fiber!)) paintElement(child, {});
  canvas.restore();
};
