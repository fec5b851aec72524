/** Last part of `npm run taken`: takes the heads and the book pictures of the partners and pairs. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { friendClips } from '../models/clips/friends/duet';
import { FIGURE_MODELS, figureFile } from '../models/figures/figure';
import { bookPicture, headPicture, pairActs, pairs, partners } from '../partners/partners';
import { figureOf, portraitOf } from './portraits';
import { Studio } from './Studio';
import { isOutdated, type Look, rememberLook } from './taken';

const TAKEN = 'content/taken';
/** The act in which a pair stands for its picture, and the time in it. */
const POSE = { act: 5, seconds: 0 };
const PAIR_SIZE = { width: 438, height: 598 };

const filesOf = (...figures: readonly string[]) =>
  figures.flatMap((figure) => FIGURE_MODELS.map((model) => figureFile(figure, model)));
const partnerLooks = partners.map(({ figure }, id) => ({
  figure,
  head: `${TAKEN}/${headPicture(id)}`,
  look: { picture: `${TAKEN}/${bookPicture('partner', id)}`, files: filesOf(figure) } satisfies Look,
}));
const pairLooks = pairs.map(({ boy, girl }, id) => ({
  boy,
  girl,
  look: { picture: `${TAKEN}/${bookPicture('pair', id)}`, files: filesOf(boy, girl) } satisfies Look,
}));

function write(path: string, file: Buffer) {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, file);
}

const newPartners = partnerLooks.filter(({ look }) => isOutdated(look));
const newPairs = pairLooks.filter(({ look }) => isOutdated(look));
if (newPartners.length + newPairs.length) {
  const studio = await Studio.open();
  try {
    for (const { figure, head, look } of newPartners) {
      await studio.call('figure', figure);
      await studio.call('pose', 'zjm-idle_01', 0);
      write(head, await portraitOf(studio));
      write(look.picture, await figureOf(studio));
      rememberLook(look);
    }
    for (const { boy, girl, look } of newPairs) {
      await studio.call('figure', girl);
      await studio.call('friend', boy);
      const [left, right] = [pairActs.boy, pairActs.girl].map((names) => friendClips(names[POSE.act]!, 'idle'));
      await studio.call('pose', right!.body, POSE.seconds);
      await studio.call('pose', right!.face, POSE.seconds, 'face');
      await studio.call('pose', left!.body, POSE.seconds, 'friendBody');
      await studio.call('pose', left!.face, POSE.seconds, 'friendFace');
      write(look.picture, await figureOf(studio, PAIR_SIZE, 0));
      rememberLook(look);
    }
  } finally {
    await studio.close();
  }
}
console.log(`${newPartners.length + newPairs.length} partners and pairs taken`);
