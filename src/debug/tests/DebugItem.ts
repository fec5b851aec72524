/*
 * Shows the items of one type with the player's counts, and changes the count or the level of the
 * chosen item. A tab fills `ids`, the list turns a row number into an id from it, and the buttons
 * work on that id. After a change of count the rows are built again, since they hold the counts as
 * plain text.
 */
import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ItemId } from '../../contracts/rows';
import { mItem } from '../../data/models/mItem';
import { models } from '../../data/models/models';
import { UpAttrName } from '../../data/models/mUp';
import { db } from '../../data/tables/db';
import { mgrAlert } from '../../hub/mgrAlert';
import type { TextInput } from '../../platform';
import { DebugBase } from '../kit/DebugBase';
import { TextList } from '../kit/TextList';
import { create_btn, create_input, create_tab } from '../kit/widgets';

/** The types of items, starting with 1. */
const TYPES = ['货币', '物品', '掉落', '养成', '特殊'];
const LIST = { x: 10, y: 100, width: 510, height: 700, rowWidth: 500, rowHeight: 40, fontSize: 20 };

/** Gives the player any item, takes it away, or raises its level. */
export class DebugItem extends DebugBase {
  private ids: readonly ItemId[] = [];
  private id: ItemId | null = null;
  private list!: TextList;
  private count!: TextInput;

  override buildUi() {
    this.node.addChild(create_tab(80, this, this.showType, TYPES)).pos(100, 10);
    this.list = new TextList(this.node, LIST, (index) => this.choose(this.ids[index]!));
    this.count = this.node.addChild(create_input('1', 10, 900));
    this.count.name = 'count';
    this.node.addChild(create_btn('添加物品', this, this.changeCount)).pos(100, 900);
    this.node.addChild(create_btn('升级', this, this.raiseLevel)).pos(210, 900);
  }
  private showType(tab: number) {
    // Tabs count from 0 and types from 1, so the first tab asks for type 1. The default sort
    // compares ids as text, which puts 10 before 9.
    this.ids = mItem.getAllItem(tab + 1).sort();
    // The rows now show other items, so the old place in the list has no meaning.
    this.refresh(false);
  }
  private refresh(stays = true) {
    this.list.setRows(
      this.ids.map((id) => `[${id}]${nameOf(id)}    ${models.mItem.getItemCount(id)}`),
      stays,
    );
  }
  private choose(id: ItemId) {
    // The choice outlives a change of tab: the buttons keep working on this item even when the
    // list shows another type.
    this.id = id;
    this.refresh();
    mgrAlert.alertText(`选中[${id}]`);
  }

  private changeCount() {
    const change = Number.parseInt(this.count.text, 10);
    // Text that doesn't start with a number gives NaN, which stops here just as 0 does. Trailing
    // letters are ignored: "12a" counts as 12.
    if (!this.id || !change) return;
    if (change > 0) models.mItem.addItem(this.id, change, ITEM_REASON.developer);
    else models.mItem.subItem(this.id, -change, ITEM_REASON.developer);
    mgrAlert.alertText(`改变[${this.id}]数量${change}`);
    this.refresh();
  }
  private raiseLevel() {
    if (!this.id) return;
    models.mUp.lvupAttr(this.id, UpAttrName.Base, true);
    mgrAlert.alertText(`升级[${this.id}]${nameOf(this.id)}`);
  }
}

const nameOf = (id: ItemId) => db.get_item_db(id)?.name ?? '';
