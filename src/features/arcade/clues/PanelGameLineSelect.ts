import type { PanelContexts } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { mgrSound } from '../../../core/sound/mgrSound';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import type { GameLineItemRow } from '../../../tables/arcade';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { accuse } from './accuse';
import { Suspects } from './Suspects';

const NODES = {
  cc_imageThing: 'Sprite',
  cc_labelHint: 'Label',
  cc_buttonVoice: 'UIButton',
  ...numbered('cc_buttonRole', [1, 2, 3], 'UIButton'),
  cc_buttonSure: 'UIButton',
} as const;

/** Somebody talks about herself. The player says which of the three it is. */
export class PanelGameLineSelect extends withNodes(PanelBase<PanelContexts['PanelGameLineSelect']>, NODES) {
  private answer!: GameLineItemRow;
  private suspects!: Suspects;

  override buildUi() {
    const rows = this.context.roleKeys.flatMap((key) => db.get_game_line_item_db(key) ?? []);
    if (rows.length === 0) return this.leave();
    this.answer = randomOne(rows)!;
    this.labelHint.text = this.answer.hint;
    this.imageThing.loadImage(this.answer.itemUrl);
    const buttons = [this.buttonRole1, this.buttonRole2, this.buttonRole3];
    const roleIds = rows.map(({ roleID }) => roleID);
    this.suspects = new Suspects(buttons, roleIds, 1);
    this.speak();
  }
  private speak() {
    mgrSound.playTalk(this.answer.voice);
  }

  on_click_buttonVoice() {
    this.speak();
  }
  on_click_buttonSure() {
    accuse(this, this.suspects.chosenRole, this.answer.roleID);
  }
  override on_click_buttonClose() {
    this.leave();
  }
  private leave() {
    this.closeWith(() => _G.sendMsg('GAME_FIND_CLOSE'));
  }
}
