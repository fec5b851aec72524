import { cop } from '../constants/cop';

/** Whether a row belongs to an edition of the content that is out. */
export function isInEdition({ versionIdx }: { readonly versionIdx?: number }) {
  return !versionIdx || cop.b_version_open.includes(Number(versionIdx));
}
