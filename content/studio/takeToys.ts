/** Part of `npm run taken`: takes the pictures of the things in the toy theatre, and of its dizzy toys. */
import sharp from 'sharp';
import { clipFile } from '../models/clips/clips';
import { propFile } from '../rooms/props/props';
import { FACE_PICTURE } from '../toys/faces';
import type { Studio } from './Studio';
import { savePhoto } from './savePhoto';
import { takeAll } from './taken';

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

async function take(studio: Studio, y: number, fieldOfView: number, size: typeof ICON): Promise<Buffer> {
  const shot = await studio.shoot({ from: [0, y, 8], to: [0, y, 0], fieldOfView, width: 900, height: 900 });
  const whole = await shot.trim({ threshold: 4 }).png().toBuffer();
  return sharp(whole)
    .resize({ ...size, fit: 'contain', background: '#0000' })
    .png({ palette: true, quality: 94 })
    .toBuffer();
}

const things = THINGS.map((thing, i) => ({
  thing,
  picture: `${FOLDER}/icon/${i + 1}.png`,
  seen: { files: [propFile(thing)] },
}));
await takeAll('things of the toy theatre', things, async (studio, { thing, picture }) => {
  await studio.call('prop', propFile(thing), thing === LYING ? [-90, 90, 0] : [0, 0, 0]);
  await savePhoto(picture, await take(studio, 0, 5, ICON));
});

const dizzy = DIZZY.map(([toy, clip], i) => ({
  toy,
  clip,
  picture: `${FOLDER}/dizzy${i + 1}.png`,
  seen: { files: [propFile(toy), FACE_PICTURE, clipFile(clip)] },
}));
await takeAll('dizzy toys', dizzy, async (studio, { toy, clip, picture }) => {
  await studio.call('prop', propFile(toy));
  await studio.call('pose', clip, 0.5, 'companion');
  await savePhoto(picture, await take(studio, 0.65, 11, PORTRAIT));
});
