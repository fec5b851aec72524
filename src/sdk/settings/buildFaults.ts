/** Finds mistakes in the settings of a build: unknown names, and values of a wrong type. */
import { cop } from '../../data/constants/cop';
import { convert } from './convert';
import { DEFAULT_COP, settings } from './settings';

type Fields = Readonly<Record<string, unknown>>;

const ANYTHING = undefined;
/** The online parameters that the game and the SDK read. */
const PARAMETERS: Fields = Object.fromEntries(
  ['i_preload_res', ...Object.keys({ ...cop, ...DEFAULT_COP, ...settings })].map((name) => [name, ANYTHING]),
);
const SETTINGS: Fields = { ...settings, t_sdk_cop_default_cop: PARAMETERS };
const ENVIRONMENT: Fields = {
  VITE_SDK_SETTINGS: SETTINGS,
  VITE_SDK_TAP_CODE: ANYTHING,
  VITE_H5_TEST: ANYTHING,
  VITE_PATCH_HOST: ANYTHING,
  VITE_PATCH_HOST_CDN: ANYTHING,
};
/** Other tables may have any names. */
const WITH_FIXED_NAMES: readonly unknown[] = [SETTINGS, PARAMETERS];

/** This many characters before a mistake show where it is. */
const CONTEXT = 40;

/** Hosts and other tools have variables of their own that begin with "VITE_". */
const IS_OURS = /^VITE_(SDK|H5|PATCH)_/;

/** Returns a line for each mistake in these environment variables. */
export function findBuildFaults(environment: Fields): string[] {
  const ours = Object.entries(environment).filter(([name]) => IS_OURS.test(name));
  return findFaults(Object.fromEntries(ours), ENVIRONMENT);
}

/** `model` has all possible names, each with a value of the right type. */
function findFaults(fields: Fields, model: Fields, place = ''): string[] {
  return Object.entries(fields).flatMap(([name, value]) => {
    const path = place + name;
    if (name in PARAMETERS && !(name in model)) return [`${path} belongs in t_sdk_cop_default_cop`];
    if (!(name in model)) return [`${path} is unknown. Do you mean ${findSimilar(name, Object.keys(model))}?`];
    const wanted = model[name];
    if (model === PARAMETERS && !isRead(name, value)) return [`${path} must be a number, or a list of numbers`];
    if (wanted === ANYTHING || value === null || value === '') return [];
    const converted = convert(value, wanted);
    if (typeOf(converted) !== typeOf(wanted)) {
      const mistake = wanted === SETTINGS ? explainJson(`${value}`) : '';
      return [`${path} ${mistake || `must be ${typeOf(wanted)}`}`];
    }
    if (WITH_FIXED_NAMES.includes(wanted)) return findFaults(converted as Fields, wanted as Fields, `${path}: `);
    // The entries of a list have the same fields.
    const [entry] = Array.isArray(wanted) ? wanted : [];
    if (typeof entry !== 'object') return [];
    return (converted as Fields[]).flatMap((fields, index) => findFaults(fields, entry, `${path}[${index}]: `));
  });
}

/** The game would take "yes" for 0. */
function isRead(name: string, value: unknown): boolean {
  const current = ({ ...cop } as Fields)[name];
  const holdsNumbers = typeof current === 'number' || (Array.isArray(current) && typeof current[0] !== 'string');
  const pieces = `${value ?? ''}`.split(/[[\];,]/).filter((piece) => piece.trim() !== '');
  return !holdsNumbers || pieces.every((piece) => /^\s*(-?\d|true|false)/i.test(piece));
}

function typeOf(value: unknown): string {
  if (value === undefined) return 'something else';
  if (Array.isArray(value)) return 'a list, in [ ]';
  if (typeof value === 'string') return 'a text';
  return typeof value === 'object' && value !== null ? 'an object, in { }' : 'a number';
}

/** Says where a JSON text breaks off. Some errors only tell the position. */
function explainJson(text: string): string {
  try {
    JSON.parse(text);
    return '';
  } catch (error) {
    const [, position] = /at position (\d+)/.exec(`${error}`) ?? [];
    const place = position ? `, after: ${text.slice(0, Number(position)).slice(-CONTEXT)}` : '';
    return `is not valid. ${error}${place}`;
  }
}

/** Returns the name that shares most pairs of neighbouring letters with the wrong one. */
function findSimilar(wrong: string, names: readonly string[]): string {
  const pairsOf = (name: string) => Array.from(name, (letter, place) => letter + name.charAt(place + 1));
  const pairs = new Set(pairsOf(wrong));
  const likeness = (name: string) => {
    const own = pairsOf(name);
    return own.filter((pair) => pairs.has(pair)).length / (own.length + pairs.size);
  };
  return names.reduce((best, name) => (likeness(name) > likeness(best) ? name : best));
}
