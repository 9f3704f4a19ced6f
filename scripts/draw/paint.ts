import { createCanvas, loadImage, type Image, type SKRSContext2D } from '@napi-rs/canvas';
import { Platform } from 'react-native';
import { colorOf } from './colorOf';
import type { HostNode } from './hostTree';
import { paintDrawing } from './paintDrawing';
import { offsetOf } from './screenNow';
import { widthOf } from './texts';

/** Pixels for each point. */
const DENSITY = 2;

/** Neither drawn nor in the way of anything. */
export const isHidden = ({ style }: HostNode) => style.display === 'none' || style.opacity === 0;
export const isClipping = ({ type, style }: HostNode) =>
  type === 'RCTScrollView' || style.overflow === 'hidden' || style.overflow === 'scroll';

/** Phones read such words as "top" with it. */
const { default: processTransformOrigin } = require('react-native/Libraries/StyleSheet/processTransformOrigin') as {
  default: (origin: string) => [x: number | string, y: number | string];
};
const part = (value: number | string, whole: number) =>
  typeof value === 'string' ? (parseFloat(value) / 100) * whole : value;
const angle = (value: number | string) =>
  typeof value === 'string' ? parseFloat(value) * (value.endsWith('deg') ? Math.PI / 180 : 1) : value;
const transform = (canvas: SKRSContext2D, { style, box: { width, height } }: HostNode) => {
  if (!Array.isArray(style.transform)) return;
  const [x, y] = processTransformOrigin(style.transformOrigin ?? 'center');
  const origin = [part(x, width), part(y, height)] as const;
  canvas.translate(...origin);
  for (const [name, value] of style.transform.flatMap((step: object) => Object.entries(step))) {
    if (name === 'translateX') canvas.translate(part(value, width), 0);
    else if (name === 'translateY') canvas.translate(0, part(value, height));
    else if (name === 'scale') canvas.scale(value, value);
    else if (name === 'scaleX') canvas.scale(value, 1);
    else if (name === 'scaleY') canvas.scale(1, value);
    else if (name === 'rotate' || name === 'rotateZ') canvas.rotate(angle(value));
    // Turned away from the eye, things look narrower.
    else if (name === 'rotateX') canvas.scale(1, Math.cos(angle(value)));
    else if (name === 'rotateY') canvas.scale(Math.cos(angle(value)), 1);
  }
  canvas.translate(-origin[0], -origin[1]);
};

const radiiOf = ({ style, box: { width, height } }: HostNode) => {
  const corners = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];
  const radii = corners.map((corner) =>
    part(style[`border${corner}Radius`] ?? style.borderRadius ?? 0, Math.min(width, height)),
  );
  const [a = 0, b = 0, c = 0, d = 0] = radii;
  const share = Math.min(1, width / (a + b || 1), width / (c + d || 1), height / (a + d || 1), height / (b + c || 1));
  return radii.map((radius) => radius * share);
};
const outline = (canvas: SKRSContext2D, node: HostNode, within = 0) => {
  const { width, height } = node.box;
  const radii = radiiOf(node).map((radius) => Math.max(0, radius - within));
  canvas.beginPath();
  canvas.roundRect(within, within, Math.max(0, width - 2 * within), Math.max(0, height - 2 * within), radii);
};

const paintGround = (canvas: SKRSContext2D, node: HostNode) => {
  const { type, props, style, box } = node;
  const color = colorOf(style.backgroundColor);
  if (color) {
    const { elevation = 0, shadowOpacity = 0, shadowRadius = 0, shadowOffset } = style;
    const isRaised = Platform.OS === 'ios' ? shadowOpacity > 0 : elevation > 0;
    if (isRaised) {
      canvas.shadowColor = (Platform.OS === 'ios' && colorOf(style.shadowColor)) || 'rgba(0, 0, 0, 0.3)';
      canvas.shadowBlur = DENSITY * (Platform.OS === 'ios' ? shadowRadius : elevation);
      canvas.shadowOffsetY = DENSITY * (Platform.OS === 'ios' ? (shadowOffset?.height ?? 0) : elevation / 2);
    }
    outline(canvas, node);
    canvas.fillStyle = color;
    canvas.fill();
    canvas.shadowColor = 'transparent';
  }
  if (/LinearGradient/.test(type)) {
    const { colors, locations, startPoint: [x1, y1] = [0.5, 0], endPoint: [x2, y2] = [0.5, 1] } = props;
    const { width, height } = box;
    const gradient = canvas.createLinearGradient(x1 * width, y1 * height, x2 * width, y2 * height);
    colors.forEach((one: unknown, index: number) =>
      gradient.addColorStop(locations?.[index] ?? index / (colors.length - 1), colorOf(one) ?? 'transparent'),
    );
    outline(canvas, node);
    canvas.fillStyle = gradient;
    canvas.fill();
  }
};

