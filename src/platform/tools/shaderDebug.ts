/** For developers' tools: which shader programs the game uses. */
import { BufferGeometry, Camera, Mesh } from 'three';
import { Program, type Variant } from '../3d/draw/program';
import { gl } from '../gl';

export interface ShaderVariant {
  readonly shaderName: string;
  readonly subShaderIndex: number;
  readonly passIndex: number;
  readonly defineNames: readonly string[];
}

let variants: ShaderVariant[] = [];
Program.onCompile.push(({ program, defines }: Variant) => {
  if (!shaderDebug.debugMode) return;
  variants.push({ shaderName: program.name, subShaderIndex: 0, passIndex: 0, defineNames: defines });
});

/** While `debugMode` is on, the programs that are compiled are listed. */
export const shaderDebug = {
  debugMode: false,
  debugShaderVariantCollection: {
    get variantCount(): number {
      return variants.length;
    },
    getByIndex(index: number): ShaderVariant {
      const variant = variants[index];
      if (!variant) throw new RangeError(`There is no shader variant ${index}`);
      return variant;
    },
    clear(): void {
      variants = [];
    },
  },
  /** Unknown names are passed over. */
  compileShaderByDefineNames(
    shaderName: string,
    _subShaderIndex: number,
    _passIndex: number,
    defineNames: readonly string[],
  ): void {
    const variant = Program.get(shaderName)?.variant([...defineNames].sort());
    if (variant && gl.ready)
      gl.in3D(() => gl.three!.compile(new Mesh(new BufferGeometry(), variant.three), new Camera()));
  },
};
