import type { TableContent } from '../../src/tables/registry';

/** Plays as it was made; code says which animation. */
const plain = { aniMode: 0, skin: 'normal', scaleX: 1, scaleY: 1, timeScale: 1 } as const;

export default {
  qieping: { id: 'qieping', skeletonData: 'res/ui/curtain.sk', ...plain },
} satisfies TableContent<'spine_db'>;
