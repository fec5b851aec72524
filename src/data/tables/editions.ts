import { cop } from '../constants/cop';

/** Whether a row belongs to a released edition of the content. */
export function isInEdition({ versionIdx }: { readonly versionIdx?: number }) {
  return !versionIdx || cop.b_version_open.includes(versionIdx);
}
