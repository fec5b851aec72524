/** Part of `npm run taken`: takes the heads and the book pictures of the partners and pairs. */
import { clipFile } from '../models/clips/clips';
import { friendClips } from '../models/clips/friends/duet';
import { adores, arm, arms, body, onRight, together, waves } from '../models/clips/moves';
import type { Pose } from '../models/clips/pose';
import { FIGURE_MODELS, figureFile, figureMaterials } from '../models/figures/figure';
import { allFigures } from '../models/figures/figures';
import { bookPicture, headPicture, pairs, partners } from '../partners/partners';
import { IDLE } from './her';
import { frontView, pngOf, portraitOf } from './portraits';
import type { Studio } from './Studio';
import { savePhoto } from './savePhoto';
import type { Seen } from './seen';
import { takeAll } from './taken';

const TAKEN = 'content/taken';
/** The poses of the partners in the book, one after the other. */
const POSTURES: readonly Pose[] = [
  waves,
  together(arms.hip, body.leanAway),
  together(arms.skirt, body.lean),
  together(onRight(arm.chest), arm.back, body.leanAway),
  together(arms.open, body.lean),
  together(arm.wave, onRight(arm.hip), body.leanAway),
  adores,
  together(arm.hip, onRight(arm.wave), body.leanAway),
];
/**
 * Moods and postures repeat at different lengths, 3 and 8, so the same pair of them returns only
 * after 24 partners. Partner 8 has the posture of partner 0 again, but with "joy" instead of
 * "laugh".
 */
const MOODS = ['laugh', 'calm', 'joy'] as const;
/**
 * The left role is played by the boy, and the right one by the girl.
 */
const PAIR_ACT = { left: 'npc_jizhang', right: 'role_jizhang' };

/** The book shows them from the knees up: the size of the picture, and the heights in metres between which it is. */
const FRAMES = {
  partner: { width: 424, height: 352, from: 0.73, to: 1.68 },
  pair: { width: 424, height: 580, from: 0.42, to: 1.68 },
};
const DISTANCE = 5.25;
async function bookPictureOf(studio: Studio, kind: keyof typeof FRAMES): Promise<Buffer> {
  const { width, height, from, to } = FRAMES[kind];
  // The middle of the frame and its height come from the two limits: a partner gets 1.205 and 0.95
  // metres, a pair 1.05 and 1.26.
  const front = frontView(0, (from + to) / 2, to - from, DISTANCE);
  return pngOf(await studio.shoot({ ...front, width, height }));
}

/**
 * `seenOf` reads this while the lists below are built, so it has to be loaded first.
 */
const figures = await allFigures();
/**
 * Lists every model of each figure, the clips, and the materials. `takeAll` throws if the studio
 * loaded a file that is not listed here, so a new clip in a picture must be added to its list as
 * well.
 */
function seenOf(names: readonly string[], clips: readonly string[]): Seen {
  const models = names.flatMap((name) => FIGURE_MODELS.map((model) => figureFile(name, model)));
  const look = names.map((name) => figureMaterials(name, figures[name]!));
  return { files: [...models, ...clips.map(clipFile)], look };
}

/**
 * Each partner lists both face clips, whatever the mood is, because `takeAll` objects only to
 * loaded files that are missing from the list. The `id` is the place in `partners`, so a new
 * partner in the middle shifts the files, postures and moods of those after it.
 */
const partnerLooks = partners.map(({ figure }, id) => ({
  picture: `${TAKEN}/${bookPicture('partner', id)}`,
  seen: seenOf([figure], [IDLE, 'face_doll-laugh', 'face_doll-joy']),
  head: `${TAKEN}/${headPicture(id)}`,
  figure,
  pose: POSTURES[id % POSTURES.length]!,
  mood: MOODS[id % MOODS.length]!,
}));
await takeAll('partners', partnerLooks, async (studio, { picture, head, figure, pose, mood }) => {
  await studio.call('figure', figure);
  await studio.call('pose', IDLE, 0);
  // The head is taken before the posture and the mood are set, so it shows the idle pose. It is
  // not tracked by itself, but taken again together with the book picture.
  await savePhoto(head, await portraitOf(studio));
  await studio.call('strike', pose);
  await studio.makeFace(mood);
  await savePhoto(picture, await bookPictureOf(studio, 'partner'));
});

const left = friendClips(PAIR_ACT.left, 'idle');
const right = friendClips(PAIR_ACT.right, 'idle');
const pairLooks = pairs.map(({ boy, girl }, id) => ({
  picture: `${TAKEN}/${bookPicture('pair', id)}`,
  seen: seenOf([boy, girl], [left.body, left.face, right.body, right.face]),
  boy,
  girl,
}));
await takeAll('pairs', pairLooks, async (studio, { picture, boy, girl }) => {
  await studio.call('figure', girl);
  await studio.call('friend', boy);
  // All four clips stand at second 0, so both figures are caught at the same moment of their act.
  await studio.call('pose', right.body, 0);
  await studio.call('pose', right.face, 0, 'face');
  await studio.call('pose', left.body, 0, 'friendBody');
  await studio.call('pose', left.face, 0, 'friendFace');
  await savePhoto(picture, await bookPictureOf(studio, 'pair'));
});
