import type { ItemId } from '../../contracts/rows';
import type { Rectangle, XY } from '../../platform';
import { Logger } from '../Logger';
import type { AStarGrid } from '../path/AStarGrid';
import { registry } from '../registry';
import { Mathf } from './Mathf';
import { Vec2 } from './Vec2';

/** Units for large amounts; the number fonts have a letter for each. */
const UNITS = [
  { size: 1, text: '', letter: '' },
  { size: 1e4, text: '万', letter: 'a' },
  { size: 1e8, text: '亿', letter: 'b' },
  { size: 1e12, text: '兆', letter: 'c' },
  { size: 1e16, text: '京', letter: 'd' },
] as const;
/** Decimals by the number of digits before the point, minus one. */
const DECIMALS = [2, 1, 0, 0];

const TILE = 64;
const FORWARD = new Vec2(0, 1);
/** A line of sight may touch this much of a cell's edge. */
const CELL_EDGE = 0.05;

/** Amounts and durations as text, directions, paths and grids. */
export class GameUtility {
  /** Writes an amount in short: 9999, 1.25万, 3亿. With `bitmapFont` the units are the letters of the number fonts. */
  static convertCoinString(amount: number, bitmapFont = false) {
    const { value, unit } = this.shorten(amount);
    return `${value}${bitmapFont ? unit.letter : unit.text}`;
  }
  /** The amount, rounded as `convertCoinString` shows it. @public For prices that are compared as shown. */
  static convertCoinValue(amount: number) {
    const { value, unit } = this.shorten(amount);
    return value * unit.size;
  }
  private static shorten(amount: number) {
    if (amount < 10000) return { value: Math.trunc(amount), unit: UNITS[0] };
    const digits = Mathf.getDigits(amount);
    const unit = UNITS[Math.floor(digits / 4)] ?? UNITS.at(-1)!;
    return { value: Mathf.round(amount / unit.size, DECIMALS[digits % 4]), unit };
  }

  /** @public For goods with a price in money. */
  static getPriceString(itemId: ItemId, count: number) {
    return `${count}${registry.db.get_item_db(itemId)?.name}`;
  }

  /** Writes a duration such as 45秒, 1分钟30秒 or 2小时5分钟. @public For labels that tell how long something takes. */
  static getTimeStr(seconds: number) {
    const whole = Math.ceil(seconds);
    const minutes = Math.floor(whole / 60);
    const withRest = (rest: number, unit: string) => (rest > 0 ? `${rest}${unit}` : '');
    if (minutes === 0) return `${whole}秒`;
    if (minutes <= 60) return `${minutes}分钟${withRest(whole % 60, '秒')}`;
    return `${Math.floor(minutes / 60)}小时${withRest(minutes % 60, '分钟')}`;
  }

  // Directions, in degrees.

  /** The direction of an angle, where 0 points up. @public For things that move along a path. */
  static convertRot2Dir(angle: number, out: XY = new Vec2()) {
    out.x = Math.sin(angle * Mathf.Deg2Rad);
    out.y = -Math.cos(angle * Mathf.Deg2Rad);
    return out;
  }
  /** The angle of a direction, where 0 points down. */
  static convertDir2Rot(direction: XY) {
    return FORWARD.signAngle(direction) * Mathf.Rad2Deg;
  }

  // Paths.

  /**
   * The point at a share of the path. The share counts points, however far apart they are.
   * @public For things that move along a path.
   */
  static lerpPath(points: readonly XY[], share: number, out: XY = new Vec2()) {
    if (points.length === 0) {
      Logger.error("GameUtility.LerpPath can't find point.");
      return out;
    }
    const place = (points.length - 1) * Mathf.clamp01(share);
    return between(points[Math.floor(place)]!, points[Math.ceil(place)]!, place % 1, out);
  }
  /**
   * The point at a distance along the path, or its end if the path is shorter.
   * @public For things that move along a path.
   */
  static getPointInPath(points: readonly XY[], distance: number, fromEnd = false, out: XY = new Vec2()) {
    const path = fromEnd ? points.toReversed() : points;
    let from = path[0];
    if (!from) {
      Logger.error("GameUtility.pointInDistance can't find point.");
      return out;
    }
    let left = Math.max(0, distance);
    for (const to of path.slice(1)) {
      const length = Mathf.distance(from, to);
      if (length > 0 && left <= length) return between(from, to, left / length, out);
      left -= length;
      from = to;
    }
    return Object.assign(out, { x: from.x, y: from.y });
  }

