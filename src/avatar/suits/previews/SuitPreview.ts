import type { SuitId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { partsOfSuit } from '../../parts/outfits';
import { Showcase } from '../../showcase/Showcase';
import { slideUp } from '../../showcase/slideUp';
import { DollPreview } from './DollPreview';
import { SuitPartItem } from './SuitPartItem';

const NODES = { cc_reuseScrollParts: listOf<SuitPartItem>() } as const;

/** Shows the suit of a feature: the doll wears it, and its parts lie below her. */
export abstract class SuitPreview<Context = unknown> extends withNodes(DollPreview, NODES)<Context> {
  protected suitId: SuitId = '';
  private get parts() {
    return partsOfSuit(this.suitId);
  }

  /** The suit that is shown first. */
  protected abstract firstSuit(): SuitId;

  override addPreloadRes(loader: ResLoader) {
    this.suitId = this.firstSuit();
    Showcase.addPreloadRes(loader, this.parts);
  }
  override buildUi() {
    this.showDoll(this.parts);
    this.showcase.actWithMirror();
    this.reuseScrollParts.onItemCreate = () => new SuitPartItem();
    this.reuseScrollParts.onItemChange = (cell, index) => cell.setData(this.parts[index]!);
    this.refreshList();
    slideUp(this.bottomNode);
  }
  protected refreshList() {
    this.reuseScrollParts.updateList(this.parts.length);
  }
  protected showSuit(suitId: SuitId) {
    this.suitId = suitId;
    this.showcase.dress(this.parts);
    this.refreshList();
  }
}
