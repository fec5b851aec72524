/** The building blocks for the houses of the little town. Each piece stands on x, y. */
import { type Tone, tones } from '../../../kit/theme/color';
import { edged, pale } from '../../motifs';
import { across, at, box, disc, down, each, line, oval, path, round } from '../../svg';

const { gold } = tones;

export const outline = (tone: Tone, width = 3) => ({ ...edged(tone, width), 'stroke-linecap': 'round' });

/** A round tower or a wall, lit from the left. */
export const wall = (x: number, y: number, width: number, height: number, tone: Tone, corner = 6) =>
  box(x - width / 2, y - height, width, height, corner, {
    fill: across('#ffffff', tone.light, tone.main),
    ...outline(tone),
  });

export const ball = (x: number, y: number, size: number, tone: Tone = gold) =>
  disc(x, y, size, { fill: round(['#ffffff', tone.light, tone.main], 0.35, 0.3, 0.75), ...outline(tone, 2.5) });

/** A pointed roof with a golden ball. */
export function cone(x: number, y: number, width: number, height: number, tone: Tone, bend = 0.16): string {
  const half = width / 2;
  const side = (way: number) =>
    `Q${x + way * half * bend * 2.2},${y - height * 0.42} ${x + (way > 0 ? half : 0)},${way > 0 ? y : y - height}`;
  return (
    path(`M${x - half},${y} ${side(-1)} ${side(1)} Q${x},${y + width * 0.16} ${x - half},${y}Z`, {
      fill: across(tone.light, tone.main, tone.deep),
      ...outline(tone),
    }) +
    line(
      `M${x - half * 0.45},${y - 3} Q${x - half * 0.3},${y - height * 0.3} ${x - half * 0.08},${y - height * 0.7}`,
      '#fff',
      4,
      { opacity: 0.6 },
    ) +
    ball(x, y - height - 2, 5)
  );
}

/** A round roof. */
export const dome = (x: number, y: number, width: number, height: number, tone: Tone) =>
  path(
    `M${x - width / 2},${y} C${x - width * 0.62},${y - height * 0.55} ${x - width * 0.2},${y - height * 0.8} ${x},${y - height * 1.12} ` +
      `C${x + width * 0.2},${y - height * 0.8} ${x + width * 0.62},${y - height * 0.55} ${x + width / 2},${y} Q${x},${y + width * 0.13} ${x - width / 2},${y}Z`,
    { fill: across(tone.light, tone.main, tone.deep), ...outline(tone) },
  ) +
  oval(x - width * 0.22, y - height * 0.42, width * 0.07, height * 0.2, { fill: '#fff', opacity: 0.7 }) +
  ball(x, y - height * 1.14, 5);

/** The outline of an opening with a round top; its bottom edge is left out. */
const arch = (x: number, y: number, width: number, height: number) =>
  `M${x - width / 2},${y} v${-(height - width / 2)} a${width / 2},${width / 2} 0 0 1 ${width},0 v${height - width / 2}`;

/** A window with warm light. */
export const lit = (x: number, y: number, width: number, height: number, tone: Tone) =>
  path(`${arch(x, y, width, height)}Z`, {
    fill: down('#fff8c9', '#ffdf86', '#ffc163'),
    stroke: '#fff',
    'stroke-width': 4,
    'stroke-linejoin': 'round',
  }) +
  path(
    `${arch(x, y + 2, width + 4, height + 4)}Z M${x},${y} v${-height + 2} M${x - width / 2},${y - height * 0.45} h${width}`,
    { fill: 'none', ...outline(tone, 1.8) },
  );
export const porthole = (x: number, y: number, size: number, tone: Tone) =>
  disc(x, y, size, { fill: round(['#fffbe0', '#ffe08a', '#ffc163']), stroke: '#fff', 'stroke-width': 4 }) +
  disc(x, y, size + 2.5, { fill: 'none', ...outline(tone, 1.8) });

/** A door with a golden knob. */
export const door = (x: number, y: number, width: number, height: number, tone: Tone) =>
  path(`${arch(x, y, width, height)}Z`, {
    fill: across(tone.main, tone.deep),
    stroke: '#fff',
    'stroke-width': 5,
    'stroke-linejoin': 'round',
  }) +
  path(arch(x, y, width + 5, height + 2.5), { fill: 'none', ...outline(tone, 2) }) +
  ball(x + width * 0.25, y - height * 0.38, 2.6);

export const pennant = (x: number, y: number, tone: Tone, way = 1) =>
  path(`M${x},${y} v-24`, outline(gold)) +
  path(`M${x},${y - 24} l${22 * way},7 l${-22 * way},8Z`, { fill: pale(tone), ...outline(tone, 2) });

/** The ground on which a house stands, with the light that falls on it. */
export const lawn = (width: number, colors: readonly [string, string] = ['#d9f7c4', '#8fd9a8']) =>
  oval(0, 8, width / 2 + 4, 20, { fill: '#5b4aa8', opacity: 0.22 }) +
  oval(0, 2, width / 2, 18, { fill: down(...colors), stroke: '#fff', 'stroke-width': 3 });

/** Steps or stones that lead to the door. */
export const steps = (x: number, width: number) =>
  each([0, 1, 2], (i) =>
    box(x - width / 2 - i * 4, 2 + i * 5, width + i * 8, 7, 3, {
      fill: down('#fff', '#f4e3ee'),
      ...outline(tones.pearl, 1.5),
    }),
  );

export const leaf = (x: number, y: number, size: number, turn: number) =>
  at(
    x,
    y,
    size / 20,
    turn,
    path('M0,0 C-9,-6 -8,-16 0,-20 C8,-16 9,-6 0,0Z', {
      fill: down('#b9efbf', '#6fcf97'),
      stroke: '#3f9b72',
      'stroke-width': 1.6,
    }),
  );
