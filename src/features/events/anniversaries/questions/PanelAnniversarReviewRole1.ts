/*
 * Offers the characters as a list and passes the chosen role id to the `fOnSure` callback of the
 * context, together with whether the whole list was already unlocked. A tap updates the large
 * picture, the marks and the buttons. The item prefab is requested for preloading, and `canStand`
 * depends on it being available.
 */
import type { PanelContexts } from '../../../../contracts/panels';
import type { RoleId } from '../../../../contracts/rows';
import { mgrRes } from '../../../../core/load/mgrRes';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry } from '../../../../ui/effects/entrances';
import { TWO_ANNIVERSARY_ROLE } from '../mgrTwoAnniversary';
import { AnniversarReviewRoleItem1 } from './AnniversarReviewRoleItem1';

/** From this index on, contracts are powers and the deer. */
const POWERS = 100;

const NODES = {
  cc_spriteRoleIcon: 'Sprite',
  cc_listRole: listOf<AnniversarReviewRoleItem1>(),
  cc_buttonSure: 'UIButton',
  cc_buttonSure2: 'UIButton',
  cc_spriteTip: 'Sprite',
  cc_buttonClose: 'UIButton',
} as const;

/** The question at the end of the second review: whose chip the player wants. */
export class PanelAnniversarReviewRole1 extends withNodes(
  PanelBase<PanelContexts['PanelAnniversarReviewRole1']>,
  NODES,
) {
  override openAndCloseAnimEnabled = false;
  /**
   * Field initializers run in order: `roles` filters this array, and `allUnlocked` needs both, so
   * the three must stay in this sequence.
   */
  private readonly contracts = Object.values(db.get_role_contract_db_map());
  /** Everybody except the anniversary's own character. */
  private readonly roles = this.contracts
    .filter(({ contractIdx }) => contractIdx < POWERS && contractIdx !== TWO_ANNIVERSARY_ROLE)
    .map(({ roleId }) => roleId);
  /**
   * Only the characters in the list count. Otherwise the powers would always be missing, and the choice would lead
   * nowhere.
   */
  private readonly allUnlocked = this.roles.every((role) => this.isOwned(role));
  /**
   * The initial value counts as no choice, so `showButtons` hides both confirm buttons until a
   * character is tapped.
   */
  private selectRole: RoleId = '';

  private isOwned(role: RoleId) {
    // Contracts can share a role id; the last one in the table then decides whether she counts as
    // unlocked.
    const contract = this.contracts.findLast(({ roleId }) => roleId === role);
    return contract !== undefined && mgrGame.isContractUnlock(contract.contractIdx);
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(AnniversarReviewRoleItem1.RESOURCE);
  }
  /** The player cannot leave before she has chosen, so the panel needs its list. */
  protected override get canStand() {
    // `tryLoadRes` gives null while the prefab is not available, and then the panel does not
    // qualify.
    return mgrRes.tryLoadRes(AnniversarReviewRoleItem1.RESOURCE) !== null;
  }
  override buildUi() {
    const { listRole } = this;
    listRole.onItemCreate = () => fadeInEntry(new AnniversarReviewRoleItem1({ fonClick: (role) => this.choose(role) }));
    listRole.onItemChange = (item, index) => {
      const role = this.roles[index]!;
      item.fillData(role, role === this.selectRole, this.isOwned(role));
    };
    listRole.updateList(this.roles.length);
    this.showButtons();
  }
  private choose(role: RoleId) {
    this.selectRole = role;
    const row = db.get_role_db(role);
    // The large picture has its own position for each character; without a row it goes to 0, 0.
    const [x, y] = row?.posSclectRole ?? [0, 0];
    this.spriteRoleIcon.loadImage(row?.image);
    this.spriteRoleIcon.pos(x, y);
    // Both refreshes read `selectRole`, so they come after the assignment above.
    this.showButtons();
    this.listRole.updateItems();
  }
  private showButtons() {
    const { selectRole, allUnlocked } = this;
    const isChosen = selectRole !== '';
    const isOwned = isChosen && this.isOwned(selectRole);
    // At most one of these three nodes is visible. With everybody unlocked, any choice shows
    // `buttonSure2`. Otherwise an owned character shows only the tip and cannot be confirmed, and
    // one who is not owned shows `buttonSure`.
    this.buttonSure2.node.visible = isChosen && allUnlocked;
    this.spriteTip.visible = !allUnlocked && isOwned;
    this.buttonSure.node.visible = isChosen && !allUnlocked && !isOwned;
  }

  on_click_buttonSure() {
    this.confirm();
  }
  on_click_buttonSure2() {
    this.confirm();
  }
  private confirm() {
    const { fOnSure } = this.context;
    // `allUnlocked` was worked out when the panel was created, so the callback gets the same value
    // that chose the button.
    this.closeWith(() => fOnSure(this.selectRole, this.allUnlocked));
  }
}
