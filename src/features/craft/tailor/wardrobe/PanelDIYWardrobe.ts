import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import { typeOf } from '../../../../avatar/parts/outfits';
import { RoleOperate } from '../../../../avatar/showcase/RoleOperate';
import type { PanelContexts } from '../../../../contracts/panels';
import type { PartId } from '../../../../contracts/rows';
import type { PartMap } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrJumpPanel } from '../../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { frameFigure } from '../../../../render/camera/frameFigure';
import { vJumpOtherDragLeft } from '../../../../services/otherGames/vJumpOtherDragLeft';
import { JUMP_PANEL } from '../../../../tables/codes';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { fadeInEntry, playUiBackOutFrom } from '../../../../ui/effects/entrances';
import { playItemJumpFromTo } from '../../../../ui/effects/flights';
import { middleOf } from '../../../../ui/helper/places';
import { mgrDIY } from '../../garments/mgrDIY';
import { Atelier } from '../Atelier';
import { mgrMakeClothMain, SHOP_STAGE } from '../mgrMakeClothMain';
import { DIYWardrobeItem } from './DIYWardrobeItem';

/** The whole doll is visible between the title and the list. */
const ROOM = { above: 136, below: 286 };

const OTHER_GAMES = { slot: 18, height: 350 };
const TRIED_BY_OTHERS = 20207;

/** How far from their places the groups start, and when they start to move. */
const SLIDE = { top: -300, left: -300, bottom: 500, delay: 0.3, seconds: 0.3 };
const SCROLL = 0.1;

const NODES = {
  cc_touchNode: 'Sprite',
  cc_topNode: 'Sprite',
  cc_topLeftNode: 'Sprite',
  cc_btnBack: 'UIButton',
  cc_buttonSwitch: 'UIButton',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_bottomNode: 'Sprite',
  cc_scrollView: listOf<DIYWardrobeItem>(),
  cc_buttonSummit: 'UIButton',
} as const;

/** The handmade wardrobe: the garments that the player has painted, tried on and worn. */
export class PanelDIYWardrobe extends withNodes(PanelBase3D<PanelContexts['PanelDIYWardrobe'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly modelDataArr = Object.values(db.get_make_clothes_model_db_map());
  /** The garment that is tried on. */
  private selectedPartId: PartId | null = null;
  /** The clothes of another character, who tries on garments instead of the player's doll. */
  private outfit: PartMap | null = null;
  avatar: RoleAvatar | null = null;

  override addPreloadRes(loader: ResLoader) {
    Atelier.addPreloadRes(loader);
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
  }

  override buildUi() {
    this.own(new Atelier(this, 'ResultCamera'));
    frameFigure(this.camera, { top: _G.top + ROOM.above, bottom: _G.bottom - ROOM.below });
    this.showAvatar();
    // At the end, not at the start, because an ad that ends between two visits counts for the next one.
    this.own({ dispose: () => mgrMakeClothMain.setAdvSus([]) });
    this.buttonSummit.node.visible = false;
    this.fillList();
    this.slideIn();
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
    if (this.context?.bFromResult) mgrSound.playTalk('diy__11');
    this.registerMsg({ SET_PARTS: ({ parts }) => this.changeCharacter(parts ?? null) });
  }
  private showAvatar() {
    const avatar = new RoleAvatar(null, (loaded) => loaded.playZaYang());
    this.avatar = this.own(this.scene3DBack.root.addChild(avatar));
    this.own(new RoleOperate(this.touchNode, avatar));
  }

  private fillList() {
    this.scrollView.onItemCreate = () => fadeInEntry(new DIYWardrobeItem((partId) => this.choose(partId)));
    this.scrollView.onItemChange = (item, index) => {
      const garment = this.modelDataArr[index]!;
      item.refreshItem(garment, garment.itemId === this.selectedPartId);
    };
    this.scrollView.updateList(this.modelDataArr.length);
  }
  private slideIn() {
    const { top, left, bottom, delay, seconds } = SLIDE;
    playUiBackOutFrom(this.topNode, 0, top, delay);
    playUiBackOutFrom(this.topLeftNode, left);
    playUiBackOutFrom(this.bottomNode, 0, bottom, delay);
    this.scheduleOnce(delay + seconds, () => this.welcomeGarment());
  }
  /** The list scrolls to a new garment, which then flies to its place there. */
  private welcomeGarment() {
    const partId = this.context?.partId;
    const place = this.modelDataArr.findIndex(({ itemId }) => itemId === partId);
    if (!partId || place < 0) return;
    this.scrollView.centerTo(place, SCROLL);
    this.scheduleOnce(2 * SCROLL, () => {
      const icon = this.scrollView.getItem(place)?.icon;
      if (icon) playItemJumpFromTo(partId, _G.center, middleOf(icon));
    });
  }

  private choose(partId: PartId) {
    if (!mgrDIY.getPartModelId(partId)) return this.offerWorkshop();
    if (!this.avatar?.isInit) return;
    this.selectedPartId = this.selectedPartId === partId ? null : partId;
    this.avatar.dress(this.look(), this.selectedPartId !== null);
    this.scrollView.updateItems();
    this.buttonSummit.node.visible = this.selectedPartId !== null;
  }
  /**
   * The doll's clothes, with the garment that is tried on instead of her own. An ornament on her own garment is also
   * removed.
   */
  private look(): PartMap {
    const clothes = mgrPart.checkDefaultParts(this.outfit ?? mgrPart.partsWear);
    const garment = this.selectedPartId;
    return garment ? { ...clothes, [typeOf(garment)!]: garment } : clothes;
  }
  private offerWorkshop() {
    mgrAlert.alertDialog({
      desc: '还没有喷绘这件衣服哦，快去喷绘吧！',
      confirm: () => this.goToShop(),
      confirmText: '去喷绘',
      cancelText: '算了',
    });
  }
  /** Another character tries on garments, or the player's doll wears something new. The chosen garment stays on. */
  private changeCharacter(parts: PartMap | null) {
    this.outfit = parts;
    if (!this.avatar?.isInit) return;
    this.avatar.dress(this.look());
    this.avatar.playIdle();
    this.avatar.playZaYang();
  }

  on_click_buttonSummit() {
    if (!this.selectedPartId) return;
    mgrPart.setWearPart(this.selectedPartId);
    mgrAlert.alertDialog('恭喜你穿上了当前衣服！');
  }
  on_click_buttonSwitch() {
    GameStatistics.statisCommonEvent(TRIED_BY_OTHERS);
    GameStatistics.statisOnStageEnd(SHOP_STAGE);
    mgrAlert.openPanelLoading('PanelMakeClothContract');
  }
  on_click_btnBack() {
    this.goToShop();
  }
  private goToShop() {
    mgrJumpPanel.jumpTo(JUMP_PANEL.MAKE_CLOTHES, () => this.close(), { bBack: true });
  }
}
