/** Writes the view files: panels, prefabs and the start scene. */
import type { ViewFile, ViewNode } from '../../src/platform';
import { gzip } from '../../src/platform/codecs';
import { joinTexts } from '../../src/platform/files/joined';
import { Output } from '../pipeline/output';
import { allViews } from '../pipeline/views';

/** A font that consists of pictures has two files; other texts name a file for each kind of character. */
const filesOfFont = (font: string) =>
  font.endsWith('.fnt')
    ? [font, font.replace(/fnt$/, 'png')]
    : font.split(',').map((family) => `res/font/${family}.woff2`);

/** The pictures and fonts of a view, so that it is complete when it appears. */
function filesOf({ props = {}, children = [] }: ViewNode): string[] {
  const { skin, font } = props;
  const own = typeof skin === 'string' && skin ? [skin] : [];
  if (typeof font === 'string') own.push(...filesOfFont(font));
  return [...own, ...children.flatMap(filesOf)];
}

const output = new Output('views');
/** The texts of all views, which the game loads in one file after the hub has opened. */
const texts: Record<string, string> = {};
for (const [path, { root }] of await allViews()) {
  const file: ViewFile = { ...root, loadList: [...new Set(filesOf(root))] };
  texts[path] = JSON.stringify(file);
  output.write(path, texts[path]);
}
output.write('res/views.txt', gzip(joinTexts(texts)));
output.finish();
