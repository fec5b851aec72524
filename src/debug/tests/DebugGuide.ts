/*
 * Lists the guide events and remembers the chosen one, which the two buttons then start or remove.
 * Until something is chosen, both do nothing.
 */
import { GUD_EVENT, type GuideEvent } from '../../contracts/guide';
import { mgrAlert } from '../../hub/mgrAlert';
import type { Label } from '../../platform';
import { mgrGuide } from '../../scripts/guide/mgrGuide';
import { DebugBase } from '../kit/DebugBase';
import { TextList } from '../kit/TextList';
import { create_btn, create_label } from '../kit/widgets';

const LIST = { x: 100, y: 100, width: 400, height: 700, rowHeight: 50 };

/** Starts any guide, or opens its last script again. */
export class DebugGuide extends DebugBase {
  private event: GuideEvent | null = null;
  private info!: Label;

  override buildUi() {
    // The rows are the event array itself, so a row number is also the index of its event. Sorting
    // or filtering one without the other would choose the wrong guide.
    new TextList(this.node, LIST, (index) => this.choose(GUD_EVENT[index]!)).setRows(GUD_EVENT);
    this.info = this.node.addChild(create_label(10, 850, 500));
    this.node.addChild(create_btn('开始', this, this.start)).pos(100, 900);
    this.node.addChild(create_btn('移除', this, this.remove)).pos(220, 900);
  }
  private choose(event: GuideEvent) {
    this.event = event;
    this.info.text = event;
  }
  private start() {
    const { event } = this;
    // The start is handed to closeWith, because the page has to make way for the guide. The local
    // constant stays non-null for the type checker inside the callback, which the field would not.
    if (event) this.closeWith(() => mgrGuide.dispatchGuide(event));
  }
  private remove() {
    if (!this.event) return;
    // The page stays open and the event stays chosen, so it can be started right after this.
    mgrGuide.removeGuide(this.event);
    mgrAlert.alertText(`[${this.event}]移除成功`);
  }
}
