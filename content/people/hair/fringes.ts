/** The hair on top of the head and before the forehead. */
import { downFrom, times } from '../../art/svg';
import type { Tone } from '../../kit/theme/color';
import { mix } from '../colors';
import { fill, inside, line, soft, stroke } from '../pen';
import { type Bunch, bunch, glossColor, type Lock, paired, shapeOf } from './locks';

const DOME = 'M-70,0 C-77,-50 -46,-83 0,-83 C46,-83 77,-50 70,0';
const CAP = `${DOME} L60,2 C56,-30 30,-48 0,-48 C-30,-48 -56,-30 -60,2Z`;
const TEMPLES: Lock = ['14,-78 50,-56 63,-20 60,16', 20];

interface Fringe extends Partial<Bunch> {
  /** From back to front. */
  readonly locks: readonly Lock[];
}

export const fringes = {
  full: {
    belly: 0.66,
    blunt: 3.6,
    locks: [
      ...paired(TEMPLES, ['6,-79 34,-58 46,-30 47,-3', 23], ['3,-79 18,-56 25,-30 24,-7', 25]),
      ['0,-80 0,-56 1,-30 0,-5', 27],
    ],
  },
  wispy: {
    belly: 0.56,
    blunt: 2,
    locks: [
      ...paired(TEMPLES, ['6,-79 34,-58 46,-28 46,3', 24], ['2,-79 12,-56 16,-30 12,-6', 14]),
      ...paired(['3,-79 20,-58 28,-32 29,-6', 21]),
      ['0,-80 -3,-54 -3,-26 3,3', 23],
    ],
  },
  swept: {
    belly: 0.5,
    blunt: 2,
    locks: [
      ...paired(TEMPLES),
      ['22,-74 40,-52 48,-26 57,0', 22],
      ['22,-76 -22,-68 -50,-40 -60,4', 26],
      ['23,-75 -8,-58 -33,-30 -52,-3', 29],
      ['24,-75 6,-52 -10,-26 -30,-6', 26],
      ['24,-75 19,-50 9,-25 -6,-4', 19],
    ],
  },
  parted: {
    belly: 0.5,
    blunt: 2,
    locks: paired(
      TEMPLES,
      ['1,-76 30,-62 51,-32 58,8', 26],
      ['0,-72 18,-52 34,-24 53,-4', 24],
      ['0,-70 7,-48 14,-26 27,-11', 13],
    ),
  },
  spiky: {
    belly: 0.5,
    blunt: 1.6,
    locks: [
      ...paired(['20,-74 52,-58 68,-38 82,-26', 22], TEMPLES),
      ['-4,-79 -34,-60 -47,-32 -54,-2', 26],
      ['0,-79 32,-60 45,-32 51,-3', 27],
      ['-4,-79 -18,-56 -25,-32 -33,-9', 26],
      ['-2,-79 16,-58 26,-34 27,-8', 26],
      ['-4,-80 -1,-54 0,-28 -8,0', 25],
    ],
  },
} as const satisfies Record<string, Fringe>;
export type FringeName = keyof typeof fringes;

/** The shape whose shade falls on the forehead. */
export function fringeShape(name: FringeName): string {
  const style: Fringe = fringes[name];
  return style.locks.map((lock) => shapeOf(lock, style)).join(' ');
}

/** The ring of light that runs round the head. */
function gloss(tone: Tone): string {
  const lengths = [5, 9, 6, 12, 7, 4, 10, 6];
  const streaks = times(25, (index) => {
    const x = (index - 12) * 4.7;
    const y = -43 - (x * x) / 420;
    const half = lengths[index % lengths.length]! * 0.72;
    const slant = x / 70;
    return fill(
      stroke(`${x - slant * half},${y - half} ${x},${y} ${x + slant * half},${y + half}`, 4),
      glossColor(tone),
    );
  });
  return soft(3, line('M-58,-51 Q0,-35 58,-51', tone.light, 13, { opacity: 0.55 })) + `<g opacity=".82">${streaks}</g>`;
}

export function fringe(tone: Tone, name: FringeName): string {
  const style: Fringe = fringes[name];
  const top = mix(tone.main, tone.light, 0.4);
  return (
    fill(CAP, downFrom(-83, 0, top, tone.main, tone.deep, tone.deep)) +
    line(DOME, tone.line, 1.5) +
    bunch(tone, { from: -80, to: 8, ...style }, style.locks) +
    inside(`${CAP} ${fringeShape(name)}`, gloss(tone))
  );
}
