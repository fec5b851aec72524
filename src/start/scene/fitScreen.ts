/** How the game fills screens of all shapes. A shape is width divided by height. */
import { DESIGN } from '../../core/DESIGN';

const { width: WIDTH, height: HEIGHT } = DESIGN;

/** Panels are laid out in an area between these shapes. */
export const UI_MIN_RATE = 0.5;
export const MAX_RATE = 0.75;
/** On taller screens the picture is stretched. */
export const CANVAS_MIN_RATE = 0.46;

/**
 * Sizes in design units. Panels are laid out in the fitted area in the middle of the canvas; pictures fill the canvas.
 */
interface Fit {
  readonly canvasWidth: number;
  readonly canvasHeight: number;
  readonly canvasFitWidth: number;
  readonly canvasFitHeight: number;
}

const tall = (canvasHeight: number, canvasFitHeight: number): Fit => ({
  canvasWidth: WIDTH,
  canvasHeight,
  canvasFitWidth: WIDTH,
  canvasFitHeight,
});
const wide = (canvasWidth: number, canvasFitWidth: number): Fit => ({
  canvasWidth,
  canvasHeight: HEIGHT,
  canvasFitWidth,
  canvasFitHeight: HEIGHT,
});

export function fitScreen(screenWidth: number, screenHeight: number): Fit {
  const rate = screenWidth / screenHeight;
  const height = WIDTH / rate;
  const width = HEIGHT * rate;
  if (rate < UI_MIN_RATE) return tall(Math.floor(Math.min(height, WIDTH / CANVAS_MIN_RATE)), WIDTH / UI_MIN_RATE);
  if (rate < WIDTH / HEIGHT) return tall(height, Math.floor(height));
  if (rate <= MAX_RATE) return wide(width, Math.floor(width));
  return wide(Math.floor(width), HEIGHT * MAX_RATE);
}

/** The log message about how a screen was fitted. */
export function describeFit(screenWidth: number, screenHeight: number): string {
  const rate = screenWidth / screenHeight;
  if (rate < UI_MIN_RATE) return `长边超出：重置长边 ${WIDTH / UI_MIN_RATE}`;
  if (rate < WIDTH / HEIGHT) return `短边适配:${WIDTH / rate}`;
  if (rate === WIDTH / HEIGHT) return '默认适配';
  if (rate <= MAX_RATE) return `长边适配:${HEIGHT * rate}`;
  return `短边超出：重置短边 ${HEIGHT * MAX_RATE}`;
}
