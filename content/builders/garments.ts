/** Builds the cuts of the garments that the player makes. */
import { CUTS, cutIcon, cutPicture, garmentIcon, garments } from '../garments/garments';
import { hashOfJob, hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';
import draw from './jobs/cuts';

/**
 * Draws each garment in one job and splits the result into separate files: an icon of the whole,
 * then a picture and an icon for each cut. Garments are built at the same time, the files of one
 * garment in turn.
 */
const output = new Output('garments');
const drawing = hashOfJob('cuts');

async function build(design: string) {
  const hash = `${drawing} ${hashOfModule(`content/models/designs/garments/${design}.ts`)}`;
  const once = lazily(() => draw(design));
  // Adds the path to the key, since all files of a design share one hash, and picks this file's
  // part of the shared drawing.
  const keep = (path: string, pick: (drawn: Awaited<ReturnType<typeof draw>>) => Buffer) =>
    output.make(path, `${hash} ${path}`, async () => pick(await once()));
  await keep(garmentIcon(design), ({ whole }) => whole);
  for (let cut = 0; cut < CUTS; cut++) {
    await keep(cutPicture(design, cut), ({ cuts }) => cuts[cut]!.picture);
    await keep(cutIcon(design, cut), ({ cuts }) => cuts[cut]!.icon);
  }
}

await Promise.all(garments.map(({ design }) => build(design)));
output.finish();
