/** For developers' tools: lists and compiles the shader programs that the game uses. */
import { compileAhead } from '../3d/draw/compileAhead';
import { Program, type Variant } from '../3d/draw/program';

export interface ShaderVariant {
  readonly shaderName: string;
  readonly subShaderIndex: number;
  readonly passIndex: number;
  readonly defineNames: readonly string[];
}

const variants = new Map<Variant, ShaderVariant>();
const note = (variant: Variant) => {
  const { program, defines } = variant;
  variants.set(variant, { shaderName: program.name, subShaderIndex: 0, passIndex: 0, defineNames: defines });
};

export const shaderDebug = {
  /** While this is on, the used programs are listed, each once. */
  get debugMode(): boolean {
    return Program.onDraw !== null;
  },
  set debugMode(isOn: boolean) {
    Program.onDraw = isOn ? note : null;
  },
  debugShaderVariantCollection: {
    get variantCount(): number {
      return variants.size;
    },
    getByIndex(index: number): ShaderVariant {
      const variant = [...variants.values()][index];
      if (!variant) throw new RangeError(`There is no shader variant ${index}`);
      return variant;
    },
    clear(): void {
      variants.clear();
    },
  },
  /** Unknown names are ignored. */
  compileShaderByDefineNames(
    shaderName: string,
    _subShaderIndex: number,
    _passIndex: number,
    defineNames: readonly string[],
  ): void {
    const variant = Program.get(shaderName)?.variant(defineNames.toSorted());
    if (variant) compileAhead(variant);
  },
};
