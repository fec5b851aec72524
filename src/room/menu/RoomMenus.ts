import { mgrPart } from '../../avatar/parts/mgrPart';
import type { PartId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { randomGotArrayDatas } from '../../core/tools/picks';
import { db } from '../../data/tables/db';
import type { ReuseScrollList } from '../../ui/components/ReuseScrollList';
import type { RoomLook } from '../RoomLook';
import type { PartTrials } from '../trials/PartTrials';
import { _init_menu } from './_init_menu';
import type { PartMenu, RootMenu, TypeMenu } from './NestedMenu';
import { RoomMenuItem } from './RoomMenuItem';
import { RoomPartItem } from './RoomPartItem';
import { SHORT_COUNT, SHORT_ROOMS, SHORT_TYPES } from './shortRooms';

/** The room's tabs, and the list of parts for the selected tab. */
export class RoomMenus {
  readonly curMenu: RootMenu;
  subMenu: TypeMenu;
  /** The lists that have been scored and sorted. */
  private readonly prepared = new Set<TypeMenu>();

  constructor(
    private readonly look: RoomLook,
    private readonly trials: PartTrials,
    private readonly tabs: ReuseScrollList<RoomMenuItem>,
    private readonly parts: ReuseScrollList<RoomPartItem>,
  ) {
    const { roomType } = look;
    const drawn = () => randomGotArrayDatas(SHORT_TYPES, SHORT_COUNT).sort((one, other) => one - other);
    this.curMenu = _init_menu(SHORT_ROOMS.includes(roomType) ? drawn() : undefined, roomType);
    this.subMenu = this.curMenu.getMenuAt(0)!;
    RoomMenuItem.selectType = this.subMenu.data;

    for (const list of [tabs, parts]) Object.assign(list, { itemAnchorX: 0.5, itemAnchorY: 0.5 });
    tabs.onItemCreate = () => new RoomMenuItem();
    tabs.onItemChange = (item, index) => {
      const menu = this.curMenu.getMenuAt(index)!;
      item.setData(menu);
      item.updateWearState(this.isWorn(menu));
    };
    parts.onItemCreate = () => new RoomPartItem(look);
    parts.onItemChange = (item, index) => item.setData(this.subMenu.getMenuAt(index)!);
    this.prepare(this.subMenu);
    tabs.updateList(this.curMenu.menuCount);
    parts.updateList(this.subMenu.menuCount, 0);
  }

  select(menu: TypeMenu) {
    this.subMenu = menu;
    this.prepare(menu);
    this.parts.updateList(menu.menuCount, 0);
    this.tabs.centerTo(this.curMenu.indexOf(menu), 0.3);
  }
  /** Finds the list that holds a part. */
  listOf(partId: PartId): TypeMenu | undefined {
    return this.curMenu.children.find((menu) => menu.getMenu(partId));
  }
  /** Scrolls to a part of the current list, because only entries on the screen react to a selection. */
  reveal(partId: PartId) {
    const shown: PartId[] = [];
    this.parts.foreachItems((item) => {
      if (item?.enable) shown.push(item.partId);
    });
    const index = this.subMenu.children.findIndex(({ name }) => name === partId);
    if (!shown.includes(partId)) this.parts.updateList(null, index);
  }
  /**
   * Updates the list after a part's count has changed. Returns true if the current list has the part and the player may
   * wear it now. She finds it among her own parts when she sees the list again: after a visit to the shop, which has
   * covered the room, or after a look at another list.
   */
  refreshOwned(partId: PartId, isCovered: boolean): boolean {
    const menu = this.listOf(partId);
    const entry = menu?.getMenu(partId);
    if (!menu || !entry) return false;
    entry.data.owned = this.look.isOwned(partId);
    this.prepared.delete(menu);
    if (menu !== this.subMenu) return false;
    if (isCovered) this.sort(menu);
    this.showParts();
    return entry.data.owned;
  }
  showParts() {
    this.parts.updateItems();
  }
  showTicks() {
    this.tabs.updateItems();
  }
  private isWorn({ data: type, children }: TypeMenu) {
    return children.some(({ data }) => data.partId === this.look.wearParts[type]);
  }

  /** Builds the current list again, because the offers may have changed. */
  resetMenu() {
    this.prepared.clear();
    this.trials.refresh();
    this.prepare(this.subMenu);
    this.showParts();
  }
  private prepare(menu: TypeMenu) {
    this.sort(menu);
    this.trials.prompt(menu);
  }
  /** Scores and sorts a list, unless that was done before: the order must not change under the player's finger. */
  private sort(menu: TypeMenu) {
    if (this.prepared.has(menu)) return;
    this.prepared.add(menu);
    for (const { data } of menu.children) {
      data.score = this.scoreOf(data.partId);
      data.owned = this.look.isOwned(data.partId);
      data.bAdv = false;
      data.bTuiJian = false;
    }
    this.trials.placeMarks(menu.children);
    menu.children.sort(_G.isGuiding ? byLowScore : byWorth);
  }
  private scoreOf(partId: PartId) {
    const { partWeight } = this.look;
    if (partWeight && !_G.isGuiding) return mgrPart.calcPartScore(partId, partWeight);
    return db.get_item_db(partId)?.quality ?? 0;
  }
}

const byLowScore = (one: PartMenu, other: PartMenu) => one.data.score - other.data.score;
const mayWear = ({ data }: PartMenu) => data.owned || data.bTryStage;
/** Puts what the player may wear before the rest, and within both groups the best first. */
const byWorth = (one: PartMenu, other: PartMenu) =>
  Number(mayWear(other)) - Number(mayWear(one)) || other.data.score - one.data.score;
