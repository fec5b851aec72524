/** The outline of a dancing girl. It stands for a character whom the player does not know yet. */
import { each } from './svg';

export const DANCER = { width: 330, height: 566 };

/** Points along the outline, which runs smoothly between them. */
const POINTS =
  '165,7 184,11 226,29 239,47 236,82 232,95 226,99 220,110 207,123 189,135 187,140 189,148 197,153 224,165 230,183 ' +
  '247,200 282,218 308,225 312,229 309,232 283,230 242,213 218,194 200,191 195,193 188,212 186,226 189,234 194,241 ' +
  '219,260 251,310 252,312 246,314 256,338 259,349 256,359 259,369 257,374 230,382 203,386 197,392 200,443 209,489 ' +
  '220,531 225,539 225,545 222,550 201,554 194,551 187,536 185,500 178,444 169,406 164,392 ' +
  '150,392 149,440 142,486 131,524 124,538 104,545 97,543 97,538 110,528 116,514 118,484 116,444 111,406 108,392 ' +
  '99,392 84,389 81,385 ' +
  '81,375 77,365 85,329 77,329 76,326 100,270 114,251 134,230 139,213 138,182 117,177 87,186 43,187 19,178 22,175 ' +
  '48,177 93,171 108,162 120,147 146,144 145,123 139,114 133,110 124,99 118,81 118,65 115,56 116,46 118,40 123,40 ' +
  '132,28 142,25 148,13';

/** The SVG path of the girl, in a box of this size. */
export function dancerOutline(): string {
  const points = POINTS.split(' ').map((point) => point.split(',').map(Number) as [x: number, y: number]);
  /** Half way to the next point. */
  const middles = points.map(([x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length]!;
    return `${(x + nextX) / 2},${(y + nextY) / 2}`;
  });
  return `M${middles.at(-1)} ${each(points, (point, index) => `Q${point} ${middles[index]} `)}Z`;
}
