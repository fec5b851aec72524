/** How 新蓁蓁 lives in the end: nine pictures of her as a grown-up. */
import { drawn } from '../art/items/drawn';
import { emoji } from '../art/items/emoji';
import { stuck } from '../art/items/sticker';
import { letters } from '../art/letters';
import { edged, flower, heart, pale, rich, star4 } from '../art/motifs';
import { cloud, sparkles } from '../art/scenes/nature';
import { musicRoom } from '../art/scenes/school';
import { at, box, boxPath, contour, disc, down, each, group, moved, oval, path, times } from '../art/svg';
import { someone, thing } from '../hidden/placed';
import { castleHall, forest, heaven, night, schoolyard, theatre, tiled } from '../houses/places';
import { room } from '../houses/rooms';
import { type Tone, tones } from '../kit/theme/color';
import { screen } from '../kit/theme/metrics';
import { ARM, arm, type Motion } from '../people/motions/language';
import { inside } from '../people/pen';
import { person, type Recipe } from '../people/person';
import { type EndingName, endings } from './endings';
import { grownUp } from './girl';

/**
 * The scenes below place many figures by fixed numbers meant for 400 by 500. Another size here
 * would change the backdrops and the frames but leave those figures where they are.
 */
export const CARD = { width: 400, height: 500 } as const;
const { width: W, height: H } = CARD;
const MIDDLE = W / 2;
const { gold, lilac, peach, pink, rose, sky } = tones;

/** What is grey in the icon set gets this hue. */
const GREY = 330;
const sticker = (name: string, x: number, y: number, size: number, turn = 0) =>
  stuck(emoji(name, { grey: GREY }), x, y, size, turn);
/**
 * Draws in the order of the arguments. Later things cover earlier ones, so what stands in front
 * must come last.
 */
const put = (...things: readonly ReturnType<typeof thing>[]) => each(things, ({ draw }) => draw());
/**
 * The size also picks the colour: above 44 a note is rose, otherwise lilac. In the composer's
 * scene the note of 44 is therefore lilac and the one of 50 is rose.
 */
const notes = (...places: readonly (readonly [x: number, y: number, size: number, turn: number])[]) =>
  each(places, ([x, y, size, turn]) => stuck(() => drawn.note(size > 44 ? rose : lilac), x, y, size, turn));

/** 新蓁蓁 in a pose of her own. */
const her = (
  x: number,
  y: number,
  outfit: Recipe['outfit'],
  pose: Omit<Motion, 'seconds'>,
  { wears, size = 1.36 }: { wears?: Recipe['wears']; size?: number } = {},
) => {
  // The pose becomes a motion under the key "pose", and the picture is its moment at time 0. The
  // key and the name in the moment must stay the same. A motion needs a length, but it has no
  // effect on a still picture, so the type spares callers from giving one.
  const puppet = grownUp(outfit, wears, { pose: { seconds: 1, ...pose } });
  return someone(puppet, [x, y], { size, moment: { animation: 'pose', time: 0 } });
};
/**
 * Unlike the grown-up, a child is caught in the middle of a named animation, at the given time.
 * The age comes after the spread recipe, and the type of the recipe leaves it out, so callers
 * can't set it.
 */
const child = (x: number, recipe: Omit<Recipe, 'age'>, animation: string, time: number) =>
  someone(person({ ...recipe, age: 'small' }), [x, 446], { size: 0.92, moment: { animation, time } });

/** A concert grand. Its keys are on the left, and its lid is open. */
const grand = (x: number, y: number, size: number, tone: Tone) =>
  at(
    x,
    y,
    size,
    0,
    each([-84, -20, 88], (leg) => box(leg - 6, -62, 12, 62, 4, { fill: rich(tone) })),
    path('M-62,-118 L26,-262 C66,-258 84,-214 130,-204 C146,-198 140,-160 118,-118Z', {
      fill: down('#fff', tone.light, tone.main),
      ...edged(tone, 3),
    }),
    path('M88,-118 L70,-196', { stroke: gold.deep, 'stroke-width': 5 }),
    box(-108, -120, 236, 62, 16, { fill: down('#fff', tone.light, tone.main), ...edged(tone, 3) }),
    box(-122, -104, 66, 18, 5, { fill: '#fff', ...edged(tone, 2.5) }),
    times(4, (i) => box(-112 + i * 13, -104, 7, 10, 1.5, { fill: lilac.line })),
    heart(30, -88, 30, { fill: rose.main }),
    box(-98, -116, 210, 6, 3, { fill: '#fff', opacity: 0.8 }),
  );

