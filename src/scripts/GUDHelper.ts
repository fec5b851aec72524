import { _G } from '../core/_G';
import { Vector2 } from '../platform';

/** Positions on the screen for the finger and the messages of guides. */
export class GUDHelper {
  /** From the middle of the fitted area's bottom edge. @public For guides that point at the bottom of the screen. */
  static getPosByBottomOffset(x: number, y: number) {
    return new Vector2(_G.centerX + x, _G.bottom + y);
  }
  /** From the middle of the screen. */
  static getPosByCenterOffset(x: number, y: number) {
    return new Vector2(_G.centerX + x, _G.centerY + y);
  }
}
