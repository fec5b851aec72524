/*
 * Shows one part of the room's list and turns taps into messages. A tap on a part that may be worn
 * sends UI_SELECT_PART to the listening entries: the one holding that part toggles, the others
 * drop their mark. Putting on and taking off go out as SET_PART and REMOVE_PART, with the entry
 * itself as the payload. An entry can be given another part later, so setData must renew whatever
 * depends on the part, and resetState derives the badges from the menu data.
 */
import { mgrPart } from '../../avatar/parts/mgrPart';
import type { GuideNode } from '../../contracts/guide';
import type { ItemRow, PartId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { Logger } from '../../core/Logger';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import { iconOf } from '../../data/tables/items';
import { mgrAlert } from '../../hub/mgrAlert';
import { timer } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { loadTagIconWithPart } from '../../ui/helper/icons';
import { addToggleClick } from '../../ui/helper/taps';
import type { RoomLook } from '../RoomLook';
import { offerPart, startTrial } from '../trials/offers';
import type { PartMenu } from './NestedMenu';
import { playPop } from './playPop';

/** Where the text stands on the ribbon: beside the ad mark, or alone. */
const BESIDE_FLAG = { x: 34, width: 64 };
const ALONE = { x: 4, width: 94 };

const WORN = 0;
const NOT_WORN = 1;

/**
 * Parts whose entry setData registers with the guide, under the name given here.
 */
const GUIDE_NODES: Readonly<Record<PartId, GuideNode>> = {
  '18024': 'PanelRoom.part18024',
  '19011': 'PanelRoom.part19011',
  '23003': 'PanelRoom.part23003',
};

const NODES = {
  cc_icon: 'Sprite',
  cc_used: 'Sprite',
  cc_lock: 'Sprite',
  cc_cost: 'Sprite',
  cc_tag1: 'Sprite',
  cc_tag2: 'Sprite',
  cc_adv: 'Sprite',
  cc_spriteAdFlag: 'Image',
  cc_labelAdFlag: 'Label',
  cc_tuijian: 'Sprite',
  cc_stageFree: 'Sprite',
} as const;

/** A part in the room's list. A tap puts it on or takes it off; for a locked part, a tap shows how to get it. */
export class RoomPartItem extends withNodes(ViewBase<RoomLook>, NODES) {
  static readonly RESOURCE = 'res/prefab/RoomPartItem.json';

  menu!: PartMenu;
  partId: PartId = '';
  partDb: Readonly<ItemRow> | undefined;
  state: typeof WORN | typeof NOT_WORN = NOT_WORN;

  override onCreateComplete() {
    if (db.cop.b_replace_ad_icon === 1) this.spriteAdFlag.skin = 'res/ui/pnl_room/ad_cion.png';
    addToggleClick(this.resNode, () => this.onClick());
  }
  private listen() {
    this.registerMsg({
      UI_SELECT_PART: (partId) => this.onSelect(partId),
      // Unlike a selection, this never toggles: a part that is worn already is put on once more.
      PAINT_FINISH: (partId) => {
        if (partId !== this.partId) return;
        _G.sendMsg('PLAY_ZANTONG_ANIM');
        this.putOn();
      },
      // When another part is taken off, the default part is worn again.
      UPDATE_UNUSED: () => {
        if (this.context.isDefault(this.partId)) this.setWorn(true);
      },
    });
  }

  setData(menu: PartMenu) {
    this.callIfLoaded(() => {
      // An entry listens only once it holds a part, because short lists leave some entries empty.
      if (!this.menu) this.listen();
      // Set only after the check above, which would otherwise never start the listening, and
      // before resetState, which reads it.
      this.menu = menu;
      this.partId = menu.data.partId;
      this.partDb = db.get_item_db(this.partId);
      this.icon.loadImage(this.partDb?.icon);
      this.tuijian.visible = menu.data.bTuiJian;
      loadTagIconWithPart(this.partId, this.tag1, this.tag2);
      this.resetState();
      const guideNode = GUIDE_NODES[this.partId];
      if (guideNode) registry.mgrGuide.registerGuideNode(guideNode, this.resNode, true);
    });
  }
  /**
   * At most one of adv, cost and lock shows, and none for a part that is owned or lent. A locked
   * part with a costItem shows the cost, but if bAdv is set as well, it shows only the adv mark.
   */
  resetState() {
    const { bTryStage, owned, bAdv } = this.menu.data;
    const { costItem, bAdvGet } = this.partDb ?? {};
    const isLocked = !bTryStage && !owned;
    this.setWorn(this.context.isWorn(this.partId));
    this.adv.visible = isLocked && bAdv;
    this.cost.visible = isLocked && !bAdv && !!costItem;
    this.lock.visible = isLocked && !bAdv && !costItem;
    if (this.cost.visible) this.cost.loadImage(iconOf(costItem));
    const needsAd = bAdvGet || !mgrPart.isFreeTryPart;
    this.spriteAdFlag.visible = needsAd;
    Object.assign(this.labelAdFlag, needsAd ? BESIDE_FLAG : ALONE);
    if (bAdvGet) this.labelAdFlag.text = '免费';
    else this.labelAdFlag.text = needsAd ? '试用' : '免费试用';
  }
  /**
   * Changes only what the entry shows and sends nothing, so a mark can be corrected without
   * another SET_PART.
   */
  private setWorn(isWorn: boolean) {
    this.state = isWorn ? WORN : NOT_WORN;
    this.used.visible = isWorn;
    this.stageFree.visible = this.menu.data.bTryStage && !isWorn;
  }

  private onClick() {
    Logger.log('点击了部件 partId =', this.partId);
    const { bTryStage, owned, bAdv } = this.menu.data;
    if (owned || bTryStage) _G.sendMsg('UI_SELECT_PART', this.partId);
    else if (bAdv) startTrial(this.partId);
    else if (this.cost.visible) offerPart(this.partId);
    else mgrAlert.alertText('赶紧收集部件吧~');
  }

  /** Toggles this part if it was selected. If another part was selected, this one loses its mark. */
  private onSelect(partId: PartId) {
    // If A is worn and B is tapped, A's entry only loses its mark and sends no REMOVE_PART, while
    // B's entry sends SET_PART. A tap on a worn default part changes nothing.
    if (partId !== this.partId) this.setWorn(false);
    else if (this.state === NOT_WORN) this.putOn();
    else if (!this.context.isDefault(partId)) this.takeOff();
  }
  private putOn() {
    this.setWorn(true);
    this.adv.visible = false;
    this.lock.visible = false;
    playPop(this.resNode);
    _G.sendMsg('SET_PART', this);
  }
  private takeOff() {
    this.setWorn(false);
    _G.sendMsg('REMOVE_PART', this);
    timer.frameOnce(1, this, () => _G.sendMsg('UPDATE_UNUSED'));
  }
}
