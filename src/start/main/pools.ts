/** What the game keeps for reuse, and how many for each key. */
import { _G } from '../../core/_G';
import { KeptFiles } from '../../core/load/KeptFiles';
import { PoolManager } from '../../core/pool/PoolManager';
import type { Pooled } from '../../core/pool/PoolStack';
import { Timer } from '../../core/Timer';
import { db } from '../../data/tables/db';
import type { ClassOf } from '../../platform';
import { GModel } from '../../render/models/GModel';
import { Model } from '../../render/models/Model';
import { Particle } from '../../render/models/Particle';
import { ReusePrefab } from '../../ui/base/ReusePrefab';
import { ReuseSprite } from '../../ui/effects/ReuseSprite';
import { SpriteSheet } from '../../ui/effects/SpriteSheet';
import { Spine } from '../../ui/spine/Spine';
import { CoinCount } from '../../ui/widgets/CoinCount';
import { DropIcon } from '../../ui/widgets/DropIcon';

export function registerPools() {
  const pools: readonly (readonly [ClassOf<Pooled>, number])[] = [
    [Model, 30],
    [Spine, 50],
    [Particle, 100],
    [SpriteSheet, 10],
    [GModel, 30],
    [DropIcon, 20],
    [CoinCount, 20],
    [ReuseSprite, 20],
    [ReusePrefab, 20],
  ];
  for (const [type, count] of pools) _G.poolManager.register(type, count);
}

/** Whatever the player looks at, and however long she stays, the pictures keep to their budget. */
export function watchMemory() {
  Timer.callLoop(1, () => {
    KeptFiles.forgetUsed();
    _G.poolManager.autoReleaseRes(PoolManager.memoryBudget);
  });
}

/** The channel says which pools may be emptied when memory runs short. Once allowed, this is never revoked. */
export function applyMemorySwitches() {
  const groups = [[Model, GModel, Particle], [Spine], [ReusePrefab]];
  // A doll in the pool still holds the pictures of its last outfit, and a closed screen its own.
  const withPictures: readonly ClassOf<Pooled>[] = [GModel, ReusePrefab];
  for (const [index, types] of groups.entries()) {
    if (db.cop.temp_ks_memory_opt_switchs[index] !== 1) continue;
    for (const type of types) {
      _G.poolManager.setAutoRelease(type);
      if (withPictures.includes(type)) _G.poolManager.emptiedBetweenGames.add(type);
    }
  }
}
