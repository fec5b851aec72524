/*
 * Builds a full-screen page with a doll, a list of titles of one type and buttons to wear, take
 * off or go and get the selected one. Subclasses choose the type and create the rows. The selected
 * id is the shared state: taps change it, and `refresh` derives the rows, buttons, banner and doll
 * animation from it.
 */
import { Showcase } from '../../../avatar/showcase/Showcase';
import type { ItemId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { ANIMATION_DB_ID } from '../../../data/constants/resourceIds';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { TitleBanner } from '../../../hub/main/TitleBanner';
import { mgrAlert } from '../../../hub/mgrAlert';
import { frameFigure } from '../../../render/camera/frameFigure';
import type { RoleHouseStageTitleRow } from '../../../tables/role-house';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';
import type { TitleItem } from './TitleItem';

const FIELD_OF_VIEW = 25;
/** The space for the doll, between her title and the list. */
const ROOM = { above: 144, below: 306 };
const EFFECT_SCALE = 0.7;

const NODES = {
  cc_imageTitle: 'Sprite',
  cc_btnClose: 'UIButton',
  cc_scroll: listOf<TitleItem>(),
  cc_buttonWear: 'UIButton',
  cc_buttonLeave: 'UIButton',
  cc_buttonGo: 'UIButton',
} as const;

/** Shows the player's titles above the doll. She can wear one or none. */
export abstract class TitleWardrobe extends withNodes(PanelBase3D, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected abstract readonly type: RoleHouseStageTitleRow['type'];
  /**
   * This is the title being looked at, which need not be owned or worn. It is empty only if
   * nothing is worn and the list has no titles.
   */
  protected selectedTitleId: ItemId = '';
  private showcase!: Showcase;
  private readonly banner = new TitleBanner(this, EFFECT_SCALE);

  protected abstract makeItem(choose: (titleId: ItemId) => void): TitleItem;
  /** Shows how to get the chosen title. */
  protected showWay(isOwned: boolean) {
    this.buttonGo.node.visible = !isOwned;
  }

  override addPreloadRes(loader: ResLoader) {
    Showcase.addPreloadRes(loader);
    loader.addAnimationId(ANIMATION_DB_ID.chenghao_chenghao);
  }
  override buildUi() {
    // The doll must come first, because `showTitles` ends in a refresh that uses `showcase`.
    this.showDoll();
    this.showTitles();
    this.registerMsg({ ROLE_HOUSE_WEAR_TITLE_CHANGE: () => this.refresh() });
  }
  private showDoll() {
    this.showcase = this.own(new Showcase(this, { fieldOfView: FIELD_OF_VIEW }));
    frameFigure(this.camera, { top: _G.top + ROOM.above, bottom: _G.bottom - ROOM.below });
    this.showcase.avatar.playZaYang();
    this.createScene3DEffect();
  }

  /** The player's own titles come first. */
  private showTitles() {
    // Gives 0 for an owned title and 1 for a lacking one, so that subtracting sorts owned ones
    // first. An owned title with order 9 comes before a lacking one with order 2, and `order`
    // decides only within each group.
    const lacks = ({ id }: { id: ItemId }) => Number(!models.mItem.isOwned(id));
    const titles = Object.values(db.get_role_house_stage_title_db_map())
      .filter(({ type }) => type === this.type)
      .sort((one, other) => lacks(one) - lacks(other) || one.order - other.order);
    this.scroll.onItemCreate = () => fadeInEntry(this.makeItem((titleId) => this.choose(titleId)));
    this.scroll.onItemChange = (item, index) => {
      const title = titles[index]!;
      item.refreshItem(title, title.id === this.selectedTitleId);
    };
    // Starts at the worn title, even if it is of another type and so not in this list. With none
    // worn, the first sorted title is selected.
    this.selectedTitleId = mgrRoleHouseStage.getWearTitleId() || (titles[0]?.id ?? '');
    this.refresh();
    this.scroll.updateList(titles.length);
  }
  private choose(titleId: ItemId) {
    // A second tap on the same title would only restart the animation and repeat the alert.
    if (titleId === this.selectedTitleId) return;
    this.selectedTitleId = titleId;
    this.refresh();
    const name = db.get_role_house_stage_title_db_map()[titleId]?.name;
    // A title that is not owned can still be selected, so that the player can look at it. The
    // alert only tells her that she does not have it yet.
    if (!models.mItem.isOwned(titleId)) mgrAlert.alertText(`尚未获得称号【${name}】`);
  }

  private refresh() {
    const titleId = this.selectedTitleId;
    // An id without a row, such as the empty one of an empty list, leaves the page as it is.
    if (!db.get_role_house_stage_title_db_map()[titleId]) return;
    this.scroll.updateItems();
    const isOwned = models.mItem.isOwned(titleId);
    const isWorn = mgrRoleHouseStage.getWearTitleId() === titleId;
    // At most one of these two buttons is visible, and neither is for a title that the player
    // lacks.
    this.buttonLeave.node.visible = isOwned && isWorn;
    this.buttonWear.node.visible = isOwned && !isWorn;
    this.showWay(isOwned);
    this.banner.show(titleId);
    const { avatar } = this.showcase;
    avatar.whenReady(() => avatar.playOnce(ANIMATION_DB_ID.chenghao_chenghao));
  }
  on_click_buttonWear() {
    // Nothing is redrawn here. The buttons and rows follow when `ROLE_HOUSE_WEAR_TITLE_CHANGE`
    // arrives and runs `refresh`.
    mgrRoleHouseStage.setWearTitleId(this.selectedTitleId);
  }
  on_click_buttonLeave() {
    mgrRoleHouseStage.setWearTitleId(null);
  }
  on_click_buttonGo() {
    this.close();
  }
  on_click_btnClose() {
    this.close();
  }
}