/**
 * The ropes come first, so that the envelope hides their upper ends. Their lower ends reach y +
 * 30, which is where the basket has to take over.
 */
const balloon = (x: number, y: number) =>
  moved(
    x,
    y,
    path('M-74,-84 L-50,30 M74,-84 L50,30', { ...edged(peach, 3) }),
    oval(0, -168, 122, 128, { fill: down(pink.light, pink.main, rose.main), stroke: '#fff', 'stroke-width': 5 }),
    path('M-46,-286 Q-92,-168 -40,-50 H40 Q92,-168 46,-286 Q0,-300 -46,-286Z', {
      fill: down('#fff', gold.light, gold.main),
    }),
    path('M-14,-294 Q-32,-168 -12,-46 H12 Q32,-168 14,-294Z', { fill: pale(sky) }),
    heart(0, -172, 54, { fill: '#fff' }),
  );
/**
 * The origin is the middle of the rim. The three weave lines get shorter by 4 at both ends from
 * row to row, from 58 down to 50, because the sides lean inwards and the lines would stick out
 * otherwise.
 */
const basket = (x: number, y: number) =>
  moved(
    x,
    y,
    path('M-62,0 H62 L50,74 Q0,84 -50,74Z', { fill: down('#f6cda8', '#dca27a'), stroke: '#a5653f', 'stroke-width': 3 }),
    times(3, (row) =>
      path(`M${-58 + row * 4},${18 + row * 18} H${58 - row * 4}`, { stroke: '#bd7d5a', 'stroke-width': 3 }),
    ),
    box(-68, -8, 136, 16, 8, { fill: down('#ffeacb', '#e2a673'), stroke: '#a5653f', 'stroke-width': 3 }),
  );

/**
 * The key type demands a scene for each ending, so a new ending doesn't compile without its
 * picture. The entries are functions, so a scene is drawn when its card asks for it. Within a
 * scene the backdrop must come first, as it would cover whatever was drawn before it. The title
 * ribbon of the card later covers the middle from y 446 downwards, so nothing important belongs
 * there.
 */
