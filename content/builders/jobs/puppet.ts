/** Draws a puppet: its skeleton file, and the sheet with its pictures. */
import { basename } from 'node:path';
import { onAnyCore } from '../../pipeline/cores';
import { skeletonBytes } from '../../skeletons/file';
import type { Puppet } from '../../skeletons/puppet';
import { packPuppet } from '../../skeletons/sheet';

/** `path` leads from content/skeletons to its source, without the ending. */
export default onAnyCore(import.meta.url, async (path: string) => {
  const { default: puppet } = (await import(`../../skeletons/${path}`)) as { default: Puppet };
  const { file, sheet } = await packPuppet(puppet.make(), `${basename(path)}.webp`);
  return { file: skeletonBytes(file), sheet };
});
