/** For pages: the stage, and what is visible on the canvas. */
import { system } from '#system';
import { toHexColor } from '../../src/core/tools/texts';
import { loader, Sprite, stage, startPlatform, Texture, Vector3 } from '../../src/platform';
import { gl } from '../../src/platform/gl';
import { called } from './time';

export const RED = '#ff0000';
export const GREEN = '#00ff00';
export const BLUE = '#0000ff';
export const YELLOW = '#ffff00';

/** Starts the platform with a stage of the design size. */
export const startStage = () => called((ready) => startPlatform(576, 1024, ready));

/** The same, for pages that load pictures of the game. */
export async function startWithPictures() {
  await startStage();
  loader.basePath = '/';
  await called((done) => loader.loadAtlasTable('fileconfig.json', done));
}

/** A square picture, as if from a file. */
export function drawn(size: number, draw: (pen: CanvasRenderingContext2D) => void): Texture {
  const canvas = system.createCanvas(size, size);
  draw(canvas.getContext('2d')!);
  return new Texture(canvas);
}
/** 40 x 40: red and green above blue and yellow or another colour, 20 pixels each. */
export const fourColors = (last = YELLOW) =>
  drawn(40, (pen) => {
    for (const [index, color] of [RED, GREEN, BLUE, last].entries()) {
      pen.fillStyle = color;
      pen.fillRect((index % 2) * 20, index < 2 ? 0 : 20, 20, 20);
    }
  });
/** A disc with a radius of 20 pixels. The corners around it are transparent. */
export const disc = (color: string, size = 40) =>
  drawn(size, (pen) => {
    pen.fillStyle = color;
    pen.arc(size / 2, size / 2, 20, 0, 7);
    pen.fill();
  });

export function show(parent: Sprite, texture: Texture): Sprite {
  const node = parent.addChild(new Sprite());
  node.texture = texture;
  return node;
}

/** How many pixels of the stage a unit of a scene has, if its camera is orthographic. */
export const PIXELS_A_UNIT = 102.4;
/** The place in such a scene that lies over a place of the stage. */
export const placeInScene = (x: number, y: number, z = 0) =>
  new Vector3((x - 288) / PIXELS_A_UNIT, (512 - y) / PIXELS_A_UNIT, z);

/** Draws the stage now and returns a function that gives the colour of a canvas pixel, as "#rrggbb". */
export function takePicture(): (x: number, y: number) => string {
  stage.draw();
  const context = gl.pixi!.gl;
  const { drawingBufferWidth: width, drawingBufferHeight: height } = context;
  const pixels = new Uint8Array(width * height * 4);
  context.bindFramebuffer(context.FRAMEBUFFER, null);
  context.readPixels(0, 0, width, height, context.RGBA, context.UNSIGNED_BYTE, pixels);
  return (x, y) => {
    const at = ((height - 1 - Math.floor(y)) * width + Math.floor(x)) * 4;
    return toHexColor({ r: pixels[at]!, g: pixels[at + 1]!, b: pixels[at + 2]! });
  };
}

type Command = 'activeTexture' | 'bufferData' | 'bufferSubData' | 'texImage2D' | 'texSubImage2D';
/** Counts from now on how often these functions of the graphics context are called. */
export function countCalls(...names: readonly Command[]): () => number {
  const context = gl.pixi!.gl;
  let count = 0;
  for (const name of names) {
    const original = context[name] as (...args: unknown[]) => void;
    Object.assign(context, {
      [name](...args: unknown[]) {
        count += 1;
        original.apply(context, args);
      },
    });
  }
  return () => count;
}

/** Taps the canvas with a finger, as the browser reports it. */
export function tapCanvas(clientX: number, clientY: number) {
  const finger = { clientX, clientY, pointerId: 2, pointerType: 'touch', bubbles: true };
  for (const kind of ['pointerdown', 'pointerup']) {
    document.querySelector('canvas')!.dispatchEvent(new PointerEvent(kind, finger));
  }
}

/** What should be visible: a colour for each "x,y". */
export type Look = Record<string, string>;

/** Rounding may differ by one or two between machines. */
export function isLike(color: string, wanted: string, difference = 2) {
  return [1, 3, 5].every((at) => {
    const [a = 0, b = 0] = [color, wanted].map((text) => Number.parseInt(text.slice(at, at + 2), 16));
    return Math.abs(a - b) <= difference;
  });
}

/** Returns a line for every pixel that is wrong. The places of the look are counted from the corner. */
export function compare(name: string, look: Look, colorAt: (x: number, y: number) => string, corner = { x: 0, y: 0 }) {
  return Object.entries(look).flatMap(([point, wanted]) => {
    const [x = 0, y = 0] = point.split(',').map(Number);
    const color = colorAt(corner.x + x, corner.y + y);
    return isLike(color, wanted) ? [] : [`${name}: ${color} at ${point}, not ${wanted}`];
  });
}

/** Draws each case on an empty stage and returns a line for every pixel that is wrong. */
export function whatDiffers(cases: Readonly<Record<string, () => Look>>): string[] {
  return Object.entries(cases).flatMap(([name, play]) => {
    stage.destroyChildren();
    const look = play();
    return compare(name, look, takePicture());
  });
}
