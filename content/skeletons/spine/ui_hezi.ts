/** A present with a large bow. In "idle1" it waits; in "idle2" it opens: the lid flies off, and light comes out. */
import { bow, edged, heart, pale, shaded, star4 } from '../../art/motifs';
import { down, each, oval, path, round, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { smooth, TURN } from '../../models/shape/numbers';
import { animationOf, type BonePose } from '../keys';
import type { Puppet } from '../puppet';

const { pink, gold, rose } = tones;
const WAITS = 2;
const OPENS = 2.6;
const LINE = edged(pink, 4);

const inside =
  oval(0, 0, 96, 26, { fill: rose.deep, ...LINE }) +
  oval(0, 2, 78, 18, { fill: round(['#fffbe0', gold.light, gold.main]) });
/**
 * Drawn downwards from y 0, its upper edge, because it hangs on the rim bone 122 above the foot of
 * the box.
 */
const bottom =
  path('M-98,0 Q0,34 98,0 L84,118 Q0,142 -84,118Z', { fill: shaded(pink), ...LINE }) +
  path('M-20,15 Q0,18 20,15 L17,130 Q0,133 -17,130Z', { fill: pale(gold) }) +
  each(
    [
      [-62, 38],
      [-46, 84],
      [-70, 108],
      [62, 40],
      [48, 86],
      [68, 110],
    ],
    ([x, y]) => heart(x, y, 17, { fill: '#fff', opacity: 0.75 }),
  );
const lid =
  path('M-108,-6 Q0,32 108,-6 L104,-44 Q0,-14 -104,-44Z', { fill: pale(pink), ...LINE }) +
  oval(0, -44, 104, 27, { fill: down('#ffe8f2', pink.light), ...LINE }) +
  path('M-22,-18 Q0,-15 22,-18 L22,12 Q0,15 -22,12Z', { fill: gold.main }) +
  bow(0, -64, 104, gold);
/**
 * The narrow end of the beam lies at y 0, so scaling its bone from 0 makes it grow out of the box.
 * The remainder in the height scatters the stars the same way each time.
 */
const light =
  path('M-70,0 L-150,-250 H150 L70,0Z', { fill: down('#fff6c8/0', '#fff2b0/.5', '#fffbe0/.95') }) +
  times(9, (i) => star4(-96 + i * 24, -60 - ((i * 67) % 150), 12 + (i % 3) * 6));

/** It crouches, shakes, and lets its lid fly. */
function opening(time: number): Readonly<Record<string, BonePose>> {
  // Rises to 1 by 0.35 seconds, holds, and is taken back between 0.95 and 1.1. At 1 the box is 1.1
  // times as wide and 0.86 times as tall.
  const crouch = smooth(0, 0.35, time) - smooth(0.95, 1.1, time);
  const shake = time > 0.35 && time < 1 ? Math.sin(time * 48) * 4 : 0;
  // The lid leaves at 1 second, while the box is still springing up from its crouch.
  const flight = smooth(1, 1.7, time);
  // Three factors: the light grows, flickers between 75 and 100 percent, and is gone again when
  // the animation ends.
  const shine = smooth(1, 1.35, time) * (1 - 0.25 * Math.sin(time * 7) ** 2) * (1 - smooth(2.3, OPENS, time));
  // Halfway through its flight the lid is 88 to the right, 204 up and turned by 37 degrees; at the
  // end it is 176 to the right and 92 below its start.
  return {
    box: { rotate: [shake], scale: [1 + 0.1 * crouch, 1 - 0.14 * crouch] },
    // It lands beside the box.
    lid: { rotate: [74 * flight], move: [176 * flight, 92 * flight - 250 * Math.sin(flight * Math.PI)] },
    light: { scale: [shine, shine] },
  };
}
function waiting(phase: number): Readonly<Record<string, BonePose>> {
  // One whole wave per round, so the last pose meets the first and the waiting can repeat without
  // a jerk.
  const breath = Math.sin(phase * TURN);
  return {
    box: { rotate: [1.4 * breath], scale: [1 + 0.015 * breath, 1 - 0.02 * breath] },
    light: { scale: [0, 0] },
  };
}

export default {
  opening: 'idle1',
  // Rim, light and lid are children of the box and follow its crouch and shake. The light's slot
  // stands between inside and bottom, so that the beam rises from behind the front wall.
  make: () => ({
    bones: [
      { name: 'box' },
      { name: 'light', parent: 'box', y: -122 },
      { name: 'rim', parent: 'box', y: -122 },
      { name: 'lid', parent: 'box', y: -118 },
    ],
    slots: [
      { name: 'inside', bone: 'rim' },
      { name: 'light', bone: 'light' },
      { name: 'bottom', bone: 'rim' },
      { name: 'lid', bone: 'lid' },
    ],
    drawings: { inside, bottom, lid, light },
    animations: [animationOf('idle1', WAITS, waiting), animationOf('idle2', OPENS, (phase) => opening(phase * OPENS))],
  }),
} satisfies Puppet;
