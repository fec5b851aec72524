/**
 * The shader programs of the game, each listed under one model or effect that needs it. They are compiled while the
 * player looks at the title. `npx vitest run test/playthrough/panels` reports what is missing here for a new panel.
 */
import type { ShaderVariant } from '../../../src/platform';

/** All of them show a picture. */
const program = (shaderName: string, ...defines: string[]): ShaderVariant => ({
  shaderName,
  subShaderIndex: 0,
  passIndex: 0,
  defineNames: ['ALBEDOTEXTURE', ...defines],
});
const toon = (...defines: string[]) => program('CartoonShader', ...defines);
const painted = (...defines: string[]) => program('PaintMaterialTest', ...defines);

export default {
  '106': [program('particles')],
  '110': [program('trail')],
  body: [toon(), toon('BONE'), toon('ALBEDO_COLOR'), toon('ALBEDO_COLOR', 'BONE'), painted('BONE')],
  face: [toon('BONE', 'DEF_FACE_PART'), toon('ALPHATEST', 'BONE'), toon('ALBEDO_COLOR', 'ALPHATEST', 'BONE')],
  MainScene: [
    program('Unlit'),
    program('Unlit', 'BONE'),
    program('Unlit', 'ALPHATEST'),
    program('Unlit', 'ALPHATEST', 'BONE'),
  ],
  paopao: [
    program('LightMapMaterial'),
    program('LightMapMaterial', 'ALPHATEST'),
    painted(),
    painted('BONE', 'WHOLE_ALPHA'),
    painted('BONE', 'DEF_PAINT_MASK'),
    painted('DEF_PAINT_MASK', 'DEF_TRANSITION_ALPHA'),
    painted('BONE', 'DEF_PAINT_MASK', 'DEF_TRANSITION_ALPHA'),
    painted('DEF_TRANSITION_DISSOLVE'),
  ],
  jiandao: [
    program('NormalMaterial'),
    toon('ALPHATEST', 'BONE', 'LAYER1_TEXTURE', 'LAYER2_TEXTURE'),
    toon('ALBEDO_COLOR', 'ALPHATEST', 'BONE', 'LAYER1_TEXTURE', 'LAYER2_TEXTURE'),
  ],
};
