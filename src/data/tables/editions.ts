import { cop } from '../constants/cop';

/** Whether this is the plain makeup game, which only has the doll, her room and the makeup table. */
export const isMakeupOnly = () => cop.b_show_make_up_only === 1;

/** Whether a row belongs to a released edition of the content. */
export function isInEdition({ versionIdx }: { readonly versionIdx?: number }) {
  return !versionIdx || cop.b_version_open.includes(versionIdx);
}
