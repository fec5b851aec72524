/** A cake of the tower as a 2D figure: 260 pixels wide and 110 high. It stands on the one below, whose top it hides. */
import { edged, pale, shaded } from '../art/motifs';
import { at, down, downFrom, oval, times } from '../art/svg';
import type { Tone } from '../kit/theme/color';
import { TURN } from '../models/shape/numbers';
import { fill, inside, line, soft } from '../people/pen';
import { animationOf, type BonePose } from '../skeletons/keys';
import type { Puppet } from '../skeletons/puppet';

export interface CakeLook {
  readonly sponge: Tone;
  readonly cream: Tone;
  /** Runs down from the top. */
  readonly icing: Tone;
  /** What lies around the edge of the top, drawn around its middle. */
  readonly berry: () => string;
}

const HALF = 124;
const HEIGHT = 104;
/** Half the depth of the round top. */
const DEPTH = 13;
const RIM = -HEIGHT + DEPTH;

const BODY = `M${-HALF},${RIM} V-12 Q${-HALF},2 ${-HALF + 16},4 Q0,14 ${HALF - 16},4 Q${HALF},2 ${HALF},-12 V${RIM}Z`;
/** Drops of different lengths hang from the rim. */
const DROPS = [26, 42, 22, 36, 50, 28, 40, 24];
const DROP = (2 * HALF) / DROPS.length;
const ICING =
  `M${-HALF},${RIM} ` +
  DROPS.map((length, index) => {
    const x = -HALF + index * DROP;
    // The edge is lower in the middle, which is closer to the viewer.
    const low = RIM + DEPTH * Math.sin(((index + 0.5) / DROPS.length) * Math.PI);
    return `L${x},${low + 10} V${low + length - 10} Q${x + DROP / 2},${low + length + 12} ${x + DROP - 3},${low + length - 10} V${low + 12} Q${x + DROP - 1.5},${low + 8} ${x + DROP},${low + 10}`;
  }).join(' ') +
  ` V${RIM}Z`;

/** The cake, drawn around the middle of its foot. */
export function drawCake({ sponge, cream, icing, berry }: CakeLook) {
  const berries = times(9, (index) => {
    const x = -HALF + 16 + index * ((2 * HALF - 32) / 8);
    return at(x, RIM + DEPTH * Math.sqrt(1 - (x / (HALF + 4)) ** 2) - 8, 0.9, (index % 3) * 9 - 9, berry());
  });
  return (
    fill(BODY, down(sponge.light, sponge.main, sponge.main, sponge.deep)) +
    inside(
      BODY,
      fill(`M${-HALF},-46 Q0,-33 ${HALF},-46 V-33 Q0,-20 ${-HALF},-33Z`, shaded(cream)),
      soft(
        8,
        oval(-HALF, -44, 26, 70, { fill: sponge.deep, opacity: 0.55 }),
        oval(HALF, -44, 26, 70, { fill: sponge.deep, opacity: 0.55 }),
      ),
      soft(6, oval(-60, -40, 16, 46, { fill: '#fff', opacity: 0.45 })),
    ) +
    line(BODY, sponge.line, 3) +
    fill(ICING, downFrom(-HEIGHT, -34, icing.light, icing.main, icing.deep)) +
    line(ICING, icing.line, 2.4) +
    oval(0, RIM, HALF, DEPTH, { fill: pale(icing), ...edged(icing, 2.4) }) +
    oval(-20, RIM - 3, 74, 5, { fill: '#fff', opacity: 0.5 }) +
    berries
  );
}

interface Motion {
  readonly seconds: number;
  readonly pose: (phase: number) => BonePose;
}
/** What is left of a swing that fades. */
const fading = (phase: number, swings: number) => Math.cos(TURN * swings * phase) * (1 - phase) ** 2;
const squashed = (share: number): readonly [number, number] => [1 + share * 0.5, 1 - share];

/** It leans back towards where it came from, and settles. */
const arriving = (side: 1 | -1): Motion => ({
  seconds: 0.5,
  pose: (phase) => ({ rotate: [side * 5 * fading(phase, 1.5)], scale: squashed(-0.04 * fading(phase, 2)) }),
});
/** A dancer stands near an edge, which sinks. */
const pressed = (side: 1 | -1): Motion => ({
  seconds: 0.7,
  pose: (phase) => ({ rotate: [side * 7 * fading(phase, 2.5)], scale: squashed(0.14 * fading(phase, 2)) }),
});
/** It has pushed a dancer over, and flies off to the other side. */
const flying = (side: 1 | -1): Motion => ({
  seconds: 0.9,
  pose: (phase) => ({
    rotate: [side * 70 * phase],
    move: [side * 260 * phase, -150 * Math.sin(Math.PI * phase * 0.8) + 300 * phase ** 3],
    scale: squashed(0.1 * fading(phase, 1)),
  }),
});

const MOTIONS: Readonly<Record<string, Motion>> = {
  idle: { seconds: 1.6, pose: (phase) => ({ scale: squashed(0.012 * Math.sin(TURN * phase)) }) },
  come1: arriving(1),
  come2: arriving(-1),
  jump3: { seconds: 0.6, pose: (phase) => ({ scale: squashed(0.22 * fading(phase, 2)) }) },
  foot1: pressed(-1),
  foot2: pressed(1),
  fly1: flying(-1),
  fly2: flying(1),
};

export const cakeFigure = (look: CakeLook): Puppet => ({
  opening: 'idle',
  make: () => ({
    bones: [{ name: 'cake' }],
    slots: [{ name: 'cake', bone: 'cake' }],
    drawings: { cake: drawCake(look) },
    animations: Object.entries(MOTIONS).map(([name, { seconds, pose }]) =>
      animationOf(name, seconds, (phase) => ({ cake: pose(phase) })),
    ),
  }),
});
