import { db } from '../../../../data/tables/db';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../../ui/base/withNodes';
import { playFadein } from '../../../../ui/effects/entrances';
import { cloneSprite } from '../../../../ui/helper/pictures';
import { DeclareItem } from './DeclareItem';
import { PanelPvpOverReady } from './PanelPvpOverReady';

const NODES = { cc_scroll: listOf<DeclareItem>(), cc_template: 'Sprite' } as const;

/** The player chooses her motto for the duel. */
export class PanelPvpDeclare extends withNodes(PanelBase<void>, NODES) {
  private chosen: string | null = null;

  override buildUi() {
    const mottoes = db.game_cnf.pvp_texts;
    this.scroll.onItemCreate = () => {
      const item = new DeclareItem().createFromNode(cloneSprite(this.template));
      playFadein(item.resNode);
      return item;
    };
    this.scroll.onItemChange = (item, index) => {
      const text = mottoes[index]!;
      item.setData(text, text === this.chosen);
    };
    this.scroll.updateList(mottoes.length);
    this.registerMsg({ UI_CLICK_DECLARE_ITEM: (item) => this.choose(item) });
  }
  /** Only the first tap counts. */
  private choose({ text }: DeclareItem) {
    if (this.chosen !== null) return;
    this.chosen = text;
    this.scroll.updateItems();
    PanelPvpOverReady.openPanel({ text, onFinish: () => this.close() });
  }
}
