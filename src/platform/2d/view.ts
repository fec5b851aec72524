/** View files: 2D node trees stored as JSON, with scripts found by name. */
import { fromUtf8 } from '../codecs';
import { loader } from '../files/loader';
import { readers } from '../files/readers';
import { host } from '../host/host';
import { Resource } from '../Resource';
import { Label } from '../text/Label';
import { Text } from '../text/Text';
import { TextInput } from '../text/TextInput';
import { Box } from './Box';
import { Button } from './Button';
import { Image } from './Image';
import { ProgressBar } from './ProgressBar';
import type { Script } from './Script';
import { Sprite } from './Sprite';
import { stage } from './stage';

export type ViewValue = string | number | boolean;
type Props = Readonly<Record<string, ViewValue>>;

/** One node of a view file. `type` is the name of a node class of this layer: "Sprite", "Label", "Image", ... */
export interface ViewNode {
  readonly type: string;
  readonly name?: string;
  /** These properties are set on the node unchanged, including `mouseEnabled` and `touchThrough`. */
  readonly props?: Props;
  /** Added to the node in this order; `props` are set before `onAwake`. */
  readonly scripts?: readonly { readonly path: string; readonly props?: Props }[];
  readonly children?: readonly ViewNode[];
}
export interface ViewFile extends ViewNode {
  /** The urls that the view uses, so that they can be loaded in advance. */
  readonly loadList?: readonly string[];
}

/** A loaded view file. */
export class Prefab extends Resource {
  constructor(readonly json: ViewFile) {
    super();
  }
  /** Creates a new tree at once. Its scripts start when it is added to the stage. */
  create(): Sprite {
    return createNode(this.json, this.url);
  }
}

/** The root of a view. */
export class View extends Box {}

/** A view that opens automatically and stays. */
export class Scene extends View {
  /** Loads a scene file (".scene", stored as ".json") and adds the scene to the stage. Null if it fails to load. */
  static open(url: string, complete?: (scene: Scene | null) => void): void {
    loader.load(url.replace(/\.scene$/, '.json'), 'prefab', (prefab) => {
      const root = prefab?.create();
      const scene = root instanceof Scene ? root : null;
      if (scene) stage.addChild(scene);
      else host.console.error(`${url} holds no scene`);
      complete?.(scene);
    });
  }
}

const NODE_TYPES: Readonly<Record<string, new () => Sprite>> = {
  Sprite,
  Text,
  Label,
  Image,
  Box,
  View,
  TextInput,
  Button,
  ProgressBar,
  Scene,
};

export type ScriptClass = new () => Script;

const scripts = new Map<string, ScriptClass>();
const withoutEnding = (name: string) => name.replace(/\.[jt]s$/, '');

/** The scripts that view files may name. */
export const classes = {
  register(name: string, type: ScriptClass) {
    scripts.set(withoutEnding(name), type);
  },
  /** Finds a script by the name given to `register`, with or without ".ts" or ".js" at the end. */
  get(name: string): ScriptClass | null {
    return scripts.get(withoutEnding(name)) ?? null;
  },
};

function createNode(json: ViewNode, url: string): Sprite {
  const type = NODE_TYPES[json.type];
  if (!type) host.console.error(`${url}: there is no node type "${json.type}"`);
  const node = new (type ?? Sprite)();
  node.name = json.name ?? '';
  setProps(node, json.props);
  for (const child of json.children ?? []) node.addChild(createNode(child, url));
  for (const { path, props } of json.scripts ?? []) {
    const script = classes.get(path);
    if (script) setProps(node.addComponent(script), props);
    else host.console.error(`${url}: there is no script "${path}"`);
  }
  return node;
}
function setProps(target: object, props: Props = {}) {
  for (const [name, value] of Object.entries(props)) Reflect.set(target, name, value);
}

/** Checks that a file is a view at all, because one written by hand may be wrong. */
function isView(json: unknown): json is ViewFile {
  return typeof json === 'object' && json !== null && 'type' in json && typeof json.type === 'string';
}
readers.prefab = (bytes, _url, done) => {
  const json: unknown = JSON.parse(fromUtf8(bytes));
  done(isView(json) ? new Prefab(json) : null);
};
