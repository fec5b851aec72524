/**
 * Draws magic dolls: sitting babies with the hair of one parent and the school's rompers of the other. All are drawn
 * around the middle of the head, which is the same for everybody, so that faces and ornaments fit each of them.
 */
import { edged, flower, heart, pale, star } from '../art/motifs';
import { at, down, each, moved, oval, round, times } from '../art/svg';
import { palette, type Tone, tones } from '../kit/theme/color';
import { clothTones, eyeTones, GOLD, hairTones, paler, skinTones, WHITE } from '../people/colors';
import { drop, EYE, type Eye, eye, type FaceLook, MOUTH } from '../people/face';
import { moods } from '../people/moods';
import { bead, both, fill, inside, line, piece, symmetric } from '../people/pen';
import { drawFeatures, drawPerson, drawTails, type Recipe } from '../people/person';
import { TEMPLE } from '../people/rig';

/** The box of a baby's picture. The middle of her head is at `x`, `y`, and she sits on its bottom edge. */
export const BABY = { width: 208, height: 272, x: 104, y: 118 };

const TORSO = symmetric('M0,46 C28,46 42,66 49,98 C55,128 38,143 0,143');
/** The hair tails are made for a child; a baby's are shorter. */
const TAIL = 0.62;

interface Rompers {
  readonly main: Tone;
  /** Sleeves and little shoes. */
  readonly limbs: Tone;
  /** The colour of hair ribbons. */
  readonly ribbon: Recipe['outfit'][2];
  /** What is on the tummy, and around the neck. */
  readonly print: () => string;
  readonly collar: () => string;
}

const petal = 'M0,0 C-15,6 -16,27 0,33 C16,27 15,6 0,0Z';
const scallop = 'M0,-17 C13,-17 22,-7 21,3 L9,17 H-9 L-21,3 C-22,-7 -13,-17 0,-17Z';

/** What the babies of each fairy school wear. */
export const rompers = {
  blossom: {
    main: tones.mint,
    limbs: tones.pink,
    ribbon: 'mint',
    print: () => flower(0, 110, 42, 0, tones.pink),
    collar: () => each([-74, 74, -38, 38, 0], (turn) => at(turn * 0.42, 54, 1, -turn * 0.62, piece(petal, tones.pink))),
  },
  stars: {
    main: clothTones.navy,
    limbs: tones.lilac,
    ribbon: 'gold',
    print: () =>
      star(0, 110, 44, { fill: pale(GOLD), ...edged(GOLD, 4) }) +
      each(
        [
          [-28, 92],
          [29, 96],
          [-30, 122],
          [32, 124],
        ],
        ([x, y]) => star(x, y, 11, { fill: GOLD.light }),
      ),
    collar: () =>
      piece(symmetric('M0,50 C20,50 36,54 46,66 C40,80 26,84 14,80 L0,70'), tones.lilac) + bead(0, 70, 6, GOLD),
  },
  waves: {
    main: tones.sky,
    limbs: tones.peach,
    ribbon: 'sky',
    print: () =>
      moved(
        0,
        112,
        piece(scallop, paler(tones.peach)),
        line('M0,-15 V15 M-9,-13 L-5,15 M9,-13 L5,15', tones.peach.deep, 1.6),
      ) + line('M-46,132 q8,-9 15,0 t15,0 t15,0 t15,0 t15,0 t15,0', '#fff', 4),
    collar: () =>
      times(9, (index) => {
        const x = (index - 4) * 10;
        return bead(x, 70 - (x * x) / 90, 6.4, WHITE);
      }),
  },
} as const satisfies Record<string, Rompers>;
export type School = keyof typeof rompers;

const sleeve = 'M30,62 C44,62 58,82 63,98 C66,108 52,114 46,106 C40,96 30,88 28,76Z';
const leg = 'M12,120 C24,112 46,118 52,130 C58,146 44,154 30,152 C16,150 8,136 12,120Z';

function body({ main, limbs, print, collar }: Rompers, skin: Tone): string {
  const sole = piece('M22,128 C34,120 54,126 55,140 C55,152 42,154 33,153 C20,152 14,138 22,128Z', limbs);
  const hand = oval(55, 112, 9, 8.5, { fill: round([skin.light, skin.main]), ...edged(skin, 1.6) });
  return (
    piece(TORSO, main, print()) +
    both(piece(leg, main), sole, heart(38, 141, 15, { fill: '#fff', opacity: 0.85 })) +
    both(piece(sleeve, main), hand, line('M44,104 C50,108 60,104 63,97', limbs.main, 6)) +
    collar()
  );
}

/** A baby, drawn around the middle of her head. Only head and hair of the recipe are used. */
export function drawBaby(recipe: Omit<Recipe, 'outfit'>, school: School): string {
  const person = drawPerson({ ...recipe, outfit: ['pinafore', 'pink', rompers[school].ribbon] });
  const { drawn, changing } = person;
  return [
    oval(0, 150, 62, 9, { fill: round([`${palette.shadow}/.3`, `${palette.shadow}/.2`, `${palette.shadow}/0`]) }),
    drawTails(person, 'tail', TAIL),
    drawn('mane'),
    body(rompers[school], skinTones[recipe.skin ?? 'fair']),
    drawTails(person, 'frontTail', TAIL),
    drawn('head'),
    drawn('cheeks'),
    drawFeatures(person, moods.calm),
    both(moved(...TEMPLE, drawn('lockRight'))),
    drawn('fringe'),
    changing.brows('calm'),
  ].join('');
}

/**
 * Faces that cover a baby's own. Their eyes and mouths are slightly larger than those of any baby, so that nothing
 * below is visible.
 */
export const FACE = { width: 150, height: 104, x: 75, y: 26 } as const;
const shining: FaceLook = {
  skin: skinTones.fair,
  hair: hairTones.cocoa,
  iris: eyeTones.violet,
  eyeShape: 'round',
  isBoy: false,
};
const eyes = (kind: Eye, more = '') =>
  each([-1, 1], (side) => at(side * EYE[0], EYE[1], 1.12, 0, eye(shining, kind, side), more));
const openMouth = (shape: string) =>
  fill(shape, down('#b13558', '#e05a78')) +
  inside(shape, oval(0, 9, 7, 5, { fill: '#ff93a6' })) +
  line(shape, '#b2445f', 1.2);

export const faces = {
  happy: () =>
    both(oval(41, 38, 17, 10, { fill: round(['#ff5f8a/.7', '#ff6f93/.4', '#ff6f93/0']) })) +
    eyes('starry') +
    at(...MOUTH, 1.2, 0, openMouth('M-10,-3 Q0,1 10,-3 C10,6 5,11 0,11 C-5,11 -10,6 -10,-3Z')),
  unhappy: () =>
    eyes('open', fill('M-14,8 Q-7,5 0,8 T15,6 C12,15 6,17 0,17 C-7,17 -12,14 -14,8Z', '#c9efff', 0.92)) +
    both(drop(47, 42, 1, -8)) +
    at(0, 45, 1.15, 0, openMouth('M0,-5 C6,-5 10,0 10,5 C10,8 5,6 0,6 C-5,6 -10,8 -10,5 C-10,0 -6,-5 0,-5Z')),
} as const;
