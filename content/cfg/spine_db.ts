/** Every figure of content/skeletons has its row. */
import type { SpineRow } from '../../src/tables/looks';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { allSkeletons, type FoundSkeleton, isPuppet } from '../skeletons/all';
import { skeletonFile } from '../skeletons/file';

function row({ id, path, source }: FoundSkeleton): SpineRow {
  const skins = isPuppet(source) ? (source.skins ?? ['normal']) : Object.keys(source.skins);
  const opening = isPuppet(source) ? source.opening : undefined;
  return {
    id,
    skeletonData: skeletonFile(path),
    aniMode: skins.length > 1 ? 1 : 0,
    skin: skins[0]!,
    scaleX: 1,
    scaleY: 1,
    timeScale: 1,
    ...(opening && { anim: opening, loop: true }),
  };
}

export default byId((await allSkeletons()).map(row)) satisfies TableContent<'spine_db'>;
