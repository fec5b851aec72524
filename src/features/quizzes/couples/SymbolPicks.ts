import type { EffectId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { PROP, tween } from '../../../core/motion/tween';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { growIn } from '../../../ui/effects/entrances';
import { playImageScaleAndJump } from '../../../ui/effects/flights';
import { middleOf } from '../../../ui/helper/places';
import { addUIButtonClick } from '../../../ui/helper/taps';
import type { PanelCpTest } from './PanelCpTest';

/** How many rows there are, and how many symbols in each. */
const ROWS = 3;
const PER_ROW = 3;
/** How many seconds a symbol takes to pop up, and how many pass until the next one in its row. */
export const POP = { seconds: 0.3, step: 0.2 };
export const STORED: EffectId = '104';
/** The trail of a symbol on its way to the bar is larger than others. */
const TRAIL_SIZE = 1.5;

interface PickEvents {
  /** Runs when a symbol is tapped. `turn` is 0 for the first, and 2 for the last. */
  readonly onPick: (id: number, turn: number) => void;
  readonly onComplete: (ids: readonly number[]) => void;
}

/** The three rows of symbols. The player picks one from each row, and fills a bar with them. */
export class SymbolPicks {
  private readonly itemIdArr: number[] = [];
  /** True while a symbol flies to the bar. */
  private bAction = false;
  private readonly rows: readonly Sprite[];

  constructor(
    private readonly panel: PanelCpTest,
    private readonly events: PickEvents,
  ) {
    this.rows = [panel.nodeItem0, panel.nodeItem1, panel.nodeItem2];
    panel.barMask.style = 'vertical';
    panel.barMask.progress = 0;
    for (const [row, node] of this.rows.entries()) {
      for (let id = PER_ROW * row; id < PER_ROW * (row + 1); id++) {
        fillButton(node.getChildByName(`cc_button${id}`), db.get_cp_items(id)?.iconUrl, () => this.clickItems(id));
      }
    }
  }

  /** Shows the row from which the player picks now. */
  refresh() {
    const turn = this.itemIdArr.length;
    for (const [row, node] of this.rows.entries()) {
      node.visible = row === turn;
      if (row === turn) popSymbols(node);
    }
  }

  private clickItems(id: number) {
    const turn = this.itemIdArr.length;
    if (this.bAction || turn >= ROWS) return;
    this.bAction = true;
    this.events.onPick(id, turn);
    const row = this.rows[turn]!;
    for (const button of row.children) tween(button, true).to(0.2, PROP.SCALE_ALPHA0).start();
    const button = row.getChildByName(`cc_button${id}`);
    const picture = db.get_cp_items(id)?.iconUrl;
    if (button && picture) this.flyToBar(picture, button, () => this.store(id));
    else this.store(id);
  }
  private flyToBar(picture: string, button: Sprite, done: Done) {
    const { panel } = this;
    const from = middleOf(button);
    mgrAlert.openResWait(picture, 'image', () => {
      if (panel.isDisposed) return;
      const symbol = playImageScaleAndJump(picture, from, middleOf(panel.nodeBar), null, () => {
        if (panel.isDisposed) return;
        mgrAlert.playParticleEffect(STORED, middleOf(panel.nodeBar));
        done();
      });
      symbol.scaleTrail(TRAIL_SIZE);
    });
  }
  private store(id: number) {
    this.itemIdArr.push(id);
    this.panel.barMask.progressTo(this.itemIdArr.length / ROWS);
    this.refresh();
    this.bAction = false;
    if (this.itemIdArr.length === ROWS) this.events.onComplete(this.itemIdArr);
  }
}

/** Gives a button its picture. The button pops up later. */
export function fillButton(button: Sprite | null | undefined, picture: string | undefined, click: Done) {
  if (!button) return;
  button.visible = false;
  button.getChildByName('icon')?.loadImage(picture);
  addUIButtonClick(button, click);
}
function popSymbols(row: Sprite) {
  for (const [place, button] of row.children.entries()) {
    growIn(button, { delay: place * POP.step, seconds: POP.seconds });
  }
}