  // Grids: cells whose y grows upwards, drawn on a stage where y grows downwards.

  static convertGridXToUiX(x: number) {
    return (x + 0.5) * TILE;
  }
  static convertGridYToUiY(y: number) {
    return -(y + 0.5) * TILE;
  }
  /** @public For figures that walk over a grid. */
  static convertGridToUi(cell: XY, out: XY = new Vec2()) {
    return Object.assign(out, { x: this.convertGridXToUiX(cell.x), y: this.convertGridYToUiY(cell.y) });
  }
  /** @public For figures that walk over a grid. */
  static convertUiToGrid(point: XY, out: XY = new Vec2()) {
    return Object.assign(out, { x: Math.trunc(point.x / TILE), y: Math.trunc(-point.y / TILE) });
  }

  /** Whether two intervals overlap or touch. The ends of each may come in any order. */
  static isIntervalOverlap(a1: number, a2: number, b1: number, b2: number) {
    return Math.max(a1, a2) >= Math.min(b1, b2) && Math.max(b1, b2) >= Math.min(a1, a2);
  }

  static isLineRectInstersection(p0: XY, p1: XY, { x: left, y: top, width, height }: Rectangle) {
    const right = left + width;
    const bottom = top + height;
    if (p0.y === p1.y) return p0.y >= top && p0.y <= bottom && this.isIntervalOverlap(p0.x, p1.x, left, right);
    const [upper, lower] = p0.y < p1.y ? [p0, p1] : [p1, p0];
    const slope = (lower.x - upper.x) / (lower.y - upper.y);
    const from = Math.max(upper.y, top);
    const to = Math.min(lower.y, bottom);
    const xAt = (y: number) => upper.x + slope * (y - upper.y);
    return from <= to && this.isIntervalOverlap(xAt(from), xAt(to), left, right);
  }

  /** Whether nothing is between the centres of two cells. */
  static isLineCanWalkable(x0: number, y0: number, x1: number, y1: number, grid: AStarGrid) {
    const from = { x: x0 + 0.5, y: y0 + 0.5 };
    const to = { x: x1 + 0.5, y: y1 + 0.5 };
    const size = 1 - 2 * CELL_EDGE;
    const { TempRect } = Mathf;
    for (let x = Math.min(x0, x1); x <= Math.max(x0, x1); x++) {
      for (let y = Math.min(y0, y1); y <= Math.max(y0, y1); y++) {
        if (grid.isWalkable(x, y)) continue;
        if (this.isLineRectInstersection(from, to, TempRect.setTo(x + CELL_EDGE, y + CELL_EDGE, size, size))) {
          return false;
        }
      }
    }
    return true;
  }

  /**
   * Removes the cells of a path that a straight line can skip.
   * @public For figures that walk over a grid.
   */
  static optimizePath<Cell extends XY>(cells: readonly Cell[], grid: AStarGrid): Cell[] {
    const path = cells.slice(0, 1);
    let candidate: Cell | undefined;
    for (const cell of cells.slice(1)) {
      const last = path.at(-1)!;
      if (this.isLineCanWalkable(last.x, last.y, cell.x, cell.y, grid)) {
        candidate = cell;
      } else if (candidate) {
        path.push(candidate);
        candidate = cell;
      } else {
        path.push(cell);
      }
    }
    if (candidate) path.push(candidate);
    return path;
  }
}

function between(from: XY, to: XY, share: number, out: XY) {
  const { x, y } = from;
  out.x = x + (to.x - x) * share;
  out.y = y + (to.y - y) * share;
  return out;
}
