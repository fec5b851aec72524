/** The parts of animals' heads, around 0, 0 in a box of 100. */
import { type Tone, tones } from '../../kit/theme/color';
import { disc, down, each, line, onBothSides, oval, path } from '../svg';

const { rose } = tones;
export const PLUM = '#5d2a4e';
export const silver: Tone = { light: '#f4eefc', main: '#d6c9ee', deep: '#b4a2d8', line: '#7d64a8' };
export const brown: Tone = { light: '#e9c3a0', main: '#c8936c', deep: '#a26c4a', line: '#6e4230' };

export const stroke = (d: string, color = PLUM, width = 3) => line(d, color, width);

export const HEAD = 'M0,-27 C29,-27 46,-11 46,11 C46,32 27,43 0,43 C-27,43 -46,32 -46,11 C-46,-11 -29,-27 0,-27Z';

/** The animals have the doll's shining eyes. */
export const eyes = (y: number, x = 20) =>
  each(
    [-x, x],
    (at) =>
      oval(at, y, 7.5, 9.5, { fill: down('#43246b', '#8f6ee0') }) +
      oval(at - 2.4, y - 3.6, 3, 3.6, { fill: '#fff' }) +
      disc(at + 2.6, y + 4, 1.6, { fill: '#fff' }),
  );
/** Lids over the upper half of these eyes, for who is tired. */
export const heavyLids = (y: number, x: number, lid: string) =>
  each(
    [-x, x],
    (at) => path(`M${at - 9},${y + 1} a9,11.5 0 0 1 18,0Z`, { fill: lid }) + stroke(`M${at - 9},${y + 1} h18`),
  );
export const cheeks = (y = 22, x = 33) => onBothSides(oval(x, y, 7, 4.5, { fill: '#ff9fb4', opacity: 0.85 }));
export const snout = (y = 19, nose: string = rose.deep) =>
  stroke(`M-8,${y + 4} Q-4,${y + 11} 0,${y + 4} Q4,${y + 11} 8,${y + 4}`) +
  path(`M-5,${y - 3} H5 Q5,${y + 2} 0,${y + 4} Q-5,${y + 2} -5,${y - 3}Z`, { fill: nose });
export const look = () => eyes(8) + cheeks() + snout();

export const pointedEar = (fur: string, inside: string) =>
  path('M6,-24 C14,-38 28,-49 36,-48 C45,-46 46,-20 44,4Z', { fill: fur }) +
  path('M20,-25 C25,-33 31,-39 35,-38 C39,-36 39,-22 37,-12Z', { fill: inside });
