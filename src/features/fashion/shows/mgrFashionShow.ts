import type { ContractIdx } from '../../../contracts/rows';
import { registry } from '../../../core/registry';
import { randomOne } from '../../../core/tools/picks';
import { charactersInTableOrder } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { CastManager } from '../../../hub/cast/CastManager';
import { mgrGame } from '../../../hub/game/mgrGame';
import type { FashionShowResultAnimationRow } from '../../../tables/fashion-show';

/** The runway duel and the quiz show. */
export class mgrFashionShow extends CastManager {
  /** Draws the opponent, who may be a character that the player has not collected. */
  static getEnemyRoleIdx(own: ContractIdx | null = mgrGame.contractIndex): ContractIdx | null {
    return randomOne(charactersInTableOrder().filter((idx) => idx !== own));
  }
  /** How a winner dances with her partner. If she has none, a random one comes. */
  static getNpcDataByRoleIdx(idx: ContractIdx): Readonly<FashionShowResultAnimationRow> | null {
    const dances = Object.values(db.get_fashion_show_result_animation_db_map());
    const partner = db.get_role_contract_db(idx)?.fashionShowNpcId;
    return dances.findLast(({ npcId }) => npcId === partner) ?? randomOne(dances);
  }
}

registry.mgrFashionShow = mgrFashionShow;
declare module '../../../core/registry' {
  interface Registry {
    mgrFashionShow: typeof mgrFashionShow;
  }
}
