/** Soles: the footbed, its rim and the heel. */
import { edged, heart, rich, star4 } from '../art/motifs';
import { down, line, oval, path, round } from '../art/svg';
import type { Tone } from '../kit/theme/color';
import { FAR_EDGE, GROUND, glass, NEAR_EDGE, outline, TIP, within } from './outline';

/** The rim follows the near edge and is thicker under the toes. */
const RIM = `M${TIP} ${NEAR_EDGE} L192,42 C180,62 160,70 140,72 C106,76 80,88 54,108 C20,138 -30,${GROUND} -96,${GROUND} C-160,${GROUND} -208,144 ${TIP}Z`;

/**
 * Every heel reaches up to 192, 40, under the back of the rim, which `sole` draws over it to hide
 * the joint. A new heel should keep that point and end at `GROUND`.
 */
const heels = {
  slim: (tone: Tone) =>
    glass(`M118,74 C150,70 176,62 192,40 C196,80 184,120 178,${GROUND} H160 C158,120 146,92 118,74Z`, tone),
  // Stands on 66 units, from 130 to 196, where the slim heel has only 18. The two white lines are
  // clipped by `glass`.
  block: (tone: Tone) =>
    glass(
      `M112,76 C150,72 176,62 192,40 C198,78 196,116 196,${GROUND} H130 C134,122 128,96 112,76Z`,
      tone,
      line(`M152,66 C158,98 154,126 154,${GROUND} M174,58 C178,98 176,126 176,${GROUND}`, '#fff', 5, {
        opacity: 0.5,
      }),
    ),
  // The ball touches the ground because 120 + 32 is 152. These are plain numbers, so they don't
  // follow a change of `GROUND`.
  ball: (tone: Tone) =>
    glass('M122,74 C150,70 176,62 192,40 C192,62 184,78 176,90 H146 C142,84 134,78 122,74Z', tone) +
    oval(161, 120, 34, 32, {
      fill: round(['#fff', tone.light, tone.main, tone.deep], 0.35, 0.3, 0.8),
      ...edged(tone, 3),
    }) +
    star4(150, 108, 22) +
    heart(172, 130, 12, { fill: '#fff', opacity: 0.7 }),
  // The only heel that runs on under the arch, as far as -60, and so fills the gap between heel
  // and toes.
  wedge: (tone: Tone) =>
    glass(
      `M-60,${GROUND - 4} C0,146 40,116 66,98 C96,78 160,76 192,40 C198,80 196,116 196,${GROUND} H-40Z`,
      tone,
      line(`M-20,${GROUND} C40,140 70,116 94,104 C130,88 168,86 200,66`, '#fff', 5, { opacity: 0.55 }),
      line(`M30,${GROUND} C70,144 94,126 114,118 C144,108 176,104 204,92`, '#fff', 5, { opacity: 0.4 }),
    ),
};
export type HeelName = keyof typeof heels;

/** `tone` is the colour of heel and rim, `accent` is that of the footbed. */
export function sole(heel: HeelName, tone: Tone, accent: Tone): string {
  // The two edges have no starting point of their own. They close only in this order: `TIP` to
  // 193,26 along the near edge, then back along the far edge, which ends at `TIP` again.
  const bed = `M${TIP} ${NEAR_EDGE} ${FAR_EDGE}Z`;
  return (
    heels[heel](tone) +
    path(RIM, { fill: rich(tone) }) +
    outline(RIM, tone) +
    path(bed, { fill: down(accent.light, '#fff', accent.light) }) +
    within(
      bed,
      line('M-190,110 C-120,128 -40,126 20,88 C70,52 120,40 176,32', accent.main, 3, {
        'stroke-dasharray': '9 8',
        opacity: 0.8,
      }),
      heart(-112, 104, 34, { fill: accent.main, opacity: 0.55 }, -4),
    ) +
    outline(bed, tone) +
    line('M-196,136 C-160,146 -110,146 -70,145', '#fff', 4, { opacity: 0.7 })
  );
}
