/** How surfaces blend with what is behind them: the sets of states for the `renderMode` of the game's materials. */
import { Logger } from '../../core/Logger';
import { Material, UnlitMaterial } from '../../platform';

type States = Partial<
  Pick<Material, 'renderQueue' | 'alphaTest' | 'depthWrite' | 'cull' | 'blend' | 'blendSrc' | 'blendDst' | 'depthTest'>
>;

const bothSides = { cull: 'none' } satisfies States;
const opaque = {
  renderQueue: Material.RENDERQUEUE_OPAQUE,
  alphaTest: false,
  depthWrite: true,
  cull: 'back',
  blend: false,
  depthTest: 'less',
} satisfies States;
const cutout = {
  ...opaque,
  renderQueue: Material.RENDERQUEUE_ALPHATEST,
  alphaTest: true,
} satisfies States;
const transparent = {
  ...opaque,
  renderQueue: Material.RENDERQUEUE_TRANSPARENT,
  depthWrite: false,
  blend: true,
  blendSrc: 'sourceAlpha',
  blendDst: 'oneMinusSourceAlpha',
} satisfies States;
/** These states fill only what is not opaque yet. */
const behind = {
  ...transparent,
  blendSrc: 'oneMinusDestinationAlpha',
  blendDst: 'one',
  depthTest: 'lessOrEqual',
} satisfies States;

/** The render modes of models. */
export const MODEL_MODE_NAMES = {
  RENDERMODE_OPAQUE: 0,
  RENDERMODE_OPAQUE_CULL_NONE: 1,
  RENDERMODE_CUTOUT: 2,
  RENDERMODE_CUTOUT_CULL_NONE: 3,
  RENDERMODE_TRANSPARENT: 4,
  RENDERMODE_TRANSPARENT_CULL_NONE: 5,
};
export const MODEL_MODES: Readonly<Record<number, States>> = {
  [MODEL_MODE_NAMES.RENDERMODE_OPAQUE]: opaque,
  [MODEL_MODE_NAMES.RENDERMODE_OPAQUE_CULL_NONE]: { ...opaque, ...bothSides },
  [MODEL_MODE_NAMES.RENDERMODE_CUTOUT]: cutout,
  [MODEL_MODE_NAMES.RENDERMODE_CUTOUT_CULL_NONE]: { ...cutout, ...bothSides },
  [MODEL_MODE_NAMES.RENDERMODE_TRANSPARENT]: transparent,
  [MODEL_MODE_NAMES.RENDERMODE_TRANSPARENT_CULL_NONE]: { ...transparent, ...bothSides },
};

const { depthTest: _, ...additive } = { ...transparent, ...bothSides };
/** The states of painted things. Here the additive mode blends normally, despite its name. */
export const PAINTED_MODES: Readonly<Record<number, States>> = {
  [UnlitMaterial.RENDERMODE_OPAQUE]: opaque,
  [UnlitMaterial.RENDERMODE_CUTOUT]: cutout,
  [UnlitMaterial.RENDERMODE_TRANSPARENT]: transparent,
  [UnlitMaterial.RENDERMODE_ADDTIVE]: additive,
};

/** The render modes of all other materials. The numbers start at 1, and no opaque mode shows both sides. */
export const MODE_NAMES = {
  RENDERMODE_OPAQUE: 1,
  RENDERMODE_CUTOUT: 2,
  RENDERMODE_CUTOUT_CULL_NONE: 3,
  RENDERMODE_TRANSPARENT: 4,
  RENDERMODE_TRANSPARENT_CULL_NONE: 5,
  /** This mode draws below what is already there. */
  RENDERMODE_TRANSPARENT_BLEND_ADD: 6,
};
export const MODES: Readonly<Record<number, States>> = {
  [MODE_NAMES.RENDERMODE_OPAQUE]: opaque,
  [MODE_NAMES.RENDERMODE_CUTOUT]: cutout,
  [MODE_NAMES.RENDERMODE_CUTOUT_CULL_NONE]: { ...cutout, ...bothSides },
  [MODE_NAMES.RENDERMODE_TRANSPARENT]: transparent,
  [MODE_NAMES.RENDERMODE_TRANSPARENT_CULL_NONE]: { ...transparent, ...bothSides },
  [MODE_NAMES.RENDERMODE_TRANSPARENT_BLEND_ADD]: behind,
};
/** The same modes for colours that are multiplied by alpha, as canvases store them. */
export const CANVAS_MODES: typeof MODES = {
  ...MODES,
  [MODE_NAMES.RENDERMODE_TRANSPARENT]: { ...transparent, blendSrc: 'one' },
  [MODE_NAMES.RENDERMODE_TRANSPARENT_CULL_NONE]: { ...transparent, ...bothSides, blendSrc: 'one' },
};

/** Gives a material the states of a mode. An unknown mode is logged and changes nothing. */
export function applyMode(material: Material, states: States | undefined, name: string) {
  if (states) Object.assign(material, states);
  else Logger.error(`${name} : renderMode value error.`);
}
