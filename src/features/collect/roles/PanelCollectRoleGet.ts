import type { PanelContexts } from '../../../contracts/panels';
import { ResLoader } from '../../../core/load/ResLoader';
import { registry } from '../../../core/registry';
import { CHARACTERS } from '../../../data/constants/CHARACTERS';
import { db } from '../../../data/tables/db';
import { callCharacter } from '../../../hub/game/callCharacter';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { ruleOf } from '../boards/roleBoards';
import { ChipSourcePanel, FOR_AD_OR_DIAMONDS } from '../ChipSourcePanel';
import { type Chips, chipsOfRole } from '../chips';
import { mgrCollect } from '../mgrCollect';
import { ROLEIDX_DICT } from './roleSources';

/** Shows where a character's chips are won, and leads there. A player who has all of them calls her here. */
export class PanelCollectRoleGet extends ChipSourcePanel<PanelContexts['PanelCollectRoleGet']> {
  /** @public For code that loads the panel in advance. */
  static getResLoader() {
    const loader = new ResLoader('PanelCollectRoleGet');
    loader.addPrefab2D('res/ui/PanelCollectRoleGet.json');
    return loader;
  }

  override buildUi() {
    const { roleIdx } = this.context;
    const row = db.get_role_contract_db(roleIdx);
    const chips = chipsOfRole(roleIdx);
    const source = ROLEIDX_DICT[roleIdx];
    const note = this.hasPrice(chips) ? FOR_AD_OR_DIAMONDS : source?.note;
    this.showSource(source && { ...source, note }, row?.chipId, chips, row?.name);
  }
  /** Whether the chip must be paid for after the game, with an ad or diamonds. */
  private hasPrice([held]: Chips) {
    const { roleIdx } = this.context;
    const isOffered = !!CHARACTERS[roleIdx]?.ad && mgrCollect.lacksChipsOfRole(roleIdx);
    return isOffered && held >= (ruleOf(roleIdx).freeBelow ?? 0);
  }

  on_click_buttonGo() {
    const { roleIdx } = this.context;
    const source = ROLEIDX_DICT[roleIdx];
    if (!source) return;
    const [held, needed] = chipsOfRole(roleIdx);
    if (held >= needed) return callCharacter(this, roleIdx);
    if (source.isLesson && registry.mgrClassRoom.isUsedUp()) return;
    mgrJumpPanel.jumpTo(source.jump, null, source.context);
  }
}
