import { createCanvas, loadImage, type Image, type SKRSContext2D } from '@napi-rs/canvas';
import { Platform } from 'react-native';
import type { HostNode } from './hostTree';
import { paintSvg } from './paintSvg';
import { getScrollOffset } from './readScreen';
import { measureTextWidth } from './texts';
import { toCanvasColor } from './toCanvasColor';

/** Pixels per point. */
const PIXEL_DENSITY = 2;

/** Whether the node is invisible. Hidden nodes are neither drawn nor checked. */
export const isHidden = ({ style }: HostNode) => style.display === 'none' || style.opacity === 0;
export const isClipping = ({ type, style }: HostNode) =>
  type === 'RCTScrollView' || style.overflow === 'hidden' || style.overflow === 'scroll';

/** React Native's own parser for `transformOrigin`, which also supports keywords such as "top". */
const { default: processTransformOrigin } = require('react-native/Libraries/StyleSheet/processTransformOrigin') as {
  default: (origin: string) => [x: number | string, y: number | string];
};
const toLength = (value: number | string, fullLength: number) =>
  typeof value === 'string' ? (parseFloat(value) / 100) * fullLength : value;
const toRadians = (value: number | string) =>
  typeof value === 'string' ? parseFloat(value) * (value.endsWith('deg') ? Math.PI / 180 : 1) : value;
const applyTransform = (canvas: SKRSContext2D, { style, box: { width, height } }: HostNode) => {
  if (!Array.isArray(style.transform)) return;
  const [x, y] = processTransformOrigin(style.transformOrigin ?? 'center');
  const origin = [toLength(x, width), toLength(y, height)] as const;
  canvas.translate(...origin);
  for (const [name, value] of style.transform.flatMap((step: object) => Object.entries(step))) {
    if (name === 'translateX') canvas.translate(toLength(value, width), 0);
    else if (name === 'translateY') canvas.translate(0, toLength(value, height));
    else if (name === 'scale') canvas.scale(value, value);
    else if (name === 'scaleX') canvas.scale(value, 1);
    else if (name === 'scaleY') canvas.scale(1, value);
    else if (name === 'rotate' || name === 'rotateZ') canvas.rotate(toRadians(value));
    // Rotations around the x or y axis are drawn as a smaller height or width.
    else if (name === 'rotateX') canvas.scale(1, Math.cos(toRadians(value)));
    else if (name === 'rotateY') canvas.scale(Math.cos(toRadians(value)), 1);
  }
  canvas.translate(-origin[0], -origin[1]);
};

const getCornerRadii = ({ style, box: { width, height } }: HostNode) => {
  const corners = ['TopLeft', 'TopRight', 'BottomRight', 'BottomLeft'];
  const radii = corners.map((corner) =>
    toLength(style[`border${corner}Radius`] ?? style.borderRadius ?? 0, Math.min(width, height)),
  );
  const [a = 0, b = 0, c = 0, d = 0] = radii;
  const scale = Math.min(1, width / (a + b || 1), width / (c + d || 1), height / (a + d || 1), height / (b + c || 1));
  return radii.map((radius) => radius * scale);
};
const traceOutline = (canvas: SKRSContext2D, node: HostNode, inset = 0) => {
  const { width, height } = node.box;
  const radii = getCornerRadii(node).map((radius) => Math.max(0, radius - inset));
  canvas.beginPath();
  canvas.roundRect(inset, inset, Math.max(0, width - 2 * inset), Math.max(0, height - 2 * inset), radii);
};

