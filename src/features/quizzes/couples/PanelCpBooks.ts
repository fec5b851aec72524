import { db } from '../../../data/tables/db';
import type { Label, Sprite } from '../../../platform';
import type { CpNpcFixedRow, CpNpcRow } from '../../../tables/partners';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { fadeBack, fadeOut } from '../../../ui/effects/entrances';
import { addMaskFilter2 } from '../../../ui/helper/pictures';
import { mgrCp } from './mgrCp';

/** The last ids that the pages show, and the heights of the pages. */
const LAST = { npc: 7, cp: 3 };
const HEIGHT = { npc: 916, cp: 710 };
const FADE = 0.3;
/** Characters whom the player has not met are grey and pale. */
const LOCKED_ALPHA = 0.45;

const NODES = {
  cc_listNpc: 'ScrollView',
  cc_contentNpc: 'Sprite',
  cc_listCp: 'ScrollView',
  cc_contentCp: 'Sprite',
  cc_toggleNpc: 'UIToggle',
  cc_toggleCp: 'UIToggle',
} as const;

/** The books of partners and of couples. Those whom the player has not met are pale and locked. */
export class PanelCpBooks extends withNodes(PanelBase<void>, NODES) {
  override buildUi() {
    this.contentNpc.height = HEIGHT.npc;
    this.contentCp.height = HEIGHT.cp;
    fillPage(this.contentNpc, db.get_cp_npc_map(), LAST.npc, (id) => mgrCp.isNpcLock(id));
    fillPage(this.contentCp, db.get_cp_npc_fixed_map(), LAST.cp, (id) => mgrCp.isCpLock(id));
    this.listCp.node.alpha = 0;
  }
  private turnPage(to: Sprite, from: Sprite) {
    fadeBack(to, FADE);
    fadeOut(from, FADE);
  }
  on_click_toggleNpc() {
    this.turnPage(this.listNpc.node, this.listCp.node);
  }
  on_click_toggleCp() {
    this.turnPage(this.listCp.node, this.listNpc.node);
  }
}

/** Fills the entries of a page. The name of each node is the id of its row. */
function fillPage(
  page: Sprite,
  rows: Readonly<Record<string, CpNpcRow | CpNpcFixedRow>>,
  last: number,
  isLocked: (id: number) => boolean,
) {
  for (const { id, name, bookIcon } of Object.values(rows)) {
    const entry = page.getChildByName(`${id}`);
    if (!entry) continue;
    entry.visible = id <= last;
    if (!entry.visible) continue;
    const icon = entry.getChildByName('icon')!;
    icon.loadImage(bookIcon);
    if (isLocked(id)) {
      addMaskFilter2(icon);
      icon.alpha = LOCKED_ALPHA;
    }
    (entry.getChildByName('nameBg')!.getChildByName('name') as Label).text = name;
    entry.getChildByName('lock')!.visible = isLocked(id);
  }
}
