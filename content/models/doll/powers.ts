/**
 * Signs that glow on the skin of characters with a power, and the picture that flows through them. A mask glows where
 * it is red.
 */
import { at, box, down, each, filled, group, line, path, times } from '../../art/svg';
import { namesOf } from '../../pipeline/namesOf';
import { facePicture } from '../face/layers';
import type { Drawing } from '../file/pictures';
import { seeded } from '../shape/numbers';
import { HEIGHT, onSkin, WIDTH } from './bodySkin';
import { ARM, SHOULDER } from './bones';

/** The sign of each power, 100 high and placed by the middle of its foot. */
const marks = {
  fire:
    'M0,0 C-30,-12 -34,-44 -14,-66 C-12,-52 -4,-50 0,-56 C6,-72 -4,-86 4,-100 C12,-78 36,-62 32,-34 C30,-14 18,-4 0,0Z ' +
    'M2,-12 C14,-18 16,-32 6,-44 C2,-34 -10,-32 -8,-20 C-6,-14 -2,-12 2,-12Z',
  water:
    'M0,0 C-26,-2 -34,-24 -26,-42 C-18,-62 -4,-76 0,-100 C4,-76 18,-62 26,-42 C34,-24 26,-2 0,0Z ' +
    'M6,-10 C20,-14 22,-30 16,-40 C16,-26 10,-18 -2,-14 C0,-12 2,-10 6,-10Z',
};
export type Power = keyof typeof marks;

const mark = (power: Power, x: number, y: number, size: number, turn = 0) =>
  at(x, y, size, turn, path(marks[power], { fill: '#f00', 'fill-rule': 'evenodd' }));

/** The point this far down the doll's left arm. */
const onArm = (far: number) => [SHOULDER.x + ARM.x * far, SHOULDER.y + ARM.y * far] as const;

/** The signs on arms and legs, in front and behind. */
export function bodySigns(power: Power): Drawing {
  const places = [
    [...onArm(0.21), 0.55, 45],
    [...onArm(0.27), 0.4, 45],
    [0.05, 0.56, 0.9, 0],
    [0.048, 0.47, 0.6, 0],
    [0.046, 0.27, 0.8, 0],
    [0.046, 0.18, 0.5, 0],
  ] as const;
  const signs = each([false, true], (isBack) =>
    each(places, ([x, y, size, turn]) =>
      each([1, -1], (side) => {
        const [left, top] = onSkin(side * x, y, isBack);
        // The picture shows the doll half as wide as she is.
        return group({ transform: `translate(${left} ${top}) scale(.5 1)` }, mark(power, 0, 0, size, side * turn));
      }),
    ),
  );
  return {
    width: WIDTH,
    height: HEIGHT,
    pixels: 512,
    body: filled(WIDTH, HEIGHT, '#000') + signs,
  };
}

/** The signs on the forehead and under the eyes. */
export function faceSigns(power: Power): Drawing {
  const cheek = (side: number) =>
    times(3, (i) => mark(power, side * (250 + i * 42), -(212 + i * 18), 0.62 - i * 0.1, side * (8 + i * 14)));
  const signs =
    mark(power, 0, -640, 1.1) +
    mark(power, 50, -652, 0.5, 24) +
    mark(power, -50, -652, 0.5, -24) +
    cheek(1) +
    cheek(-1);
  return { ...facePicture('pattern', box(-480, -960, 960, 960, 0, { fill: '#000' }) + signs), isLayer: false };
}

const colors: Record<Power, readonly string[]> = {
  fire: ['#fff3a0', '#ffb43c', '#ff5c34', '#ff8c3c', '#fff3a0'],
  water: ['#e4fcff', '#7cd8ff', '#4c8cf4', '#6cc4ff', '#e4fcff'],
};
/** The picture that flows through the signs. It repeats vertically. */
export function flow(power: Power): Drawing {
  const random = seeded(12);
  const streaks = times(26, () => {
    const x = random() * 256;
    const y = random() * 256;
    const long = 30 + random() * 60;
    return each([y, y - 256], (top) =>
      line(`M${x},${top} q${10 - random() * 4},${long / 2} 0,${long}`, '#fff', 3 + random() * 5, { opacity: 0.45 }),
    );
  });
  return {
    width: 256,
    height: 256,
    pixels: 256,
    body: filled(256, 256, down(...colors[power])) + streaks,
  };
}

export const powers = namesOf(marks);
export const powerPicture = (power: Power, what: 'body' | 'face' | 'flow') => `res/texture/power/${power}_${what}.webp`;