const paintBackground = (canvas: SKRSContext2D, node: HostNode) => {
  const { type, props, style, box } = node;
  const color = toCanvasColor(style.backgroundColor);
  if (color) {
    const { elevation = 0, shadowOpacity = 0, shadowRadius = 0, shadowOffset } = style;
    const isRaised = Platform.OS === 'ios' ? shadowOpacity > 0 : elevation > 0;
    if (isRaised) {
      canvas.shadowColor = (Platform.OS === 'ios' && toCanvasColor(style.shadowColor)) || 'rgba(0, 0, 0, 0.3)';
      canvas.shadowBlur = PIXEL_DENSITY * (Platform.OS === 'ios' ? shadowRadius : elevation);
      canvas.shadowOffsetY = PIXEL_DENSITY * (Platform.OS === 'ios' ? (shadowOffset?.height ?? 0) : elevation / 2);
    }
    traceOutline(canvas, node);
    canvas.fillStyle = color;
    canvas.fill();
    canvas.shadowColor = 'transparent';
  }
  if (/LinearGradient/.test(type)) {
    const { colors, locations, startPoint: [x1, y1] = [0.5, 0], endPoint: [x2, y2] = [0.5, 1] } = props;
    const { width, height } = box;
    const gradient = canvas.createLinearGradient(x1 * width, y1 * height, x2 * width, y2 * height);
    colors.forEach((stopColor: unknown, index: number) =>
      gradient.addColorStop(
        locations?.[index] ?? index / (colors.length - 1),
        toCanvasColor(stopColor) ?? 'transparent',
      ),
    );
    traceOutline(canvas, node);
    canvas.fillStyle = gradient;
    canvas.fill();
  }
};

const paintBorder = (canvas: SKRSContext2D, node: HostNode) => {
  const { style, border, box } = node;
  const { left, top, right, bottom } = border;
  const getBorderColor = (side: string) => toCanvasColor(style[`border${side}Color`] ?? style.borderColor) ?? '#000';
  if (left && left === top && left === right && left === bottom) {
    traceOutline(canvas, node, left / 2);
    canvas.strokeStyle = getBorderColor('');
    canvas.lineWidth = left;
    if (style.borderStyle === 'dashed') canvas.setLineDash([left * 3, left * 3]);
    canvas.stroke();
    canvas.setLineDash([]);
    return;
  }
  const line = (side: string, ...rect: [number, number, number, number]) => {
    canvas.fillStyle = getBorderColor(side);
    canvas.fillRect(...rect);
  };
  if (top) line('Top', 0, 0, box.width, top);
  if (bottom) line('Bottom', 0, box.height - bottom, box.width, bottom);
  if (left) line('Left', 0, 0, left, box.height);
  if (right) line('Right', box.width - right, 0, right, box.height);
};

const imagesByUrl = new Map<string, Image | undefined>();
const getImageUrl = ({ props: { source } }: HostNode): string | undefined => [source ?? []].flat()[0]?.uri;
/** Loads the images of a node and all nodes inside it. Images that fail to load are drawn as gray boxes. */
export const loadImages = async (node: HostNode): Promise<void> => {
  const url = /Image/.test(node.type) && getImageUrl(node);
  if (url && !imagesByUrl.has(url)) imagesByUrl.set(url, await loadImage(url).catch(() => undefined));
  await Promise.all(node.children.map(loadImages));
};
const paintImage = (canvas: SKRSContext2D, node: HostNode) => {
  const { width, height } = node.box;
  const url = getImageUrl(node);
  if (!url || !width || !height) return;
  const image = imagesByUrl.get(url);
  canvas.save();
  traceOutline(canvas, node);
  canvas.clip();
  if (image) {
    const { contentFit = 'cover', contentPosition = {} } = node.props;
    const [scaleX, scaleY] = [width / image.width, height / image.height];
    const scale = contentFit === 'cover' ? Math.max(scaleX, scaleY) : Math.min(scaleX, scaleY);
    const size = contentFit === 'fill' ? [width, height] : [image.width * scale, image.height * scale];
    const freeSpace = [width - size[0]!, height - size[1]!];
    const { top = '50%', bottom } = contentPosition;
    const verticalPosition = bottom === undefined ? toLength(top, 1) : 1 - toLength(bottom, 1);
    canvas.drawImage(image, freeSpace[0]! / 2, freeSpace[1]! * verticalPosition, size[0]!, size[1]!);
  } else {
    canvas.fillStyle = 'rgba(128, 128, 128, 0.35)';
    canvas.fillRect(0, 0, width, height);
  }
  canvas.restore();
};

