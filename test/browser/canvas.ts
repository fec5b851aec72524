/** For pages: the stage, and what is visible on the canvas. */
import { system } from '#system';
import { toHexColor } from '../../src/core/tools/texts';
import { stage, startPlatform, Texture } from '../../src/platform';
import { gl } from '../../src/platform/gl';
import { called } from './time';

export const RED = '#ff0000';
export const GREEN = '#00ff00';
export const BLUE = '#0000ff';
export const YELLOW = '#ffff00';

/** Starts the platform with a stage of the design size. */
export const startStage = () => called((ready) => startPlatform(576, 1024, ready));

/** 40 x 40: red and green above blue and yellow or another colour, 20 pixels each. */
export function fourColors(last = YELLOW): Texture {
  const canvas = system.createCanvas(40, 40);
  const pen = canvas.getContext('2d')!;
  for (const [index, color] of [RED, GREEN, BLUE, last].entries()) {
    pen.fillStyle = color;
    pen.fillRect((index % 2) * 20, index < 2 ? 0 : 20, 20, 20);
  }
  return new Texture(canvas);
}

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

/** What should be visible: a colour for each "x,y". */
export type Look = Record<string, string>;

/** Rounding may differ by one or two between machines. */
export function isLike(color: string, wanted: string, difference = 2) {
  return [1, 3, 5].every((at) => {
    const [a = 0, b = 0] = [color, wanted].map((text) => Number.parseInt(text.slice(at, at + 2), 16));
    return Math.abs(a - b) <= difference;
  });
}

/** Draws each case on an empty stage and returns a line for every pixel that is wrong. */
export function whatDiffers(cases: Readonly<Record<string, () => Look>>): string[] {
  return Object.entries(cases).flatMap(([name, play]) => {
    stage.destroyChildren();
    const look = play();
    const colorAt = takePicture();
    return Object.entries(look).flatMap(([point, wanted]) => {
      const [x = 0, y = 0] = point.split(',').map(Number);
      const color = colorAt(x, y);
      return isLike(color, wanted) ? [] : [`${name}: ${color} at ${point}, not ${wanted}`];
    });
  });
}
