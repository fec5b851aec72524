/**
 * Magic dolls: the nursery, the babies with their faces, food and ornaments, and the characters who can be their
 * parents.
 */
import { BABY, drawBaby, FACE, faces } from '../../babies/baby';
import { babies, looks, parents } from '../../babies/parents';
import { drawOrnament, foods, ORNAMENT, ornamentIcon, ornaments } from '../../babies/things';
import { type Tone, tones } from '../../kit/theme/color';
import { allSkeletons, isPuppet } from '../../skeletons/all';
import { emoji } from '../items/emoji';
import { sticker } from '../items/sticker';
import { FULL_SCREEN, type Picture } from '../picture';
import { CRADLE, cradle, nearCradle, nursery } from '../scenes/nursery';
import { at, clipped, disc, down, line, moved, oval, path } from '../svg';
import { groundAt } from './clients';

const FOLDER = 'res/ui/pnl_make_baby';
const CARD = { width: 120, height: 148 };
const PORTRAIT = 220;

/** A portrait leaves space above its circle for crowns and buns. */
const withRoom = (drawing: string) => at(PORTRAIT * 0.06, PORTRAIT * 0.12, 0.88, 0, drawing);

const heads = new Map((await allSkeletons()).map(({ id, source }) => [id, isPuppet(source) ? source.head : undefined]));
const middle = PORTRAIT / 2;
const emptyPortrait = ({ light, main }: Tone) =>
  disc(middle, middle, middle - 4, { fill: '#fff' }) +
  disc(middle, middle, middle - 12, { fill: down('#ffffff', light, main) });
const portrait = (figure: string, ground: Tone) =>
  emptyPortrait(ground) + at(middle, middle, (middle - 12) / 42, 0, heads.get(figure)!());

/** The portrait of a character who is not known yet. */
const somebody = () => {
  const { deep } = tones.lilac;
  return (
    emptyPortrait(tones.lilac) +
    clipped(
      disc(middle, middle, 98),
      oval(middle, middle + 98, 74, 52, { fill: deep }),
      oval(middle, middle - 4, 62, 60, { fill: deep }),
      disc(middle - 58, middle - 40, 24, { fill: deep }),
      disc(middle + 58, middle - 40, 24, { fill: deep }),
    ) +
    line(`M${middle - 20},${middle - 18} c0,-30 42,-30 42,-2 c0,20 -22,18 -22,38 m0,18 v1`, '#fff', 13)
  );
};

const BUBBLE = { width: 78, height: 82 };
const bubble = () =>
  path('M12,4 H66 Q74,4 74,12 V56 Q74,66 66,66 H34 L16,78 L20,66 H12 Q4,66 4,56 V12 Q4,4 12,4Z', {
    fill: down('#ffffff', '#fff1f8'),
    stroke: tones.pink.main,
    'stroke-width': 3.5,
    'stroke-linejoin': 'round',
  });

export default [
  { path: `${FOLDER}/somebody.png`, width: PORTRAIT, height: PORTRAIT, draw: () => withRoom(somebody()) },
  { path: `${FOLDER}/bubble.png`, ...BUBBLE, draw: bubble },
  { path: `${FOLDER}/bg.jpg`, ...FULL_SCREEN, draw: nursery },
  { path: `${FOLDER}/near.png`, ...FULL_SCREEN, draw: nearCradle, isSoft: true },
  { path: `${FOLDER}/cradle.png`, ...CRADLE, draw: cradle },
  sticker(`${FOLDER}/gift.png`, emoji('wrapped-gift'), 170),
  sticker('res/ui/icon/baby_feed.png', emoji('baby-bottle')),
  sticker('res/ui/icon/baby_dress.png', emoji('ribbon')),
  sticker('res/ui/icon/baby_book.png', emoji('open-book')),
  sticker('res/ui/icon/baby_hint.png', emoji('light-bulb')),

  ...babies.flatMap(({ id, look, school }) => [
    {
      path: `res/icon_baby/baby_${id}.png`,
      width: BABY.width,
      height: BABY.height,
      draw: () => moved(BABY.x, BABY.y, drawBaby(looks[look], school)),
    },
    {
      path: `res/icon_baby/card_${id}.png`,
      ...CARD,
      draw: () => at(CARD.width / 2, 65, 0.53, 0, drawBaby(looks[look], school)),
    },
  ]),
  ...(['happy', 'unhappy'] as const).map((mood) => ({
    path: `res/icon_baby/face_${mood}.png`,
    width: FACE.width,
    height: FACE.height,
    draw: () => moved(FACE.x, FACE.y, faces[mood]()),
  })),
  ...parents.map(({ id, figure }, index) => ({
    path: `res/icon_baby/parent_${id}.png`,
    width: PORTRAIT,
    height: PORTRAIT,
    draw: () => withRoom(portrait(figure, tones[groundAt(index)])),
  })),

  ...foods.map((food) => sticker(`res/icon_baby/food_${food.id}.png`, emoji(food.emoji))),
  ...ornaments.flatMap((ornament) => [
    sticker(`res/icon_baby/part_${ornament.id}.png`, ornamentIcon(ornament)),
    {
      path: `res/icon_baby/worn_${ornament.id}.png`,
      width: ORNAMENT.width,
      height: ORNAMENT.height,
      draw: () => moved(ORNAMENT.x, ORNAMENT.y, drawOrnament(ornament)),
    },
  ]),
  sticker('res/icon_baby/type_0.png', ornamentIcon(ornaments[0]!)),
  sticker('res/icon_baby/type_0_on.png', ornamentIcon(ornaments[4]!)),
] satisfies Picture[];
