/** The deer's four eggs. In "idle_red" the red one rocks, and in "open_red" it breaks open. */
import type { AnimationEntry, SlotKeys } from '../../../src/platform/skeleton/skeletonFile';
import { eggBottom, eggInside, eggTop, GEM_EGGS, type GemEgg } from '../../art/items/gemEggs';
import { scaled } from '../../art/svg';
import { namesOf } from '../../pipeline/namesOf';
import type { Puppet } from '../puppet';

/**
 * Enlarges the drawings and also the offsets of the bones; both must use it, or the egg would no
 * longer turn about the same point.
 */
const SIZE = 1.5;
const ROCKS = 2.4;
const OPENS = 1.2;
const eggs = namesOf(GEM_EGGS);
/**
 * These keys name the slots and the first half of each drawing's name, as in 'top/red'. Renaming
 * 'top' would also take that part off the lid bone, which is chosen by this name.
 */
const parts = { inside: eggInside, bottom: eggBottom, top: eggTop };
const slots = namesOf(parts);

/** All slots show the parts of one egg. */
const inColor = (egg: GemEgg) =>
  Object.fromEntries(slots.map((slot): [string, SlotKeys] => [slot, { show: [[0, `${slot}/${egg}`]] }]));

export default {
  opening: 'idle_red',
  // The egg bone lies 75 below the middle and the body goes back up by 75, so the drawing stays in
  // place while rocking and squashing start from the foot. Each animation sets all three slots at
  // time 0, so an egg shown earlier leaves no part of its colour behind. In the opening the lid is
  // a child of the body: it takes part in the squash, flies up to 70 above its place at 0.55
  // seconds, and comes to rest at 1 second, 0.2 before the end.
  make: () => ({
    bones: [
      { name: 'egg', y: 50 * SIZE },
      { name: 'body', parent: 'egg', y: -50 * SIZE },
      { name: 'lid', parent: 'body' },
    ],
    slots: slots.map((name) => ({ name, bone: name === 'top' ? 'lid' : 'body', show: `${name}/red` })),
    drawings: Object.fromEntries(
      slots.flatMap((slot) => eggs.map((egg) => [`${slot}/${egg}`, scaled(SIZE, parts[slot](egg))])),
    ),
    animations: eggs.flatMap((egg): AnimationEntry[] => [
      {
        name: `idle_${egg}`,
        duration: ROCKS,
        slots: inColor(egg),
        bones: {
          egg: {
            rotate: [
              [0, 0, 'smooth'],
              [ROCKS * 0.25, 4, 'smooth'],
              [ROCKS * 0.75, -4, 'smooth'],
              [ROCKS, 0],
            ],
            scale: [
              [0, 1, 1, 'smooth'],
              [ROCKS * 0.5, 1.02, 0.98, 'smooth'],
              [ROCKS, 1, 1],
            ],
          },
        },
      },
      {
        name: `open_${egg}`,
        duration: OPENS,
        slots: inColor(egg),
        bones: {
          egg: {
            scale: [
              [0, 1, 1, 'smooth'],
              [0.25, 1.12, 0.86, 'out'],
              [0.45, 0.94, 1.08, 'smooth'],
              [0.7, 1, 1],
            ],
          },
          lid: {
            move: [
              [0.25, 0, 0, 'out'],
              [0.55, 30, -70, 'in'],
              [OPENS - 0.2, 58, 42],
            ],
            rotate: [
              [0.25, 0, 'smooth'],
              [OPENS - 0.2, 118],
            ],
            scale: [
              [0.3, 1, 1, 'smooth'],
              [OPENS - 0.2, 0.8, 0.8],
            ],
          },
        },
      },
    ]),
  }),
} satisfies Puppet;
