/** What a file is by its extension, and which types are the same thing. */
import type { ResourceType } from './resourceTypes';

/** Files of one kind give the same resource, whichever type was requested. */
const KINDS: { readonly [Type in ResourceType]?: ResourceType } = {
  texture2D: 'image',
  htmlimage: 'image',
  atlas: 'image',
  xml: 'text',
};

export const kindOf = (type: ResourceType) => KINDS[type] ?? type;

const TYPE_BY_ENDING: Readonly<Record<string, ResourceType>> = {
  json: 'json',
  txt: 'text',
  fnt: 'text',
  xml: 'xml',
  png: 'image',
  jpg: 'image',
  jpeg: 'image',
  webp: 'image',
  mp3: 'sound',
  ogg: 'sound',
  ttf: 'ttf',
  woff2: 'ttf',
  lh: 'hierarchy',
  ls: 'hierarchy',
  lmat: 'material',
  lm: 'mesh',
  ltc: 'textureCube',
  lani: 'animationClip',
};

export const typeOf = (url: string): ResourceType =>
  TYPE_BY_ENDING[/\.(\w+)(?:[?#].*)?$/.exec(url)?.[1]?.toLowerCase() ?? ''] ?? 'buffer';
