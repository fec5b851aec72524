/** Builds the cuts of the garments that the player makes. */
import { cutIcon, cutPicture, garments } from '../garments/garments';
import { hashOfModule } from '../pipeline/imports';
import { lazily } from '../pipeline/lazily';
import { Output } from '../pipeline/output';
import draw from './jobs/cuts';

const output = new Output('garments');
const drawing = hashOfModule('content/builders/jobs/cuts.ts');

async function build(design: string) {
  const hash = `${drawing} ${hashOfModule(`content/models/designs/garments/${design}.ts`)}`;
  const once = lazily(() => draw(design));
  const { default: sewn } = (await import(`../models/designs/garments/${design}`)) as { default: { cuts: unknown[] } };
  for (const cut of sewn.cuts.keys()) {
    output.write(
      cutPicture(design, cut),
      await output.cached(`${hash} ${cut}`, async () => (await once())[cut]!.picture),
    );
    output.write(
      cutIcon(design, cut),
      await output.cached(`${hash} icon ${cut}`, async () => (await once())[cut]!.icon),
    );
  }
}

await Promise.all(garments.map(({ design }) => build(design)));
output.finish();
