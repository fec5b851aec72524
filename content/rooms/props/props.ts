/** All props of the rooms by their ids, the pictures on them, and their clips. */
import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import type { ToneName } from '../../kit/theme/color';
import type { Drawing } from '../../models/file/pictures';
import { TURN } from '../../models/shape/numbers';
import { BOX_PICTURE, boxRamps, dollBox, filmCamera, filmClips } from './dollBox';
import { gemPicture, gemstone, gemstones, rampsOf } from './gemstones';
import { GIFT_PICTURE, giftClips, giftRamps, gifts } from './gifts';
import { handMirror, MIRROR_PICTURE, mirrorRamps } from './handMirror';
import { BOOK_PICTURE, bookClips, bookRamps, magicBook } from './magicBook';
import { DOOR_PICTURE, doorClips, doorRamps, doorSky, magicDoor, SKY_PICTURE } from './magicDoor';
import { motion } from './motion';

export const props: Readonly<Record<string, () => ModelFile>> = {
  ...Object.fromEntries(Object.keys(gemstones).map((id) => [id, () => gemstone(id)])),
  ...gifts,
  magicbook: magicBook,
  jingzi: handMirror,
  wawahe: dollBox,
  tmzm: magicDoor,
  shexiangji_rl_gjjiesuan: () => filmCamera('shexiangji_rl_gjjiesuan'),
  shexiangji_gj_jiesuan: () => filmCamera('shexiangji_gj_jiesuan'),
};
export const propFile = (id: string) => `res/model/prop/${id}.lh`;

const gemTones = new Set(Object.values(gemstones).map(([, tone]) => tone));
export const propPictures: Readonly<Record<string, Drawing>> = {
  ...Object.fromEntries([...gemTones].map((tone: ToneName) => [gemPicture(tone), rampsOf(tone).drawing])),
  [GIFT_PICTURE]: giftRamps.drawing,
  [BOOK_PICTURE]: bookRamps.drawing,
  [MIRROR_PICTURE]: mirrorRamps.drawing,
  [BOX_PICTURE]: boxRamps.drawing,
  [DOOR_PICTURE]: doorRamps.drawing,
  [SKY_PICTURE]: doorSky(),
};

export const propClips: Readonly<Record<string, ClipFile>> = {
  /** A gem sleeps: it floats and turns to and fro. */
  'come-gemstone_yuandian': motion(4, (t) => ({
    gem: { place: [0, 0.018 * Math.sin(t * TURN), 0], turn: [0, 32 * Math.sin(t * TURN), 3 * Math.sin(2 * t * TURN)] },
  })),
  ...giftClips,
  ...bookClips,
  ...filmClips,
  ...doorClips,
};
