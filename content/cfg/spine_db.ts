/** Every figure of content/skeletons has its row. */
import type { SpineRow } from '../../src/tables/looks';
import type { TableContent } from '../../src/tables/registry';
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

export default Object.fromEntries(
  (await allSkeletons()).map((skeleton) => [skeleton.id, row(skeleton)]),
) satisfies TableContent<'spine_db'>;
