import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../contracts/panels';
import type { ItemId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { STAFFID_NAME_MAP } from '../../../data/constants/collectIds';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { MUSIC } from '../../../data/constants/MUSIC';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Vector3 } from '../../../platform';
import { distanceFor } from '../../../render/camera/distanceFor';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrCollect } from '../mgrCollect';
import { shareOf } from '../showChipCount';
import { callStaff } from './callStaff';
import { collectStaffItem } from './collectStaffItem';
import { progressOfStaff } from './progress';

const ENTRY = { width: 133, y: 18.5, height: 166 };
const FIELD_OF_VIEW = 25;
const CAMERA_DISTANCE = 8;
/** Statistics event: the player looks for the first staff. The numbers of the others follow, in their order. */
const LOOKS_FOR = 37007;
const STAFF_ORDER: readonly ItemId[] = Object.values(STAFFID_NAME_MAP).sort();

const NODES = {
  cc_scrollView: 'ScrollView',
  cc_scrollContent: 'Box',
  cc_buttonEntry: 'UIButton',
  cc_imageEntryIcon: 'Image',
  cc_spriteProgress: 'Box',
  cc_barMask: 'UIBarMask',
  cc_labelProgress: 'Label',
  cc_buttonCall: 'UIButton',
  cc_labelStaffName: 'Label',
} as const;

/** The staves that the player can collect, each held by its character. */
export class PanelCollectStaffDetail extends withNodes(
  PanelBase3D<PanelContexts['PanelCollectStaffDetail'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly staffIds: readonly ItemId[] = Object.keys(db.get_collect_staff_db_map()).sort();
  private staffItems: readonly collectStaffItem[] = [];
  private avatar!: RoleAvatar;
  private selectedIndex = Math.max(0, this.staffIds.indexOf(mgrCollect.getCollectStaffId() ?? ''));

  private get selectedId() {
    return this.staffIds[this.selectedIndex]!;
  }
  override addPreloadRes(loader: ResLoader) {
    loader.addPrefab2D(collectStaffItem.RESOURCE);
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    mgrPart.addPartResList([this.selectedId], loader);
  }

  override buildUi() {
    this.createScene3DBack(1, FIELD_OF_VIEW, new Vector3(0, 1, distanceFor(CAMERA_DISTANCE)));
    const { staffIds } = this;
    this.staffItems = staffIds.map((staffId, index) => this.createEntry(staffId, index));
    Object.assign(this.scrollContent, { width: ENTRY.width * staffIds.length, height: ENTRY.height });

    const stand = (avatar: RoleAvatar) => {
      avatar.playAnimation(MODEL_ANIM.MAIN_IDLE);
      avatar.playZaYang();
    };
    this.avatar = this.scene3DBack.root.addChild(new RoleAvatar(null, stand));
    this.avatar.transform.localPositionY = 0.35;

    this.onClickStaff(this.selectedIndex);
    this.scrollView.centerOn({ x: ENTRY.width * (this.selectedIndex + 0.5), y: 0 });
    if (this.context?.doJump && !models.mItem.isOwned(this.selectedId)) {
      mgrJumpPanel.tryAlertJumpToUnlockStaff(this.selectedId);
    }
    mgrSound.playMusic(MUSIC.suits);
    const refresh = () => this.onClickStaff(this.selectedIndex);
    this.registerMsg({ ITEM_CHANGE: refresh, ITEM_CHIP_COUNT_CHANGE: refresh });
  }
  private createEntry(staffId: ItemId, index: number) {
    const entry = this.own(new collectStaffItem(staffId));
    entry.setParent(this.scrollContent);
    entry.setPosition(ENTRY.width * index, ENTRY.y);
    entry.callIfLoaded(() => addScrollViewClick(entry.node, () => this.onClickStaff(index)));
    return entry;
  }

  private onClickStaff(index: number) {
    this.selectedIndex = index;
    const staffId = this.selectedId;
    for (const [place, entry] of this.staffItems.entries()) entry.isFocus = place === index;
    this.showInHand(staffId);

    const isOwned = models.mItem.isOwned(staffId);
    this.buttonCall.node.visible = isOwned;
    this.buttonEntry.node.visible = !isOwned;
    this.spriteProgress.visible = !isOwned;
    const progress = progressOfStaff(staffId);
    this.labelStaffName.text = db.get_item_db(staffId)?.name ?? '';
    this.labelProgress.text = progress.join('/');
    this.barMask.progress = shareOf(progress);
    this.imageEntryIcon.skin = db.get_collect_staff_db(staffId)?.entryIcon ?? '';
  }
  private showInHand(staffId: ItemId) {
    const { avatar } = this;
    avatar.whenReady(() => {
      if (this.selectedId === staffId) avatar.setPart(staffId);
    });
  }

  on_click_buttonEntry() {
    GameStatistics.statisCommonEvent(LOOKS_FOR + STAFF_ORDER.indexOf(this.selectedId));
    mgrJumpPanel.tryAlertJumpToUnlockStaff(this.selectedId);
  }
  on_click_buttonCall() {
    callStaff(this.selectedId, this);
  }
  override on_click_buttonClose() {
    mgrAlert.openInstead(this, 'PanelCollectMain');
  }
}
