/** Tables of material properties: the name that the program uses for each one, and its allowed values. */
import { Mathf } from '../../core/tools/Mathf';
import { ShaderMaterial, type ShaderValue, type Texture, Vector4 } from '../../platform';

interface Property<Value> {
  readonly uniform: string;
  /** This define is switched on while the property has a value. */
  readonly define?: string;
  /** Creates the first value, separately for each material. */
  first?(): Value;
  fit?(value: Value): Value;
  /** What a destroyed material returns, unless that is its last value. */
  readonly whenDestroyed?: Value;
}
type Properties = Readonly<Record<string, Property<unknown>>>;
type Values<Table extends Properties> = {
  [Name in keyof Table]: Table[Name] extends Property<infer Value> ? Value : never;
};

export const number = (uniform: string, first: number): Property<number> => ({ uniform, first: () => first });
/** A number that is kept between 0 and `most`. */
export const share = (uniform: string, first: number, most = 1): Property<number> => ({
  ...number(uniform, first),
  fit: (value) => Mathf.clamp(value, 0, most),
});
/**
 * A colour, or a tiling with its offset. It is referenced, not copied: changing one of its numbers takes effect at the
 * next drawing.
 */
export const vector = (uniform: string, x: number, y: number, z: number, w: number): Property<Vector4> => ({
  uniform,
  first: () => new Vector4(x, y, z, w),
});
export const picture = (uniform: string, define?: string): Property<Texture | null> => ({ uniform, define });
/** The alpha of the whole material, in addition to that of its pictures. By default there is none. */
export const alpha: Property<number | null> = { uniform: 'u_alpha', define: 'WHOLE_ALPHA' };
/** The two paint layers; the second is over the first. */
export const paintLayers = {
  paintLayer1Texture: picture('u_PaintLayer1Texture', 'LAYER1_TEXTURE'),
  paintLayer1TilingOffset: vector('u_PaintLayer1TilingOffset', 1, 1, 0, 0),
  paintLayer2Texture: picture('u_PaintLayer2Texture', 'LAYER2_TEXTURE'),
  paintLayer2TilingOffset: vector('u_PaintLayer2TilingOffset', 1, 1, 0, 0),
};

/** A material for the program `shader` with the properties of the table. */
export function materialWith<Table extends Properties>(shader: string, table: Table) {
  class Material extends ShaderMaterial<Record<string, ShaderValue>> {
    constructor() {
      super(shader);
      for (const { uniform, first } of Object.values(table)) {
        if (first) this.setValue(uniform, first() as ShaderValue);
      }
    }
  }
  for (const [name, { uniform, define, fit, whenDestroyed }] of Object.entries(table)) {
    Object.defineProperty(Material.prototype, name, {
      get(this: Material) {
        if (this.destroyed && whenDestroyed !== undefined) return whenDestroyed;
        return this.getValue(uniform) ?? null;
      },
      set(this: Material, value: ShaderValue | null) {
        const fitting = fit && value !== null ? (fit(value) as ShaderValue) : value;
        this.setValue(uniform, fitting ?? undefined);
        if (define) this.setDefine(define, value !== null);
      },
    });
  }
  return Material as new () => Material & Values<Table>;
}
