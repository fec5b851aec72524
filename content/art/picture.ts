import { screen } from '../kit/theme/metrics';
import { at, down, filled } from './svg';

/** The size of a picture that fills the largest screen, and the middle of its width. */
export const W = screen.maxWidth;
export const H = screen.maxHeight;
export const MIDDLE = W / 2;
/** Where the upper edge of the shortest screen is in it. */
export const TOP = (H - screen.height) / 2;
export const FULL_SCREEN = { width: W, height: H };
/** Colours from the top of a full screen down to its foot. */
export const backdrop = (...colors: string[]) => filled(W, H, down(...colors));

/** One picture of the game. Sizes are in design pixels; `weight.ts` says how many pixels its file has for each. */
export interface Picture {
  /** The path that the game uses: "res/ui/kit/pill.png". Painted backgrounds end in ".jpg". */
  readonly path: string;
  readonly width: number;
  readonly height: number;
  /** Draws the picture's content as SVG; see `svg.ts`. */
  readonly draw: () => string;
  /** Borders that never stretch: top, right, bottom, left. */
  readonly grid?: readonly [number, number, number, number];
  /** The space around the visible body that contains only its shadow. */
  readonly bleed?: number;
  /** Finished pictures on top of it, such as the doll: each with its top left corner and width. */
  readonly paste?: readonly { readonly file: string; readonly x: number; readonly y: number; readonly width: number }[];
  /** Draws what is in front of these pictures. */
  readonly cover?: () => string;
  /**
   * A soft picture has no sharp edge that matters, for example rays, glows and skies: one pixel for each design pixel
   * is enough.
   */
  readonly isSoft?: boolean;
  /** It is also shown larger than its size, and needs more pixels. */
  readonly isEnlarged?: boolean;
  /** It fills a screen, but is also shown much smaller, and needs mipmaps for that. */
  readonly isSeenSmall?: boolean;
  /** A picture for materials is stored without loss, and never in an atlas. */
  readonly in3D?: boolean;
}

/** A photograph as a picture of its own. */
export const pasted = (path: string, file: string, width: number, height: number): Picture => ({
  path,
  width,
  height,
  draw: () => '',
  paste: [{ file, x: 0, y: 0, width }],
});

/** A picture as a part of another one, with its foot at x, y. */
export const standing = ({ width, height, draw }: Picture, x: number, y: number, size: number) =>
  at(x - (width / 2) * size, y - height * size, size, 0, draw());
