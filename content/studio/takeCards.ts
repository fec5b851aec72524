/** Part of `npm run taken`: photographs the figures of the card game's cards. */
import type { Sharp } from 'sharp';
import { type CardView, cards } from '../cards/cards';
import { FACE, FIGURE, faceOf, PHOTO, partsOf, photoOf, postureOf, wholeOf } from '../cards/looks';
import { frontView, standingIn } from './portraits';
import type { Studio } from './Studio';
import { savePhoto } from './savePhoto';
import { seenOnHer } from './seen';
import { takeAll } from './taken';

const HEAD = 'Bip001 Head';
/** What a view shows of the figure, in metres: its height, and how far above its middle the head is. */
const frames: Readonly<Record<Exclude<CardView, 'far'>, { tall: number; head: number }>> = {
  near: { tall: 0.75, head: -0.015 },
  half: { tall: 1.14, head: 0.15 },
};
/** From close by, stretched-out arms and legs look larger. */
const DISTANCE = 3.2;
/** The bone of the head is at the bottom of the head. */
const FACE_ABOVE_HEAD = 0.13;
const FACE_TALL = 0.5;
/** There is room for wings and leaps. */
const WHOLE = { tall: 2.5, pixels: 1000, distance: 4.6, middle: 0.95 };

const file = (picture: Sharp) => picture.webp({ quality: 84, alphaQuality: 90, effort: 6 }).toBuffer();

async function whole(studio: Studio, turn: number, size: { width: number; height: number }): Promise<Buffer> {
  const { tall, pixels, distance, middle } = WHOLE;
  const front = frontView(0, middle, tall, distance);
  const shot = await studio.shoot({ ...front, width: pixels, height: pixels, turn });
  const figure = await shot.trim({ threshold: 4 }).png().toBuffer();
  return file(standingIn({ width: size.width * 2, height: size.height * 2 }, figure));
}
async function part(studio: Studio, view: keyof typeof frames, turn: number): Promise<Buffer> {
  const { tall, head } = frames[view];
  const [x, y] = await studio.call('where', HEAD, turn);
  const front = frontView(x! * 0.8, y! - head, tall, DISTANCE);
  return file(await studio.shoot({ ...front, width: PHOTO.width * 2, height: PHOTO.height * 2, turn }));
}
/** The face, wherever the pose has moved it. */
async function face(studio: Studio, turn: number): Promise<Buffer> {
  const [x, y] = await studio.call('where', HEAD, turn);
  const front = frontView(x!, y! + FACE_ABOVE_HEAD, FACE_TALL, DISTANCE);
  const shot = await studio.shoot({ ...front, width: FACE * 2, height: FACE * 2, turn });
  const opening = Buffer.from(
    `<svg width="${FACE * 2}" height="${FACE * 2}"><rect width="100%" height="100%" rx="36"/></svg>`,
  );
  return file(shot.composite([{ input: opening, blend: 'dest-in' }]));
}

const looks = cards.map((card) => {
  const parts = partsOf(card);
  return {
    picture: photoOf(card),
    whole: wholeOf(card),
    face: faceOf(card),
    seen: seenOnHer(parts),
    parts,
    posture: postureOf(card),
  };
});
await takeAll('cards', looks, async (studio, look) => {
  const { pose, mood, turn, view } = look.posture;
  await studio.call('dress', look.parts);
  await studio.call('strike', pose);
  await studio.makeFace(mood);
  await studio.call('swing');
  if (view === 'far') {
    await savePhoto(look.picture, await whole(studio, turn, PHOTO));
  } else {
    await savePhoto(look.picture, await part(studio, view, turn));
    await savePhoto(look.whole, await whole(studio, turn, FIGURE));
  }
  await savePhoto(look.face, await face(studio, turn));
});