const paintText = (canvas: SKRSContext2D, { type, text, inset, box, style }: HostNode) => {
  if (!text) return;
  const availableWidth = box.width - inset.left - inset.right;
  const freeSpace = box.height - inset.top - inset.bottom - text.height;
  const isCentered = type === 'TextInput' || (Platform.OS === 'android' && style.textAlignVertical === 'center');
  const top = inset.top + (isCentered ? Math.max(0, freeSpace / 2) : 0);
  text.lines.forEach((line, index) => {
    const isTruncated = text.hiddenParts.length > 0 && index === text.lines.length - 1;
    const side = isTruncated ? 0 : ({ center: 0.5, right: 1 }[style.textAlign as string] ?? 0);
    let x = inset.left + Math.max(0, availableWidth - line.width) * side;
    const rightEdge = inset.left + availableWidth + 0.5;
    for (const { text: content, font, style: textStyle, width } of isTruncated
      ? [...line.parts, ...text.hiddenParts]
      : line.parts) {
      canvas.font = `${font.size}px ${font.family}`;
      canvas.letterSpacing = `${font.spacing}px`;
      canvas.fillStyle = toCanvasColor(textStyle.color) ?? '#000';
      let visibleText = content;
      const isLastPart = isTruncated && x + measureTextWidth(`${content}…`, font) > rightEdge;
      if (isLastPart) {
        while (visibleText && x + measureTextWidth(`${visibleText}…`, font) > rightEdge)
          visibleText = visibleText.slice(0, -1);
        visibleText = `${visibleText.trimEnd()}…`;
      }
      canvas.fillText(visibleText, x, top + line.baseline);
      if (isLastPart) return;
      x += width;
    }
  });
};

/** Whether a translucent node is drawn as a whole. By default, Android applies the opacity to each child separately. */
const isCompositedAsWhole = ({ props }: HostNode) => Platform.OS === 'ios' || props.needsOffscreenAlphaCompositing;
const paintTranslucentNode = (canvas: SKRSContext2D, node: HostNode) => {
  const layer = createCanvas(canvas.canvas.width, canvas.canvas.height);
  const layerCanvas = layer.getContext('2d');
  layerCanvas.setTransform(canvas.getTransform());
  paintNode(layerCanvas, { ...node, style: { ...node.style, opacity: 1 } });
  canvas.save();
  canvas.globalAlpha *= node.style.opacity;
  canvas.resetTransform();
  canvas.drawImage(layer, 0, 0);
  canvas.restore();
};

const paintNode = (canvas: SKRSContext2D, node: HostNode) => {
  if (isHidden(node)) return;
  if ((node.style.opacity ?? 1) < 1 && isCompositedAsWhole(node)) return paintTranslucentNode(canvas, node);
  canvas.save();
  canvas.translate(node.box.left, node.box.top);
  applyTransform(canvas, node);
  canvas.globalAlpha *= node.style.opacity ?? 1;
  paintBackground(canvas, node);
  if (/Image/.test(node.type)) paintImage(canvas, node);
  paintBorder(canvas, node);
  if (isClipping(node)) {
    traceOutline(canvas, node);
    canvas.clip();
  }
  if (node.type.startsWith('RNSVG')) paintSvg(canvas, node);
  paintText(canvas, node);
  const { x, y } = getScrollOffset(node);
  canvas.translate(-x, -y);
  const getZIndex = ({ style }: HostNode) => style.zIndex ?? 0;
  for (const child of node.children.toSorted((a, b) => getZIndex(a) - getZIndex(b))) paintNode(canvas, child);
  canvas.restore();
};

/** Draws the node and returns it as a PNG. */
export const paint = async (node: HostNode) => {
  await loadImages(node);
  const { width, height, left, top } = node.box;
  const surface = createCanvas(width * PIXEL_DENSITY, height * PIXEL_DENSITY);
  const canvas = surface.getContext('2d');
  canvas.scale(PIXEL_DENSITY, PIXEL_DENSITY);
  canvas.fillStyle = '#fff';
  canvas.fillRect(0, 0, width, height);
  canvas.translate(-left, -top);
  paintNode(canvas, node);
  return surface.toBuffer('image/png');
};
