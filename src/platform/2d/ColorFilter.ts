import { defaultFilterVert, Filter, UniformGroup } from '../pixi';

/** A colour matrix: 4 rows of 5 give the new r, g, b, a from the old r, g, b, a and 1, all from 0 to 255. */
type Rows = readonly number[];
const UNCHANGED: Rows = [1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0];
/** How bright red, green and blue look to the eye. */
const LIGHTNESS = { red: 0.3086, green: 0.6094, blue: 0.082 };
const MIDDLE_GREY = 127.5;

const COLOR_PROGRAM = `
  in vec2 vTextureCoord;
  out vec4 finalColor;
  uniform sampler2D uTexture;
  uniform mat4 uFactors;
  uniform vec4 uOffset;
  void main() {
    vec4 color = texture(uTexture, vTextureCoord);
    if (color.a > 0.0) color.rgb /= color.a;
    color = clamp(uFactors * color + uOffset, 0.0, 1.0);
    finalColor = vec4(color.rgb * color.a, color.a);
  }`;

/**
 * Changes colours and keeps alpha. Steps are applied in the order of the calls, but the offset of `color` always last.
 */
export class ColorFilter {
  private rows = UNCHANGED;
  /** What is added to red, green, blue and alpha. */
  private offset = [0, 0, 0, 0];
  /** The matrix and the offset as the shader reads them: column by column, from 0 to 1. */
  private readonly factors = new Float32Array(16);
  private readonly added = new Float32Array(4);
  private filter: Filter | null = null;

  constructor() {
    this.update();
  }

  /** Changes the contrast, from -100 (one flat grey) to 100. */
  adjustContrast(amount: number): this {
    const factor = 1 + amount / 100;
    return this.add(diagonal(factor, (1 - factor) * MIDDLE_GREY));
  }

  /** Changes the brightness, from -100 (black) to 100. */
  adjustBrightness(amount: number): this {
    return this.add(diagonal(1 + amount / 100, 0));
  }

  /** Changes the saturation, from -100 (no colour) to 100. */
  adjustSaturation(amount: number): this {
    const own = 1 + amount / 100;
    const red = LIGHTNESS.red * (1 - own);
    const green = LIGHTNESS.green * (1 - own);
    const blue = LIGHTNESS.blue * (1 - own);
    return this.add([
      ...[red + own, green, blue, 0, 0],
      ...[red, green + own, blue, 0, 0],
      ...[red, green, blue + own, 0, 0],
      ...[0, 0, 0, 1, 0],
    ]);
  }

  /** Adds to each channel, -255 to 255. */
  color(red: number, green: number, blue: number): this {
    this.offset = [this.offset[0]! + red, this.offset[1]! + green, this.offset[2]! + blue, 0];
    return this.update();
  }

  /** Replaces all steps so far. @public For a look that no step describes. */
  setMatrix(rows: Rows): this {
    return this.reset().add(rows);
  }

  reset(): this {
    this.rows = UNCHANGED;
    this.offset = [0, 0, 0, 0];
    return this.update();
  }

  /** Adds a matrix as the next step. @internal */
  add(step: Rows): this {
    this.rows = multiply(step, this.rows);
    return this.update();
  }

  /** The PixiJS filter, created at the first drawing. @internal */
  get pixi(): Filter {
    this.filter ??= Filter.from({
      gl: { vertex: defaultFilterVert, fragment: COLOR_PROGRAM, name: 'color-filter' },
      resources: {
        color: new UniformGroup({
          uFactors: { value: this.factors, type: 'mat4x4<f32>' },
          uOffset: { value: this.added, type: 'vec4<f32>' },
        }),
      },
      resolution: 'inherit',
      antialias: 'inherit',
    });
    return this.filter;
  }
  private update(): this {
    for (let row = 0; row < 4; row++) {
      for (let column = 0; column < 4; column++) this.factors[column * 4 + row] = this.rows[row * 5 + column]!;
      this.added[row] = (this.rows[row * 5 + 4]! + this.offset[row]!) / 255;
    }
    return this;
  }
}

function diagonal(factor: number, offset: number): Rows {
  return [factor, 0, 0, 0, offset, 0, factor, 0, 0, offset, 0, 0, factor, 0, offset, 0, 0, 0, 1, 0];
}

/** The matrix that applies `first` and then `second`. */
function multiply(second: Rows, first: Rows): Rows {
  return second.map((_, index) => {
    const row = index - (index % 5);
    const column = index % 5;
    let sum = column === 4 ? second[row + 4]! : 0;
    for (let k = 0; k < 4; k++) sum += second[row + k]! * first[k * 5 + column]!;
    return sum;
  });
}
