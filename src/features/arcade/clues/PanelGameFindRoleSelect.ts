import type { PanelContexts } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { randomGotArrayDatas } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { accuse } from './accuse';
import { Suspects } from './Suspects';

const OTHERS = 2;

const NODES = {
  ...numbered('cc_imageAnswer', [1, 2, 3], 'Sprite'),
  ...numbered('cc_buttonRole', [1, 2, 3], 'UIButton'),
  cc_buttonSure: 'UIButton',
} as const;

/** All clues are found. Now the player says whom they point to. */
export class PanelGameFindRoleSelect extends withNodes(PanelBase<PanelContexts['PanelGameFindRoleSelect']>, NODES) {
  private suspects: Suspects | null = null;

  private get stage() {
    return db.get_game_find_stage_db(this.context.stageId);
  }

  override buildUi() {
    const { stage } = this;
    if (!stage) return;
    const drawn = [...randomGotArrayDatas(stage.roleIds, OTHERS), stage.findRoleId];
    for (const [clue, node] of [this.imageAnswer1, this.imageAnswer2, this.imageAnswer3].entries()) {
      node.loadImage(stage.itemUrls[clue]);
    }
    const roleIds = randomGotArrayDatas(drawn, drawn.length);
    this.suspects = new Suspects([this.buttonRole1, this.buttonRole2, this.buttonRole3], roleIds, 0);
  }

  on_click_buttonSure() {
    const { stage, suspects } = this;
    if (stage && suspects) accuse(this, suspects.chosenRole, stage.findRoleId);
  }
  override on_click_buttonClose() {
    this.closeWith(() => _G.sendMsg('GAME_FIND_CLOSE'));
  }
}
