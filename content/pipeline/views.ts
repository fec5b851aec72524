/** Finds the views. Their sources lie in one folder for each feature; the game's files of a kind lie side by side. */
import { posix } from 'node:path';
import type { ViewNode } from '../../src/platform';
import { fault, sourcesIn } from './sources';

export interface ViewSource {
  /** The module that exports it. */
  readonly source: string;
  /** The name of the folder that it lies in; empty for a view that belongs to no feature. */
  readonly feature: string;
  readonly root: ViewNode;
}

/** Where the files of each folder of sources go. */
const TARGETS = { 'content/ui': 'res/ui/', 'content/prefab': 'res/prefab/', 'content/scenes': '' };

/** All views by the path that the game loads: content/ui/hub/PanelMain.ts is "res/ui/PanelMain.json". */
export async function allViews(): Promise<Map<string, ViewSource>> {
  const views = new Map<string, ViewSource>();
  for (const [folder, target] of Object.entries(TARGETS)) {
    for (const [name, root] of Object.entries(await sourcesIn<ViewNode>(folder))) {
      const { dir, base } = posix.parse(name);
      const [feature = ''] = dir.split('/');
      const path = `${target}${base}.json`;
      const source = `${folder}/${name}.ts`;
      const twin = views.get(path);
      if (twin) fault(`${source}: has the name of ${twin.source}`);
      views.set(path, { source, feature, root });
    }
  }
  return views;
}
