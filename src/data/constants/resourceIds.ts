/**
 * Resources that code can use by name, as identifiers: `EFFECT_DB_ID.e_ui_begin`. A wrong name does not compile. Names
 * created at run time are looked up as text.
 */
import type { ValueOf } from '../../tables/types';
import { clipIds } from './clipIds';
import { effectNames } from './effectNames';
import { MODEL_ANIM } from './MODEL_ANIM';
import { modelNames } from './modelNames';
import { spineNames } from './spineNames';

type Same<Name extends string> = { readonly [Key in Name]: Key };

function sameNames<Name extends string>(names: readonly Name[]) {
  return Object.fromEntries(names.map((name) => [name, name])) as Same<Name>;
}

export const MODEL_DB_ID = sameNames(modelNames);
export const SPINE_DB_ID = sameNames(spineNames);
export const EFFECT_DB_ID = {
  ...sameNames(effectNames),
  // The ids of these two contain a space.
  Directional_Light: 'Directional Light',
  Main_Camera: 'Main Camera',
} as const;

type ClipId = (typeof clipIds)[number] | ValueOf<typeof MODEL_ANIM>;
/** The id with "_" instead of every "-". */
type ClipName<Id extends string> = Id extends `${infer Head}-${infer Tail}` ? `${Head}_${ClipName<Tail>}` : Id;

export const ANIMATION_DB_ID = Object.fromEntries(
  [...Object.values(MODEL_ANIM), ...clipIds].map((id) => [id.replaceAll('-', '_'), id]),
) as { readonly [Id in ClipId as ClipName<Id>]: Id };
