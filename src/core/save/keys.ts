/** What `FileRecord` uses to read and write: a name together with its shape. */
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

/** Converts the value of a side item to the stored text and back. `fromText` may throw. */
export interface TextForm<Value> {
  toText(value: Value): string;
  fromText(text: string): unknown;
}
/** The form of a side item that is already a text. */
export const PLAIN_TEXT: TextForm<string> = { toText: (text) => text, fromText: (text) => text };
const JSON_TEXT: TextForm<unknown> = { toText: JSON.stringify, fromText: JSON.parse };

/** A large value with its own storage item outside the record. It never leaves the device. */
export interface SideItem<Value> extends SaveKey<Value> {
  readonly form: TextForm<Value>;
}
export function sideItem<Value>(name: string, shape: Safe<Value>, form: TextForm<Value> = JSON_TEXT): SideItem<Value> {
  return { name, shape, form };
}