const SCENES: Readonly<Record<EndingName, () => string>> = {
  // The grand comes before her, so that she stands in front of it. Its keys begin 122 units left
  // of its own origin, at about 272 - 122 * 1.02 = 148, which is just right of her place at 112.
  pianist: () =>
    theatre(W, H, 318) +
    grand(272, 428, 1.02, lilac) +
    put(
      her(
        112,
        440,
        ['gown', 'rose', 'gold'],
        { mood: 'laughing', lean: -3, leftArm: ARM.offering, rightArm: ARM.up },
        { wears: ['tiara'] },
      ),
    ) +
    notes([236, 96, 52, -10], [330, 140, 40, 12], [60, 110, 38, -8]) +
    sticker('bouquet', 52, 424, 62, -16),
  // Telescope and globe come before her, so her pointing arm lies over them where they meet. The
  // planet and the comet are drawn last, but they sit high enough to be part of the sky.
  astronomer: () =>
    night(W, H, 356) +
    put(
      thing('telescope', [304, 432], { theme: 'moon', size: 1.7 }),
      thing('starGlobe', [54, 430], { theme: 'moon', size: 1.1 }),
      her(
        172,
        440,
        ['starlight', 'navy', 'gold'],
        { mood: 'dazzled', tilt: 6, leftArm: ARM.atHeart, rightArm: arm(112, 20, 'point') },
        { wears: ['glasses'] },
      ),
    ) +
    sticker('ringed-planet', 92, 92, 84, -12) +
    sticker('comet', 328, 66, 60),
  // The big animals come before her and the small ones after her, which gives the group its depth:
  // elephant and panda stand behind at about 410, bunny and puppy in front at about 446.
  shelter: () =>
    schoolyard(W, H, 330) +
    put(
      thing('elephant', [322, 408], { theme: 'sea', size: 1.35 }),
      thing('panda', [66, 410], { size: 1.2 }),
      her(
        192,
        430,
        ['dungarees', 'mint', 'gold'],
        { mood: 'laughing', arms: ARM.spread, tilt: 4 },
        { wears: ['wreath'] },
      ),
      thing('bunny', [112, 444], { size: 0.9 }),
      thing('puppy', [276, 448], { theme: 'sun', size: 0.95 }),
    ) +
    each(
      [
        [70, 200, 30],
        [330, 190, 36],
        [290, 120, 24],
      ],
      ([x, y, size]) => heart(x, y, size, { fill: rose.main, stroke: '#fff', 'stroke-width': 10 }),
    ),
  // The order makes her stand in the basket. The balloon's ropes end at 318 + 30 = 348, and the
  // clip cuts her off at 356. The rim of the basket, drawn afterwards, covers 342 to 358 and so
  // hides both the rope ends and the cut. Whoever moves the basket must move the clip and the
  // balloon with it. The last two clouds come after the basket, so they float in front.
  traveller: () =>
    heaven(W, H, 470) +
    cloud(70, 130, 46) +
    cloud(350, 250, 56) +
    balloon(MIDDLE, 318) +
    inside(
      `M0,0 H${W} V356 H0Z`,
      put(
        her(
          MIDDLE,
          428,
          ['coat', 'gold', 'rose'],
          { mood: 'laughing', leftArm: ARM.onHip, rightArm: { ...arm(104, 30, 'open'), size: 1.1 } },
          { wears: ['beret'], size: 0.94 },
        ),
      ),
    ) +
    basket(MIDDLE, 350) +
    sticker('world-map', 70, 330, 78, -12) +
    sticker('camera', 336, 372, 66, 10) +
    cloud(60, 440, 70) +
    cloud(346, 446, 76),
  // Drum and chick follow her in the list and therefore stand in front of her. The fist of the
  // right arm belongs to the microphone that she holds, so arm and prop should change together.
  singer: () =>
    forest(W, H, 340) +
    put(
      thing('mushroom', [52, 408], { theme: 'berry', size: 1.4 }),
      thing('monkey', [70, 436], { size: 1.05 }),
      thing('fox', [334, 424], { size: 1.15 }),
      her(
        196,
        432,
        ['petals', 'mint', 'rose'],
        {
          mood: 'singing',
          mouth: 'sings',
          holds: 'microphone',
          leftArm: ARM.spread,
          rightArm: arm(22, 172, 'fist'),
          tilt: -4,
        },
        { wears: ['blossom'] },
      ),
      thing('drum', [116, 452], { theme: 'berry', size: 0.8 }),
      thing('chick', [282, 450], { size: 0.7 }),
    ) +
    notes([94, 150, 52, -12], [312, 132, 48, 10], [262, 74, 36, 0]),
  // The group is a window: its corner radius of 75 is half its width of 150, which makes the top
  // and the bottom fully round. Moon and stars are placed inside its area, 56 to 206 across and 40
  // to 208 down, and must move along with it.
  composer: () =>
    room('moon')(W, H, 344) +
    group(
      { opacity: 0.95 },
      box(56, 40, 150, 168, 75, { fill: down('#4c3fa0', '#8a6fd8', '#f0b8e4'), stroke: '#fff', 'stroke-width': 9 }),
      sticker('crescent-moon', 128, 104, 56),
      star4(90, 160, 20),
      star4(168, 150, 14),
    ) +
    put(
      thing('piano', [292, 432], { theme: 'berry', size: 1.12 }),
      her(
        140,
        440,
        ['pinafore', 'lilac', 'rose'],
        { mood: 'content', tilt: 6, leftArm: ARM.folded, rightArm: arm(70, 60, 'point') },
        { wears: ['starClip'] },
      ),
    ) +
    sticker('musical-score', 318, 252, 84, 8) +
    notes([240, 60, 44, -8], [300, 116, 50, 10], [232, 170, 40, 4], [352, 52, 36, 0]) +
    sparkles(5, 10, W, 200),
  // The music room takes no size, unlike the other backdrops, so it is scaled from the widest
  // screen's width down to the card's 400 and moved down by 20.
  teacher: () =>
    at(0, 20, W / screen.maxWidth, 0, musicRoom()) +
    put(
      her(
        204,
        416,
        ['blazer', 'rose', 'gold'],
        { mood: 'glad', leftArm: ARM.onHip, rightArm: arm(112, 24, 'point') },
        { wears: ['glasses'] },
      ),
      child(
        74,
        { kind: 'girl', hair: ['puffs', 'cocoa'], eyes: ['round', 'green'], outfit: ['pinafore', 'mint', 'gold'] },
        'happy',
        0.45,
      ),
      child(
        332,
        { kind: 'boy', hair: ['tousled', 'ginger'], eyes: ['bright', 'blue'], outfit: ['dungarees', 'sky', 'gold'] },
        'wave',
        0.2,
      ),
      thing('xylophone', [204, 450], { size: 0.95 }),
    ),
  // The bunny comes after the table and 82 higher, so it sits on top instead of vanishing behind
  // it. Puppy and kitten get a second call at the end, which puts them in front of the stickers
  // and the sign too.
  doctor: () =>
    tiled('sea')(W, H, 330) +
    put(
      her(142, 440, ['coat', 'pearl', 'sky'], { mood: 'content', tilt: 5, leftArm: ARM.onHip, rightArm: ARM.offering }),
      thing('table', [294, 440], { theme: 'sea', size: 1.25 }),
      thing('bunny', [272, 358], { size: 1.05 }),
    ) +
    sticker('adhesive-bandage', 290, 254, 36, 60) +
    sticker('stethoscope', 348, 336, 58, 8) +
    disc(70, 84, 42, { fill: '#fff', stroke: rose.main, 'stroke-width': 5 }) +
    heart(70, 86, 48, { fill: rose.main }) +
    put(thing('puppy', [356, 448], { theme: 'sun', size: 0.8 }), thing('kitten', [48, 448], { size: 0.8 })),
  // She is drawn at 1.24 instead of the usual 1.36. The cakes come after her, so they stand in
  // front.
  baker: () =>
    castleHall('peach')(W, H, 336) +
    put(
      thing('oven', [62, 404], { theme: 'berry', size: 1.1 }),
      her(
        176,
        436,
        ['pinafore', 'peach', 'rose'],
        { mood: 'loving', leftArm: ARM.onHip, rightArm: ARM.offering },
        { wears: ['chefHat'], size: 1.24 },
      ),
      thing('birthdayCake', [310, 444], { size: 0.84 }),
      thing('cupcake', [70, 452]),
    ) +
    each(
      [
        [250, 130, 30],
        [340, 190, 24],
        [60, 170, 26],
      ],
      ([x, y, size]) => flower(x, y, size),
    ),
};

/** The outline of a smaller card inside the card. */
export const frameOf = (inset: number, radius: number) => boxPath(inset, inset, W - 2 * inset, H - 2 * inset, radius);

/** The card with its title. */
export function endingCard(name: EndingName): string {
  const ending = endings[name];
  const tone = tones[ending.tone];
  // The layers build up from the outside in. The outer frame is inset by 2, so half of its 3 wide
  // stroke still fits on the card. The scene is cut to the inner frame, and the same outline is
  // drawn again on top to cover the cut edge. Ribbon and title come last, because the scene would
  // hide them.
  return (
    path(frameOf(2, 34), { fill: down('#fff', tone.light), stroke: tone.deep, 'stroke-width': 3 }) +
    inside(frameOf(13, 24), SCENES[name]()) +
    path(frameOf(13, 24), contour(tone.main, 3)) +
    path(`M40,446 H${W - 40} L${W - 22},470 L${W - 40},494 H40 L22,470Z`, {
      fill: down('#fff', tone.light),
      stroke: tone.deep,
      'stroke-width': 3,
      'stroke-linejoin': 'round',
    }) +
    letters(ending.title, MIDDLE, 485, 38, tone)
  );
}
