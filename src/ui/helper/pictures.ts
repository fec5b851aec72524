/** Pictures made by code: captures, copies of nodes, colour filters. */
import { Logger } from '../../core/Logger';
import { Box, Camera, ColorFilter, Image, Label, RenderTexture, Sprite, Text, Texture2D } from '../../platform';

export function createTextureFromData(pixels: Uint8Array, width: number, height: number): Texture2D {
  const texture = new Texture2D(width, height);
  texture.setPixels(pixels);
  return texture;
}
/** Copies the pixels of a render target into a texture, and destroys the target. */
function takePixels(target: RenderTexture): Texture2D {
  const texture = createTextureFromData(target.getPixels(), target.width, target.height);
  target.destroy();
  return texture;
}

/** Takes a picture of what the camera sees. */
export function screenShot(camera: Camera, width: number, height: number): Texture2D {
  const target = Object.assign(new RenderTexture(width, height), { antialias: true });
  const { aspectRatio, nearPlane, farPlane, clearFlag, clearColor, cullingMask, fieldOfView } = camera;
  const double = new Camera(aspectRatio, nearPlane, farPlane);
  Object.assign(double, { clearFlag, clearColor, cullingMask, fieldOfView, renderTarget: target });
  camera.parent?.addChild(double);
  double.transform.position = camera.transform.position;
  double.transform.rotation = camera.transform.rotation;
  double.render();
  double.destroy();
  return takePixels(target);
}

/** Takes a picture of a node and everything below it, in the node's own size. */
export function spriteScreenShot(node: Sprite): Texture2D | undefined {
  if (!node.width || !node.height) {
    Logger.error('sprite 必须要有尺寸');
    return undefined;
  }
  const target = new RenderTexture(node.width, node.height);
  drawToRtx(node, 0, 0, target);
  return takePixels(target);
}
/** Draws a node into a render target at x and y, wherever the node itself is. */
export function drawToRtx(node: Sprite, x: number, y: number, target: RenderTexture) {
  target.drawNode(node, Math.trunc(x - node.x), Math.trunc(y - node.y));
}

const TEXT_LOOK = [
  'font',
  'fontSize',
  'color',
  'strokeColor',
  'stroke',
  'align',
  'valign',
  'wordWrap',
  'text',
] as const;
const PLACE = ['x', 'y', 'scaleX', 'scaleY', 'rotation', 'name'] as const;

/** Copies a tree of pictures, texts and plain nodes. Nodes without a name are left out, with everything below them. */
export function cloneSprite(node: Sprite): Sprite | null {
  if (!node.name) return null;
  const copy = copyLook(node);
  if (node.isWidthSet) copy.width = node.width;
  if (node.isHeightSet) copy.height = node.height;
  copyFields(node, copy, PLACE);
  for (const child of node.children) {
    const childCopy = cloneSprite(child);
    if (childCopy) copy.addChild(childCopy);
  }
  return copy;
}
function copyLook(node: Sprite): Sprite {
  if (node instanceof Text) {
    const label = copyFields(node, new Label(), TEXT_LOOK);
    return node instanceof Label ? copyAnchor(node, label) : label;
  }
  const copy =
    node instanceof Image
      ? copyFields(node, new Image(), ['skin', 'sizeGrid'])
      : copyFields(node, new Sprite(), ['texture']);
  copyFields(node, copy, ['pivotX', 'pivotY']);
  return copyAnchor(node, copy);
}
function copyAnchor(node: Sprite, copy: Sprite): Sprite {
  if (!(node instanceof Box && copy instanceof Box)) return copy;
  if (node.anchorX) copy.anchorX = node.anchorX;
  if (node.anchorY) copy.anchorY = node.anchorY;
  return copy;
}
function copyFields<Node, Copy extends Node>(node: Node, copy: Copy, names: readonly (keyof Node)[]): Copy {
  for (const name of names) (copy as Node)[name] = node[name];
  return copy;
}

/**
 * Scales the node down until neither side is longer than this. Waits for a picture that is still loading.
 * @public For fitting pictures of any size into a frame.
 */
export function clampSpriteSize(node: Sprite, longest: number) {
  const clamp = ({ width, height }: { width: number; height: number }) => {
    const side = Math.max(width, height);
    if (side > longest) node.scaleX = node.scaleY = longest / side;
  };
  const { texture } = node;
  if (node.width || node.height || !texture) clamp(node);
  else if (texture.ready) clamp(texture);
  else texture.once('ready', node, () => clamp(texture));
}

export function addFilterWithSingleton(node: Sprite, filter: ColorFilter) {
  if (!node.filters.includes(filter)) node.filters = [...node.filters, filter];
}

let gray: ColorFilter | undefined;
let pale: ColorFilter | undefined;
/** Turns a node into a flat shape, in the lilac that the whole game uses instead of grey. */
export function addMaskFilter(node: Sprite) {
  gray ??= new ColorFilter().adjustContrast(-100).color(24, 4, 76);
  addFilterWithSingleton(node, gray);
}
/** Covers a node with a lilac haze, with its picture faintly visible. */
export function addMaskFilter2(node: Sprite) {
  pale ??= new ColorFilter().adjustContrast(-80).color(44, 24, 84);
  addFilterWithSingleton(node, pale);
}
/** Removes all colour filters. */
export function removeColorMaskFilter(node: Sprite) {
  node.filters = [];
}
