/**
 * Writes the view files: content/ui/NAME.ts as "res/ui/NAME.json", content/prefab/NAME.ts as "res/prefab/NAME.json",
 * content/scenes/NAME.ts as "NAME.json".
 */
import type { ViewFile, ViewNode } from '../../src/platform';
import { Output } from '../pipeline/output';
import { sourcesIn } from '../pipeline/sources';

const folders = { 'content/ui': 'res/ui/', 'content/prefab': 'res/prefab/', 'content/scenes': '' };

/** Pictures and fonts of a view, so that it is complete when it shows. */
function filesOf({ props = {}, children = [] }: ViewNode): string[] {
  const { skin, font } = props;
  const own = typeof skin === 'string' && skin ? [skin] : [];
  // The number fonts, named by their path, are there from the start.
  if (typeof font === 'string' && !font.includes('/')) {
    own.push(...font.split(',').map((family) => `res/font/${family}.woff2`));
  }
  return [...own, ...children.flatMap(filesOf)];
}

const output = new Output('views');
for (const [folder, target] of Object.entries(folders)) {
  for (const [name, view] of Object.entries(await sourcesIn<ViewNode>(folder))) {
    const file: ViewFile = { ...view, loadList: [...new Set(filesOf(view))] };
    output.write(`${target}${name}.json`, JSON.stringify(file));
  }
}
output.finish();
