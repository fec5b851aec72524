/*
 * Lets the player pick a favourite from the characters of the ranking table. A tap only changes
 * `selectRole` and redraws the marks; nothing is stored until she confirms. Confirming saves the
 * favourite, adds a dated entry to her answers and announces it by message, while closing only
 * reports the refusal.
 */
import type { ContractIdx } from '../../../../contracts/rows';
import { _G } from '../../../../core/_G';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { formatDate2 } from '../../../../core/tools/dates';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { host } from '../../../../platform';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { mgrAnniversary } from '../mgrAnniversary';
import { AnniversarReviewRoleItem } from './AnniversarReviewRoleItem';
import { ANSWER } from './answers';

const EVENT = 42004;

const NODES = {
  cc_listRole: listOf<AnniversarReviewRoleItem>(),
  cc_buttonSure: 'UIButton',
} as const;

/** A question of the review: who the player's favourite is. */
export class PanelAnniversarReviewRole extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  /** 0 is nobody, because the ranking leaves out the character with this index. */
  private selectRole: ContractIdx = 0;

  override buildUi() {
    const { listRole } = this;
    // The ranking table decides who can be chosen and in which order; its ids are contract
    // indices, which the items look up in the contract table.
    const roles = Object.values(db.get_anniversary_rank_db_map()).map(({ id }) => id);
    listRole.onItemCreate = () => fadeInEntry(new AnniversarReviewRoleItem({ fonClick: (role) => this.choose(role) }));
    listRole.onItemChange = (item, index) => {
      const role = roles[index]!;
      item.fillData(role, role === this.selectRole);
    };
    listRole.updateList(roles.length);
    GameStatistics.statisCommonEvent(EVENT, ANSWER.asked);
  }
  private choose(role: ContractIdx) {
    this.selectRole = role;
    // The items compare themselves with `selectRole`, so it must be set before they are redrawn;
    // the old mark then goes and the new one appears.
    this.listRole.updateItems();
  }

  on_click_buttonSure() {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(EVENT, ANSWER.given);
      // Without a tap on a character this stores 0.
      mgrAnniversary.playerLikeRoleId = this.selectRole;
      const time = formatDate2(host.now());
      mgrAnniversary.setPlayerQuestionnaireDataData({ time, desc: '记录下最喜欢的角色' });
      // Sent after both writes, so a receiver that reads the answers finds the new one.
      _G.sendMsg('ANNIVERSAR_SUR_CLICK');
    });
  }
  override on_click_buttonClose() {
    this.closeWith(() => GameStatistics.statisCommonEvent(EVENT, ANSWER.refused));
  }
}
