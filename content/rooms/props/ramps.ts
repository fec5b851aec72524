/**
 * The colours of props. The game draws them without light, so that they can fade and dissolve. So each corner takes a
 * darker or lighter colour from its ramp, as if there were a lamp in front on the left.
 */
import { across, filled } from '../../art/svg';
import type { Tone } from '../../kit/theme/color';
import { outlineOf } from '../../models/bake/outline';
import type { Drawing } from '../../models/file/pictures';
import { Swatches } from '../../models/file/Swatches';
import { clamp } from '../../models/shape/numbers';
import { type Corner, Shape } from '../../models/shape/Shape';
import { type Vector3, v } from '../../models/shape/vectors';

/** The gold of most props. */
export const GOLD = ['#e0903c', '#ffd25c', '#fff6c8'];
/** A ramp through the shades of a tone. */
export const shadesOf = ({ deep, main, light }: Tone) => [deep, main, light];

const lamp = v(-0.45, 0.65, 0.6).normalize();
const LENGTH = 1024;
const HEIGHT = 128;

/** How bright a surface is, from 0 (turned away from the lamp) to 1 (full light). */
export const brightness = (normal: Vector3) => 0.5 + 0.5 * normal.dot(lamp);

/** How bright each corner is: 0 is the dark end of its ramp, 1 the light one. */
type Light = readonly number[] | ((corner: Corner, index: number) => number);

export class Ramps<Name extends string> {
  private readonly swatches: Swatches<Name | 'line'>;

  /** Each ramp runs from dark to light; `line` is the colour of the outline. */
  constructor(
    private readonly colors: Readonly<Record<Name, readonly string[]>>,
    private readonly line: string,
    /** Where in the picture the outline takes its colour. A thing dissolves in the order of its places. */
    private readonly lineFrom = 0.5,
  ) {
    const names = [...Object.keys(colors), 'line'] as (Name | 'line')[];
    const sizes = names.map((name) => [name, [LENGTH, HEIGHT]]);
    this.swatches = new Swatches(Object.fromEntries(sizes) as Record<Name | 'line', [number, number]>);
  }

  get drawing(): Drawing {
    const ramps = Object.entries({ ...this.colors, line: [this.line, this.line] }) as [string, readonly string[]][];
    const drawings = ramps.map(([name, colors]) => [name, filled(LENGTH, HEIGHT, across(...colors))]);
    return this.swatches.draw(Object.fromEntries(drawings), 128);
  }

  /** Colours a shape by the direction of its surface, or by `light`. */
  paint(name: Name, shape: Shape, light?: Light): Shape {
    const lightOf =
      typeof light === 'function' ? light : ({ normal }: Corner, i: number) => light?.[i] ?? brightness(normal);
    for (const [i, corner] of shape.corners.entries()) {
      const [u, w] = this.swatches.on(name)(clamp(lightOf(corner, i)), 0.5);
      Object.assign(corner, { u, v: w });
    }
    return shape;
  }

  /** Joins shapes, and adds their outline. */
  outlined(...shapes: readonly Shape[]): Shape {
    const whole = Shape.join(...shapes);
    return Shape.join(whole, outlineOf(whole).color(...this.swatches.on('line')(this.lineFrom, 0.5)));
  }
}
