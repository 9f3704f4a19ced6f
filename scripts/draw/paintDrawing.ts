import { Path2D, type SKRSContext2D } from '@napi-rs/canvas';
import { colorOf } from './colorOf';
import type { HostNode } from './hostTree';
import { childrenOf, type Fiber } from './reactTree';
import { faceOf } from './texts';

/** What the shapes of a drawing take from the group around them. */
interface Look {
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
  /** How far the lines of a text have gone down: each adds to those above. */
  down?: { by: number };
}
const LOOKS = [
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

const length = (value: any = 0, whole = 0) =>
  typeof value === 'string' && value.endsWith('%') ? (parseFloat(value) / 100) * whole : Number(value);

const shapeOf = ({ type, memoizedProps: props }: Fiber, width: number, height: number) => {
  const [x, y] = [length(props.x, width), length(props.y, height)];
  const [cx, cy, r] = [length(props.cx, width), length(props.cy, height), length(props.r, width)];
  const shape = new Path2D(type === 'RNSVGPath' ? props.d : undefined);
  if (type === 'RNSVGCircle') shape.arc(cx, cy, r, 0, 2 * Math.PI);
  else if (type === 'RNSVGEllipse') shape.ellipse(cx, cy, length(props.rx), length(props.ry), 0, 0, 2 * Math.PI);
  else if (type === 'RNSVGRect')
    shape.roundRect(x, y, length(props.width, width), length(props.height, height), length(props.rx, width));
  else if (type === 'RNSVGLine') {
    shape.moveTo(length(props.x1, width), length(props.y1, height));
    shape.lineTo(length(props.x2, width), length(props.y2, height));
  } else if (type !== 'RNSVGPath') return undefined;
  return shape;
};

/** Gradients are drawn in grey. */
const inkOf = (ink: any) => (ink?.brushRef ? 'rgba(128, 128, 128, 0.5)' : colorOf(ink));

/** Draws vector graphics: shapes and texts, without masks. */
export const paintDrawing = (canvas: SKRSContext2D, { fiber, props, box: { width, height } }: HostNode) => {
  const paintShape = (shape: Path2D, look: Look) => {
    const fill = look.fill === undefined ? '#000' : inkOf(look.fill);
    const stroke = inkOf(look.stroke);
    const alpha = canvas.globalAlpha;
    if (fill) {
      canvas.globalAlpha = alpha * Number(look.fillOpacity ?? 1);
      canvas.fillStyle = fill;
      canvas.fill(shape, look.fillRule === 0 ? 'evenodd' : 'nonzero');
    }
    if (stroke) {
      canvas.globalAlpha = alpha * Number(look.strokeOpacity ?? 1);
      canvas.strokeStyle = stroke;
      canvas.lineWidth = Number(look.strokeWidth ?? 1);
      const dashes = (look.strokeDasharray ?? []).map(Number);
      canvas.setLineDash(dashes.length % 2 ? [...dashes, ...dashes] : dashes);
      canvas.lineDashOffset = Number(look.strokeDashoffset ?? 0);
      canvas.lineCap = (['butt', 'round', 'square'] as const)[look.strokeLinecap ?? 0] ?? 'butt';
      canvas.stroke(shape);
    }
  };
  const paintWords = (words: string, { font = {}, fill, x = 0, y = 0, down }: Look) => {
    const { family, size } = faceOf({ ...font, fontSize: Number(font.fontSize ?? 12) });
    canvas.font = `${size}px ${family}`;
    canvas.textAlign = ({ middle: 'center', end: 'right' } as const)[font.textAnchor as string] ?? 'left';
    canvas.fillStyle = inkOf(fill) ?? '#000';
    canvas.fillText(words, x, y + (down?.by ?? 0));
  };
  const paintElement = (element: Fiber | string, around: Look) => {
    if (typeof element === 'string' || /Defs|ClipPath|Gradient|Mask|Symbol/.test(element.type)) return;
    const { memoizedProps: own } = element;
    const look = { ...around, font: { ...around.font, ...own.font } };
    // What is not in its list is a default, and the group around it wins.
    for (const name of LOOKS) if (own.propList?.includes(name)) look[name] = own[name];
    const at = (value: any) => (value?.[0] === undefined ? undefined : Number(value[0]));
    canvas.save();
    if (own.matrix) canvas.transform(...(own.matrix as [number, number, number, number, number, number]));
    canvas.globalAlpha *= Number(own.opacity ?? 1);
    const shape = shapeOf(element, width, height);
    if (shape) paintShape(shape, look);
    else if (/Text|TSpan/.test(element.type)) {
      const down = (at(own.y) === undefined && around.down) || { by: 0 };
      down.by += at(own.dy) ?? 0;
      Object.assign(look, { x: at(own.x) ?? around.x, y: at(own.y) ?? around.y, down });
      if (own.content) paintWords(own.content, look);
    }
    for (const child of childrenOf(element)) paintElement(child, look);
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
  for (const child of childrenOf(fiber!)) paintElement(child, {});
  canvas.restore();
};
