/** The book of rain, which floats in front of the girl to whom it belongs: in four pieces, and whole again. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { MaterialFile, ModelFile } from '../../../src/platform/files3d/write';
import { effect } from '../../art/svg';
import { inRoom, shine } from '../../effects/kit';
import { SceneTree } from '../../films/making/SceneTree';
import { pieceSlots } from '../../films/things/rainBook';
import { staffSlots } from '../../films/things/staves';
import { tones } from '../../kit/theme/color';
import mistBook, { HALVES } from '../../models/designs/staves/mistBook';
import { modelOf } from '../../models/file/model';
import type { Drawing } from '../../models/file/pictures';
import { clothColors } from '../../models/sewing/colors';
import { mix, smooth, TURN } from '../../models/shape/numbers';
import { designPicture } from '../../models/wardrobe/designs';
import { type Move, motion } from './motion';
import type { Props } from './props';

const SIZE = 2.2;
const GREY = 'res/texture/prop/posuishu_hui.webp';
const FOLDER = 'res/_unity/Conventional/Assets/Artist/model/prop/posuishu';

/**
 * Where the pieces float, beside the girl, so that they don't cover her dress or shoes, and where the whole book stops.
 */
const BROKEN = { x: 0.43, y: 0.42, z: 0.3 };
const WHOLE = { x: -0.02, y: 0.78, z: 0.5 };
/** A piece is made facing -y, and is turned upright like this. */
const UPRIGHT = -90;

function brokenBook(): ModelFile {
  const tree = new SceneTree('posuishu');
  const light = inRoom(shine('glow', { size: 16, colors: tones.gold.light, opacity: 0.35 }));
  for (const [index, [x, y]] of HALVES.entries()) {
    const number = index + 1;
    tree.model(`posuishu_0${number}`, modelOf({ name: 'piece', meshes: [{ name: 'mesh', slots: pieceSlots(index) }] }));
    const position = [BROKEN.x + x * 0.2, BROKEN.y + y * 0.12, BROKEN.z + 0.06];
    tree.model(`ps_shu/ps0${number}/posui_0${number}`, light, { position });
  }
  return tree.file;
}

/** The pieces are so close that they are still a book, with a crack between them. */
const TILTS = [3, -3, -3, 3];
const CRACK = { x: 0.022, y: 0.02 };
/** The pieces, this far from each other: 1 is broken, 0 is whole. */
const pieces = (apart: number, more: (index: number) => { up: number; tilt: number }, middle = BROKEN, size = SIZE) =>
  Object.fromEntries(
    HALVES.map(([x, y], index): [string, Move] => {
      const { up, tilt } = more(index);
      const place = [middle.x + x * CRACK.x * apart, middle.y + y * CRACK.y * apart + up, middle.z] as const;
      return [`posuishu_0${index + 1}`, { place, turn: [UPRIGHT, tilt, 0], scale: size }];
    }),
  );

function wholeBook(): ModelFile {
  const tree = new SceneTree('zlv_ip002_shouchi');
  tree.model('book', modelOf({ name: 'book', meshes: [{ name: 'book', slots: staffSlots('mistBook') }] }));
  return tree.file;
}

const paper: MaterialFile = { type: 'unlit', texture: designPicture('mistBook', 'sky') };
const faded: MaterialFile = { type: 'unlit', texture: GREY };

/** The same book in the lilac that locked things have in the whole game. */
function fadedDrawing(): Drawing {
  const drawing = mistBook.picture(clothColors.sky);
  const filter = effect(
    'lilac dream',
    (id) =>
      `<filter id="${id}"><feColorMatrix values=".43 .23 .03 0 .29 .13 .6 .03 0 .2 .07 .15 .22 0 .56 0 0 0 1 0"/></filter>`,
  );
  return { ...drawing, body: `<g filter="${filter}">${drawing.body}</g>` };
}

export default {
  models: { posuishu: brokenBook, zlv_ip002_shouchi: wholeBook },
  pictures: { [GREY]: fadedDrawing() },
  materials: {
    [`${FOLDER}/zlv_ip002_shouchi.lmat`]: paper,
    [`${FOLDER}/zlv_ip002_shouchi_a.lmat`]: paper,
    [`${FOLDER}/zlv_ip002_shouchi_hui.lmat`]: faded,
    [`${FOLDER}/zlv_ip002_shouchi_a_hui.lmat`]: faded,
  },
  clips: {
    [ANIMATION_DB_ID.posuishu_pss_idle]: motion(4, (t) =>
      pieces(1, (index) => {
        const sway = Math.sin((t + index * 0.27) * TURN);
        return { up: 0.008 * sway, tilt: 2 * sway + TILTS[index]! };
      }),
    ),
    [ANIMATION_DB_ID.posuishu_pss_hecheng]: motion(3, (t) => {
      const apart = 1 - smooth(0, 0.4, t);
      const way = smooth(0.35, 0.9, t);
      const middle = { x: mix(BROKEN.x, WHOLE.x, way), y: mix(BROKEN.y, WHOLE.y, way), z: mix(BROKEN.z, WHOLE.z, way) };
      const size = SIZE * (1 + 0.25 * Math.sin(Math.PI * way));
      return pieces(apart, (index) => ({ up: 0, tilt: TILTS[index]! * apart }), middle, size);
    }),
    [ANIMATION_DB_ID.tzz_shuhuifu_shu_huoqu02]: motion(2, (t) => ({
      book: {
        place: [WHOLE.x, WHOLE.y - 0.5 + 0.14 * Math.sin(Math.PI * t), WHOLE.z],
        turn: [0, 360 * smooth(0, 0.8, t), 0],
        scale: SIZE,
      },
    })),
    [ANIMATION_DB_ID.tzz_shuhuifu_shu_shouchi02_idle]: motion(4, (t) => ({
      book: {
        place: [WHOLE.x, WHOLE.y - 0.5 + 0.014 * Math.sin(t * TURN), WHOLE.z],
        turn: [0, 9 * Math.sin(t * TURN), 0],
        scale: SIZE,
      },
    })),
  },
} satisfies Props;