const paintBorder = (canvas: SKRSContext2D, node: HostNode) => {
  const { style, border, box } = node;
  const { left, top, right, bottom } = border;
  const colorAt = (side: string) => colorOf(style[`border${side}Color`] ?? style.borderColor) ?? '#000';
  if (left && left === top && left === right && left === bottom) {
    outline(canvas, node, left / 2);
    canvas.strokeStyle = colorAt('');
    canvas.lineWidth = left;
    if (style.borderStyle === 'dashed') canvas.setLineDash([left * 3, left * 3]);
    canvas.stroke();
    canvas.setLineDash([]);
    return;
  }
  const line = (side: string, ...place: [number, number, number, number]) => {
    canvas.fillStyle = colorAt(side);
    canvas.fillRect(...place);
  };
  if (top) line('Top', 0, 0, box.width, top);
  if (bottom) line('Bottom', 0, box.height - bottom, box.width, bottom);
  if (left) line('Left', 0, 0, left, box.height);
  if (right) line('Right', box.width - right, 0, right, box.height);
};

const pictures = new Map<string, Image | undefined>();
const addressOf = ({ props: { source } }: HostNode): string | undefined => [source ?? []].flat()[0]?.uri;
/** Fetches what the pictures below show. One that doesn't come stays grey. */
export const loadPictures = async (node: HostNode): Promise<void> => {
  const address = /Image/.test(node.type) && addressOf(node);
  if (address && !pictures.has(address)) pictures.set(address, await loadImage(address).catch(() => undefined));
  await Promise.all(node.children.map(loadPictures));
};
const paintPicture = (canvas: SKRSContext2D, node: HostNode) => {
  const { width, height } = node.box;
  const address = addressOf(node);
  if (!address || !width || !height) return;
  const picture = pictures.get(address);
  canvas.save();
  outline(canvas, node);
  canvas.clip();
  if (picture) {
    const { contentFit = 'cover', contentPosition = {} } = node.props;
    const [wide, high] = [width / picture.width, height / picture.height];
    const scale = contentFit === 'cover' ? Math.max(wide, high) : Math.min(wide, high);
    const size = contentFit === 'fill' ? [width, height] : [picture.width * scale, picture.height * scale];
    const free = [width - size[0]!, height - size[1]!];
    const { top = '50%', bottom } = contentPosition;
    const down = bottom === undefined ? part(top, 1) : 1 - part(bottom, 1);
    canvas.drawImage(picture, free[0]! / 2, free[1]! * down, size[0]!, size[1]!);
  } else {
    canvas.fillStyle = 'rgba(128, 128, 128, 0.35)';
    canvas.fillRect(0, 0, width, height);
  }
  canvas.restore();
};

const paintText = (canvas: SKRSContext2D, { type, text, inset, box, style }: HostNode) => {
  if (!text) return;
  const room = box.width - inset.left - inset.right;
  const free = box.height - inset.top - inset.bottom - text.height;
  const isCentred = type === 'TextInput' || (Platform.OS === 'android' && style.textAlignVertical === 'center');
  const top = inset.top + (isCentred ? Math.max(0, free / 2) : 0);
  text.lines.forEach((line, index) => {
    const isCut = text.rest.length > 0 && index === text.lines.length - 1;
    const side = isCut ? 0 : ({ center: 0.5, right: 1 }[style.textAlign as string] ?? 0);
    let x = inset.left + Math.max(0, room - line.width) * side;
    const end = inset.left + room + 0.5;
    for (const { text: words, face, style: look, width } of isCut ? [...line.parts, ...text.rest] : line.parts) {
      canvas.font = `${face.size}px ${face.family}`;
      canvas.letterSpacing = `${face.spacing}px`;
      canvas.fillStyle = colorOf(look.color) ?? '#000';
      let shown = words;
      const isEnd = isCut && x + widthOf(`${words}…`, face) > end;
      if (isEnd) {
        while (shown && x + widthOf(`${shown}…`, face) > end) shown = shown.slice(0, -1);
        shown = `${shown.trimEnd()}…`;
      }
      canvas.fillText(shown, x, top + line.foot);
      if (isEnd) return;
      x += width;
    }
  });
};

const paintNode = (canvas: SKRSContext2D, node: HostNode) => {
  if (isHidden(node)) return;
  canvas.save();
  canvas.translate(node.box.left, node.box.top);
  transform(canvas, node);
  canvas.globalAlpha *= node.style.opacity ?? 1;
  paintGround(canvas, node);
  if (/Image/.test(node.type)) paintPicture(canvas, node);
  paintBorder(canvas, node);
  if (isClipping(node)) {
    outline(canvas, node);
    canvas.clip();
  }
  if (node.type.startsWith('RNSVG')) paintDrawing(canvas, node);
  paintText(canvas, node);
  const { x, y } = offsetOf(node);
  canvas.translate(-x, -y);
  const layer = ({ style }: HostNode) => style.zIndex ?? 0;
  for (const child of node.children.toSorted((a, b) => layer(a) - layer(b))) paintNode(canvas, child);
  canvas.restore();
};

/** The node as a PNG. */
export const paint = async (node: HostNode) => {
  await loadPictures(node);
  const { width, height, left, top } = node.box;
  const sheet = createCanvas(width * DENSITY, height * DENSITY);
  const canvas = sheet.getContext('2d');
  canvas.scale(DENSITY, DENSITY);
  canvas.fillStyle = '#fff';
  canvas.fillRect(0, 0, width, height);
  canvas.translate(-left, -top);
  paintNode(canvas, node);
  return sheet.toBuffer('image/png');
};
