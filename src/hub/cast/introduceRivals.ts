import type { ContractIdx } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { DESIGN } from '../../core/DESIGN';
import { OPTION, PROP, tween } from '../../core/motion/tween';
import { roleOf } from '../../data/tables/characters';
import type { Sprite } from '../../platform';
import type { PanelBase } from '../../ui/base/PanelBase';
import { playUiBackOutFrom } from '../../ui/effects/entrances';
import { whenInFront } from '../game/afterGame';

const SECONDS = { slide: 0.7, grow: 0.4, stay: 0.8 };

interface Nodes {
  readonly spriteMyRole: Sprite;
  readonly spriteEnemyRole: Sprite;
  readonly spriteVS: Sprite;
}
interface Rivals {
  readonly myRoleIdx: ContractIdx;
  readonly enemyRoleIdx: ContractIdx;
}

export const portraitOf = (character: ContractIdx) => roleOf(character)?.image ?? '';

/**
 * The player's character and her opponent come in from outside the screen, hers from `mySide`. Then "VS" grows between
 * them.
 */
export function introduceRivals(
  panel: PanelBase & Nodes,
  { myRoleIdx, enemyRoleIdx }: Rivals,
  mySide: 1 | -1,
  shown: Done,
) {
  const { spriteMyRole, spriteEnemyRole, spriteVS } = panel;
  spriteMyRole.loadImage(portraitOf(myRoleIdx));
  spriteEnemyRole.loadImage(portraitOf(enemyRoleIdx));
  playUiBackOutFrom(spriteMyRole, mySide * DESIGN.width, 0, 0, SECONDS.slide);
  playUiBackOutFrom(spriteEnemyRole, -mySide * DESIGN.width, 0, 0, SECONDS.slide);
  Object.assign(spriteVS, PROP.SCALE0);
  tween(spriteVS)
    .delay(SECONDS.slide)
    .to(SECONDS.grow, PROP.SCALE1, OPTION.BACK_OUT)
    .delay(SECONDS.stay)
    .call(() => whenInFront(panel, shown))
    .start();
}
