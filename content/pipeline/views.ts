/** Finds the views. Their sources have one folder for each feature; the game's files have one for each kind. */
import { posix } from 'node:path';
import type { ViewNode } from '../../src/platform';
import { fault, sourcesIn } from './sources';

export interface ViewSource {
  /** The module that exports it. */
  readonly source: string;
  /** The name of its folder; empty for a view that belongs to no feature. */
  readonly feature: string;
  readonly root: ViewNode;
}

/** Where the files from each folder of sources go. */
const TARGETS = { 'content/ui': 'res/ui/', 'content/prefab': 'res/prefab/', 'content/scenes': '' };

/** A source exports one view, or many of one kind by their names. */
type Exported = ViewNode | Readonly<Record<string, ViewNode>>;
const isView = (exported: Exported): exported is ViewNode => typeof exported.type === 'string';

/** All views by the path that the game loads: content/ui/hub/PanelMain.ts is "res/ui/PanelMain.json". */
export async function allViews(): Promise<Map<string, ViewSource>> {
  const views = new Map<string, ViewSource>();
  for (const [folder, target] of Object.entries(TARGETS)) {
    for (const [name, exported] of Object.entries(await sourcesIn<Exported>(folder))) {
      const { dir, base } = posix.parse(name);
      const [feature = ''] = dir.split('/');
      const source = `${folder}/${name}.ts`;
      for (const [view, root] of Object.entries(isView(exported) ? { [base]: exported } : exported)) {
        const path = `${target}${view}.json`;
        const twin = views.get(path);
        if (twin) fault(`${source}: has the same name as ${twin.source}`);
        views.set(path, { source, feature, root });
      }
    }
  }
  return views;
}
