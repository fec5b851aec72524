/** How surfaces meet what lies behind them: the sets of states behind the `renderMode` of the game's materials. */
import { Logger } from '../../core/Logger';
import { Material } from '../../platform';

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
/** Fills only what is not yet opaque. */
const behind = {
  ...transparent,
  blendSrc: 'oneMinusDestinationAlpha',
  blendDst: 'one',
  depthTest: 'lessOrEqual',
} satisfies States;

/** Of models, from 0. */
export const MODEL_MODE_NAMES = {
  RENDERMODE_OPAQUE: 0,
  RENDERMODE_OPAQUE_CULL_NONE: 1,
  RENDERMODE_CUTOUT: 2,
  RENDERMODE_CUTOUT_CULL_NONE: 3,
  RENDERMODE_TRANSPARENT: 4,
  RENDERMODE_TRANSPARENT_CULL_NONE: 5,
} as const;
export const MODEL_MODES: readonly States[] = [
  opaque,
  { ...opaque, ...bothSides },
  cutout,
  { ...cutout, ...bothSides },
  transparent,
  { ...transparent, ...bothSides },
];

/** Of what is painted, by the constants of `UnlitMaterial`. The last one adds nothing in spite of its name there. */
const { depthTest: _, ...additive } = { ...transparent, ...bothSides };
export const PAINTED_MODES: readonly States[] = [opaque, cutout, transparent, additive];

/** Of all other materials: the numbers begin at 1, and both sides have no opaque mode. */
export const MODE_NAMES = {
  RENDERMODE_OPAQUE: 1,
  RENDERMODE_CUTOUT: 2,
  RENDERMODE_CUTOUT_CULL_NONE: 3,
  RENDERMODE_TRANSPARENT: 4,
  RENDERMODE_TRANSPARENT_CULL_NONE: 5,
  /** Under what is there. */
  RENDERMODE_TRANSPARENT_BLEND_ADD: 6,
} as const;
export const MODES: Readonly<Record<number, States>> = {
  1: opaque,
  2: cutout,
  3: { ...cutout, ...bothSides },
  4: transparent,
  5: { ...transparent, ...bothSides },
  6: behind,
};
/** The same for colour that comes multiplied by its alpha, as canvases hold it. */
export const CANVAS_MODES: typeof MODES = {
  ...MODES,
  4: { ...MODES[4], blendSrc: 'one' },
  5: { ...MODES[5], blendSrc: 'one' },
};

/** Refuses modes that there are not. */
export function applyMode(material: Material, states: States | undefined, name: string) {
  if (states) Object.assign(material, states);
  else Logger.error(`${name} : renderMode value error.`);
}
