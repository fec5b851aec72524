/** The faces that a doll can make in a film. */

export type Eye = 'eye' | 'shut' | 'joy';
export interface Face {
  /** Her left and her right one. */
  readonly eyes: readonly [Eye, Eye];
  readonly mouth: 'lips' | 'laugh';
  /** How far the brows rise, in metres, and how their inner ends turn up, in degrees. */
  readonly brows?: readonly [rise: number, turn: number];
}

export const faces = {
  smile: { eyes: ['eye', 'eye'], mouth: 'lips' },
  laugh: { eyes: ['eye', 'eye'], mouth: 'laugh' },
  glad: { eyes: ['joy', 'joy'], mouth: 'lips' },
  joy: { eyes: ['joy', 'joy'], mouth: 'laugh' },
  wink: { eyes: ['joy', 'eye'], mouth: 'laugh' },
  asleep: { eyes: ['shut', 'shut'], mouth: 'lips' },
  amazed: { eyes: ['eye', 'eye'], mouth: 'laugh', brows: [0.0045, 0] },
  sad: { eyes: ['eye', 'eye'], mouth: 'lips', brows: [0.001, 15] },
  brave: { eyes: ['eye', 'eye'], mouth: 'lips', brows: [-0.002, -9] },
} as const satisfies Record<string, Face>;
export type FaceName = keyof typeof faces;
