/** Last part of `npm run taken`: takes the pictures of the things in the toy theatre, and of its dizzy toys. */
import sharp from 'sharp';
import { writeWhole } from '../pipeline/output';
import { propFile } from '../rooms/props/props';
import { FACE_PICTURE } from '../toys/faces';
import { Studio } from './Studio';
import { isOutdated, rememberLook } from './taken';

const FOLDER = 'content/taken/res/ui/pnl_story';
/** In the order of the menu. The box with plasters is modelled lying on its side. */
const THINGS = [
  'story_tz_tou',
  'story_jz_shoubi',
  'story_tz_shoubi',
  'story_mtr_tui',
  'story_dangao',
  'story_lanjitui',
  'story_jitui',
  'story_regou',
  'story_qian',
  'story_jinbi',
  'story_shouji',
  'story_nuojiya',
  'story_duyao',
  'story_yiliaoxiang',
];
const LYING = 'story_yiliaoxiang';
const DIZZY = [
  ['story_mtr', 'mtr_anim-idle13'],
  ['story_jz', 'jz_anim-idle08'],
] as const;

/** Twice as large as in the game. */
const ICON = { width: 208, height: 208 };
const PORTRAIT = { width: 400, height: 440 };
const clear = { fit: 'contain', background: '#0000' } as const;

const things = THINGS.map((thing, i) => ({ thing, picture: `${FOLDER}/icon/${i + 1}.png`, files: [propFile(thing)] }));
const dizzy = DIZZY.map(([toy, clip], i) => ({
  toy,
  clip,
  picture: `${FOLDER}/dizzy${i + 1}.png`,
  files: [propFile(toy), FACE_PICTURE, `res/animation/${clip}.lani`],
}));
const late = { things: things.filter(isOutdated), dizzy: dizzy.filter(isOutdated) };
if (late.things.length + late.dizzy.length) {
  const studio = await Studio.open();
  const take = async (y: number, fieldOfView: number, size: typeof ICON) => {
    const shot = await studio.shoot({ from: [0, y, 8], to: [0, y, 0], fieldOfView, width: 900, height: 900 });
    const whole = await shot.trim({ threshold: 4 }).png().toBuffer();
    return sharp(whole)
      .resize({ ...size, ...clear })
      .png({ palette: true, quality: 94 })
      .toBuffer();
  };
  try {
    for (const look of late.things) {
      await studio.call('prop', propFile(look.thing), look.thing === LYING ? [-90, 90, 0] : [0, 0, 0]);
      writeWhole(look.picture, await take(0, 5, ICON));
      rememberLook(look);
    }
    for (const look of late.dizzy) {
      await studio.call('prop', propFile(look.toy));
      await studio.call('pose', look.clip, 0.5, 'companion');
      writeWhole(look.picture, await take(0.65, 11, PORTRAIT));
      rememberLook(look);
    }
  } finally {
    await studio.close();
  }
}
console.log(`${late.things.length + late.dizzy.length} pictures of the toy theatre taken`);
