import type { PanelContexts } from '../../../contracts/panels';
import type { ContractIdx } from '../../../contracts/rows';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { CHARACTERS } from '../../../data/constants/CHARACTERS';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { MUSIC } from '../../../data/constants/MUSIC';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { addUIButtonClick } from '../../../ui/helper/taps';

/**
 * Statistics events: a page of the scroll leads to the page of one character (the number of the page is added), or to
 * that of all.
 */
const EVENTS = { role: 37012, all: 37018 };
/** These characters only show while `b_version_open` contains their edition. */
const EDITIONS = [
  [ROLEIDX_NAME_MAP.HJTGZ, 1],
  [ROLEIDX_NAME_MAP.GZKC, 3],
] as const;

const PAGES = [1, 2, 3, 4, 5] as const;
type Page = (typeof PAGES)[number];
const ROLES = Object.keys(CHARACTERS).map(Number);

/** Each character has a button and two pictures. */
const NODES = Object.assign(
  numbered('cc_buttonRole', ROLES, 'UIButton'),
  numbered('cc_spriteRole', ROLES, 'Sprite'),
  numbered('cc_spriteRoleGray', ROLES, 'Sprite'),
  {
    ...numbered('cc_boxType', PAGES, 'Box'),
    ...numbered('cc_buttonType', PAGES, 'UIButton'),
    cc_buttonToRoleDetail: 'UIButton',
  } as const,
);

/** The picture scroll: all characters on five pages, in colour if they are unlocked. */
export class PanelCollectRoleEmaki extends withNodes(
  PanelBase<PanelContexts['PanelCollectRoleEmaki'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /** The page that is shown. */
  private collectType: Page = 1;

  override buildUi() {
    for (const page of PAGES) addUIButtonClick(this[`buttonType${page}`].node, () => this.showEmakiType(page));
    for (const index of ROLES) addUIButtonClick(this[`buttonRole${index}`]!.node, () => this.checkRoleDetail(index));
    for (const [index, edition] of EDITIONS) {
      this.pictureOf(index, true).parent!.visible = db.cop.b_version_open.includes(edition);
    }
    this.showEmakiType(this.context?.collectType ?? 1);
    this.registerMsg({ CONTRACT_UNLOCK: () => this.showEmakiType(this.collectType) });
    mgrSound.playMusic(MUSIC.contract);
  }

  private showEmakiType(shown: Page) {
    this.collectType = shown;
    for (const page of PAGES) {
      this[`boxType${page}`].visible = page === shown;
      this[`buttonType${page}`].node.getChildByName('spriteActive')!.setVisible(page === shown);
    }
    const rows = Object.values(db.get_role_contract_db_map()).filter(({ collectType }) => collectType === shown);
    for (const { contractIdx, collectImage, collectGrayImage } of rows) {
      const isUnlocked = mgrGame.isContractUnlock(contractIdx);
      this.pictureOf(contractIdx, isUnlocked).loadImage(isUnlocked ? collectImage : collectGrayImage);
      this.pictureOf(contractIdx, true).visible = isUnlocked;
      this.pictureOf(contractIdx, false).visible = !isUnlocked;
    }
  }
  private pictureOf(index: number, isUnlocked: boolean) {
    return this[`spriteRole${isUnlocked ? '' : 'Gray'}${index}`]!;
  }

  private checkRoleDetail(roleIdx: ContractIdx) {
    GameStatistics.statisCommonEvent(EVENTS.role + this.collectType, roleIdx);
    mgrAlert.openInstead(this, 'PanelCollectRoleDetail', { roleIdx });
  }
  on_click_buttonToRoleDetail() {
    GameStatistics.statisCommonEvent(EVENTS.all);
    mgrAlert.openInstead(this, 'PanelCollectRoleDetail', { collectType: this.collectType });
  }
  override on_click_buttonClose() {
    mgrAlert.openInstead(this, 'PanelCollectMain');
  }
}
