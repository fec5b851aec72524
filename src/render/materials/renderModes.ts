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
export const MODES: Readonly<Record<number, States>> = {
  1: opaque,
  2: cutout,
  3: { ...cutout, ...bothSides },
  4: transparent,
  5: { ...transparent, ...bothSides },
  6: behind,
};

/** Refuses modes that there are not. */
export function applyMode(material: Material, states: States | undefined, name: string) {
  if (states) Object.assign(material, states);
  else Logger.error(`${name} : renderMode value error.`);
}
