/** Checks that every node used by a panel class is in its view, and that each node can do what its view asks for. */
import type { ViewNode } from '../../src/platform';
import { isTest, lineAt, readSources } from '../../tools/sources';
import type { ViewSource } from '../pipeline/views';

/** The types of the nodes that a class may use as one of these. Scripts may be on any node. */
const KINDS: Readonly<Record<string, readonly string[]>> = {
  Label: ['Label', 'TextInput'],
  TextInput: ['TextInput'],
  Image: ['Image'],
};

type BoundNode = readonly [name: string, kind: string];

interface Binding {
  readonly place: string;
  readonly parent: string;
  /** The view file, if the class does not use the one that has its own name. */
  readonly view: string | undefined;
  readonly nodes: readonly BoundNode[];
}

/** The nodes that a list names one by one, and those that it counts: `numbered('cc_seat', [1, 2], 'Sprite')`. */
function readNodes(list: string, text: string): BoundNode[] {
  const single = [...list.matchAll(/(cc_\w+): '?(\w+)/g)].map(([, name = '', kind = '']): BoundNode => [name, kind]);
  const counted = [...list.matchAll(/numbered\(\s*'(\w+)',\s*(\[.*?\]|\w+),\s*'(\w+)'/g)];
  const rows = counted.flatMap(([, name = '', numbers = '', kind = '']) => {
    const row = numbers.startsWith('[') ? numbers : text.match(`const ${numbers} = (\\[[\\d, ]*\\])`)?.[1];
    return (row?.match(/\d+/g) ?? []).map((number): BoundNode => [name + number, kind]);
  });
  return [...single, ...rows];
}

/** What the classes say about their views, by class name. */
function readBindings(): Map<string, Binding> {
  const bindings = new Map<string, Binding>();
  for (const { path, text } of readSources('src')) {
    if (isTest(path) || path.startsWith('src/platform/')) continue;
    const [, name, parent = ''] = text.match(/class (\w+)(?:<[^{]*?>)? extends (?:withNodes\(\s*)?(\w+)/) ?? [];
    if (!name) continue;
    const start = text.indexOf('const NODES');
    const list = start < 0 ? '' : text.slice(start, text.indexOf(';\n', start));
    bindings.set(name, {
      place: `${path}:${lineAt(text, start)}`,
      parent,
      view: text.match(/resourceName\b[^=\n]*= ?'(res\/(?:ui|prefab)\/\w+\.json)'/)?.[1],
      nodes: readNodes(list, text),
    });
  }
  return bindings;
}

/** A class and those that it extends, the closest first. */
function lineOf(bindings: Map<string, Binding>, name: string): Binding[] {
  const binding = bindings.get(name);
  return binding ? [binding, ...lineOf(bindings, binding.parent)] : [];
}

/** Only a box has an anchor, and can be attached to the edges and the middle of its parent. */
const OF_BOXES = ['anchorX', 'anchorY', 'left', 'right', 'top', 'bottom', 'centerX', 'centerY'];

function findIgnored({ type, name, props = {}, children = [] }: ViewNode): string[] {
  const ignored = type === 'Sprite' ? OF_BOXES.filter((prop) => prop in props) : [];
  const fault = `"${name}" ignores ${ignored.join(', ')}; make it a pictureBox`;
  return [...(ignored.length > 0 ? [fault] : []), ...children.flatMap(findIgnored)];
}

/** Whether a tap anywhere shares, even one on the link that refuses. Nodes in front come later in a view. */
function isRefusalCovered(root: ViewNode): boolean {
  const names = [...kindsIn(root).keys()];
  return names.indexOf('buttonNoTks') < names.indexOf('cc_buttonFullScreenShare');
}

export function checkNodes(views: ReadonlyMap<string, ViewSource>): string[] {
  const ignored = [...views.values()].flatMap(({ source, root }) =>
    findIgnored(root).map((fault) => `${source}: ${fault}`),
  );
  const covered = [...views.values()]
    .filter(({ root }) => isRefusalCovered(root))
    .map(({ source }) => `${source}: "buttonFullScreenShare" covers the link of the share block; put it behind`);
  return [...ignored, ...covered, ...checkBindings(views)];
}

function checkBindings(views: ReadonlyMap<string, ViewSource>): string[] {
  const bindings = readBindings();
  return [...bindings].flatMap(([name, { place }]) => {
    const line = lineOf(bindings, name);
    const view =
      line.find(({ view }) => view)?.view ??
      [`res/ui/${name}.json`, `res/prefab/${name}.json`].find((url) => views.has(url));
    if (!view) return [];
    const made = views.get(view);
    if (!made) return [`${place}: ${name} needs a source for ${view}`];
    const kinds = kindsIn(made.root);
    const nodes = line.flatMap(({ nodes }) => nodes);
    return nodes.flatMap(([node, kind]) => {
      const found = kinds.get(node);
      if (!found) return [`${made.source}: has no node "${node}" (${kind}), which ${name} binds`];
      const fits = KINDS[kind]?.includes(found) ?? true;
      return fits ? [] : [`${made.source}: "${node}" must be ${kind} for ${name}, not ${found}`];
    });
  });
}

function kindsIn({ children = [] }: ViewNode, kinds = new Map<string, string>()): Map<string, string> {
  for (const child of children) {
    if (child.name) kinds.set(child.name, child.type);
    kindsIn(child, kinds);
  }
  return kinds;
}
