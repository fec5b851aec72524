import { readFileSync } from 'node:fs';

/**
 * The oldest browsers that the game serves: iPhones that stay on iOS 15, and browsers inside of other apps, some of
 * which are like Chromium 95. The build's target and the browser tests follow from these numbers.
 */
const OLDEST = { safari_ios: 15, chrome_android: 95 };

/**
 * The build translates syntax for these versions. For older ones it would also replace all private fields with maps,
 * which are slow, only because of two rare faults; the tests find code that would meet them.
 *
 * @public For "vite.config.ts".
 */
export const BUILD_TARGET = [`ios${Math.max(OLDEST.safari_ios, 16)}`, `chrome${Math.max(OLDEST.chrome_android, 98)}`];

/** Since when a browser knows something, and perhaps only under another name or after a switch in its settings. */
interface Support {
  readonly version_added: string | false;
  readonly prefix?: string;
  readonly alternative_name?: string;
  readonly flags?: readonly unknown[];
}
/** A class, an object or a function, with its members. */
interface Feature {
  readonly __compat?: { readonly support: Readonly<Record<string, Support | readonly Support[]>> };
}
type Features = Readonly<Record<string, Feature>>;

/** What each browser knows. */
const TABLE = 'node_modules/@mdn/browser-compat-data/data.json';

function isMissing({ __compat }: Feature) {
  return Object.entries(OLDEST).some(([browser, oldest]) => {
    const ways = [__compat?.support[browser] ?? []].flat();
    return !ways.some(({ version_added, prefix, alternative_name, flags }) => {
      const isSince = Number.parseFloat(String(version_added).replace('≤', '')) <= oldest;
      return isSince && !prefix && !alternative_name && !flags;
    });
  });
}

/** Lists what one of the oldest browsers lacks, as "Array.toSorted". */
function* listMissing(features: Features, owner = ''): Generator<string> {
  for (const [key, feature] of Object.entries(features)) {
    const name = key.replace(/_static$/, '');
    // Only events and notes have such names.
    if (name.includes('_')) continue;
    if (isMissing(feature)) yield owner + name;
    else if (!owner) yield* listMissing(feature as Features, `${name}.`);
  }
}

/** A script that runs before the game, and removes from any browser what one of the oldest lacks. */
export function actOldest(): string {
  const { api, javascript } = JSON.parse(readFileSync(TABLE, 'utf8'));
  const missing = [...listMissing(api), ...listMissing(javascript.builtins)];
  return `{
    const places = { Window: globalThis, TypedArray: Object.getPrototypeOf(Int8Array) };
    for (const path of ${JSON.stringify(missing)}) {
      const [name, owner] = path.split('.').reverse();
      const place = owner ? places[owner] ?? globalThis[owner] : globalThis;
      delete place?.[name];
      delete place?.prototype?.[name];
    }
  }`;
}
