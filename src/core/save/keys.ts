/** What `FileRecord` reads and writes by: a name together with its shape. */
import type { Safe, ValueOf } from './shape';

/** A key of the save record. */
export interface SaveKey<Value = unknown> {
  readonly name: string;
  readonly shape: Safe<Value>;
}
/** The type of what is saved under a key: `Saved<typeof SAVED.up_data>`. */
export type Saved<Key extends SaveKey> = ValueOf<Key['shape']>;

/** Declares the keys of one owner, in the file `saved.ts` of its folder. Their names are the names in the record. */
export function saveKeys<Shapes extends Record<string, Safe>>(shapes: Shapes) {
  const keys = Object.entries(shapes).map(([name, shape]) => [name, { name, shape }]);
  return Object.fromEntries(keys) as { readonly [Name in keyof Shapes]: SaveKey<ValueOf<Shapes[Name]>> };
}

/** How the value of a side item becomes the stored text, and back. `fromText` may throw. */
export interface TextForm<Value> {
  toText(value: Value): string;
  fromText(text: string): unknown;
}
/** The form of a side item that is a text already. */
export const PLAIN_TEXT: TextForm<string> = { toText: (text) => text, fromText: (text) => text };
const JSON_TEXT: TextForm<unknown> = { toText: JSON.stringify, fromText: JSON.parse };

/** A big value that stands beside the record, in a storage item of its own. It never leaves the device. */
export interface SideItem<Value> extends SaveKey<Value> {
  readonly form: TextForm<Value>;
}
export function sideItem<Value>(name: string, shape: Safe<Value>, form: TextForm<Value> = JSON_TEXT): SideItem<Value> {
  return { name, shape, form };
}
