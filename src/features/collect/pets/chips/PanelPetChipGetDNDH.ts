/*
 * Shows how many of the fox's chips the player holds, with a text that depends on where she came
 * from. The context picks the text when the panel is built. Opening, closing and leaving for the
 * room are each reported to the statistics.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { PETID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { JUMP_PANEL } from '../../../../tables/codes';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { chipsOfPet } from '../../chips';
import { CHIP_NODES, showPetChips } from './shownChips';

/** Statistics events: the panel opens (0) or closes (1), and the player goes to the room. */
const EVENTS = { panel: 36001, toRoom: 36002 };

/**
 * `withNodes` offers these as fields without the `cc_`: `cc_nodeGet` becomes `this.nodeGet`.
 */
const NODES = {
  ...CHIP_NODES,
  cc_nodeGet: 'Sprite',
  cc_buttonDressUpRoom: 'UIButton',
  cc_nodeDressUpRoomTips: 'Sprite',
  cc_nodeTestTips: 'Sprite',
} as const;

/** The chips of the fox, and where they are won. */
export class PanelPetChipGetDNDH extends withNodes(PanelBase<PanelContexts['PanelPetChipGetDNDH'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    // Without a context both flags are false, and only `nodeGet` shows. Either flag hides it and
    // shows its own tips instead.
    const { bDressUpRoom = false, bTest = false } = this.context ?? {};
    showPetChips(this, chipsOfPet(PETID_NAME_MAP.DNDH)[0]);
    this.nodeGet.visible = !bDressUpRoom && !bTest;
    this.nodeDressUpRoomTips.visible = bDressUpRoom;
    this.nodeTestTips.visible = bTest;
    GameStatistics.statisCommonEvent(EVENTS.panel, 0);
  }

  override on_click_buttonClose() {
    GameStatistics.statisCommonEvent(EVENTS.panel, 1);
    this.close();
  }
  /**
   * Reported under 36002, not as a closing under 36001.
   */
  on_click_buttonDressUpRoom() {
    GameStatistics.statisCommonEvent(EVENTS.toRoom, 1);
    this.closeWith(() => mgrJumpPanel.jumpTo(JUMP_PANEL.DRESS_UP_ROOM));
  }
}
