/** Which shader programs the game uses, for developers' tools, and their compiling. */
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
  /** While this is on, the programs that are drawn with are listed, each once. */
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
  /** Unknown names are passed over. */
  compileShaderByDefineNames(
    shaderName: string,
    _subShaderIndex: number,
    _passIndex: number,
    defineNames: readonly string[],
  ): void {
    const variant = Program.get(shaderName)?.variant([...defineNames].sort());
    if (variant) compileAhead(variant);
  },
};
