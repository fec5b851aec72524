import type { Done } from '../../../contracts/shared';
import { bezierFromTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { randomGotArrayDatas } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Sprite, stage, type XY } from '../../../platform';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import type { GameLineItemRow } from '../../../tables/arcade';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { MoveHint } from '../../../ui/effects/MoveHint';
import { playVerdict } from '../../../ui/effects/verdict';
import {
  ABOVE_FINGER,
  followMouse,
  getSelfGlobalPos,
  middleOf,
  moveNodeToNodeByKeepPos,
} from '../../../ui/helper/places';
import { showRole } from './Suspects';

/** How many children stand on the stage. As many others are kept for the question. */
const ROLES = 3;
const CELLS = [1, 2, 3, 4, 5, 6] as const;
const RAISED = 1000;
const SECONDS = { mark: 0.2, judged: 1, swap: 0.5, nextSwap: 1, question: 2 };

const NODES = {
  cc_bg: 'Sprite',
  ...numbered('cc_imageRole', [1, 2, 3], 'Sprite'),
  ...numbered('cc_imageCell', CELLS, 'Sprite'),
  ...numbered('cc_imageItem', [1, 2, 3], 'Sprite'),
  cc_btnClose: 'UIButton',
} as const;

interface Item {
  readonly node: Sprite;
  readonly url: string;
}
interface Cell {
  readonly sprite: Sprite;
  readonly True: Sprite;
  readonly False: Sprite;
  child: Item | null;
}

/** Three children have lost their things. The player brings each thing to its owner, and then hears a clue. */
export class PanelGameLine extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  /** The cells of the children, followed by those of the tray. */
  private cellList: readonly Cell[] = [];
  /** The children on the stage, followed by those of the question, each with her thing. */
  private rows: readonly Readonly<GameLineItemRow>[] = [];
  private dragCell: Cell | null = null;
  private hint!: MoveHint;
  /** Whether the line-up has been judged. */
  private finish = false;

  override buildUi() {
    this.cellList = CELLS.map((cell) => {
      const sprite = this[`imageCell${cell}`];
      return { sprite, True: sprite.getChildByName('T')!, False: sprite.getChildByName('F')!, child: null };
    });
    this.registerMsg({ GAME_FIND_CLOSE: () => this.close() });
    this.rows = randomGotArrayDatas(Object.values(db.get_game_line_item_db_map()), 2 * ROLES);
    for (const [place, node] of [this.imageRole1, this.imageRole2, this.imageRole3].entries()) {
      showRole(node, this.rows[place]?.roleID);
    }
    this.layOutItems(this.rows.slice(0, ROLES).map(({ itemUrl }) => itemUrl));
    this.hint = new MoveHint(this.resNode, () => this.wayHome());
    this.bg.mouseEnabled = true;
    this.bg.on('mousedown', this, this.onPress);
    this.bg.on('mousemove', this, this.onMove);
    this.bg.on('mouseup', this, this.onRelease);
    this.bg.on('mouseout', this, this.onRelease);
  }
  private layOutItems(urls: string[]) {
    for (let swap = 0; swap < ROLES; swap++) Mathf.swap(urls, Mathf.random(ROLES) - 1, Mathf.random(ROLES) - 1);
    for (const [place, node] of [this.imageItem1, this.imageItem2, this.imageItem3].entries()) {
      const url = urls[place];
      if (!url) continue;
      node.loadImage(url);
      this.cellList[ROLES + place]!.child = { node, url };
    }
  }
  /** The way of the first thing to its owner. */
  private wayHome() {
    const from = this.cellList[ROLES]!;
    const owner = this.rows.findIndex(({ itemUrl }) => itemUrl === from.child?.url);
    return [from, this.cellList[owner]].flatMap((cell) => (cell ? middleOf(cell.sprite) : []));
  }
  override regGuide() {
    this.scheduleOnce(0, () => mgrGuide.dispatchGuide('ENTER_GAME_LINE'));
  }

  // Moving things with a finger.

  private cellAt({ x, y }: XY) {
    return this.cellList.findLast(({ sprite }) => {
      const place = sprite.globalToLocal({ x, y });
      return place.x >= 0 && place.y >= 0 && place.x <= sprite.width && place.y <= sprite.height;
    });
  }
  private onPress() {
    if (this.finish || this.dragCell) return;
    const cell = this.cellAt(stage.mouse);
    if (!cell?.child) return;
    this.dragCell = cell;
    cell.sprite.zOrder = RAISED;
    cell.child.node.zOrder = RAISED;
    this.onMove();
  }
  private onMove() {
    const item = this.dragCell?.child;
    if (item) followMouse(item.node, ABOVE_FINGER.x, ABOVE_FINGER.y);
  }
  private onRelease() {
    const from = this.dragCell;
    if (!from?.child) return;
    const item = from.child;
    // Some players aim with the finger itself.
    const target = this.cellAt(getSelfGlobalPos(item.node)) ?? this.cellAt(stage.mouse);
    this.dragCell = null;
    from.sprite.zOrder = 0;
    item.node.zOrder = 0;
    from.child = null;
    if (target && target !== from) this.hint.destroy();
    this.put(item, target && !target.child ? target : from);
    mgrSound.playSound('toy_click');
    this.judge();
  }
  /** Puts a thing into the middle of a cell, beneath its marks. */
  private put(item: Item, cell: Cell) {
    cell.child = item;
    item.node.removeSelf();
    cell.sprite.addChildAt(item.node, cell.sprite.children.indexOf(cell.True));
    item.node.pos(cell.sprite.width / 2, cell.sprite.height / 2);
  }

  // The line-up is judged once, and then corrected.

  private get wrongCells() {
    return this.cellList.slice(0, ROLES).filter((cell, place) => !this.isRight(cell, place));
  }
  private isRight({ child }: Cell, place: number) {
    return child?.url === this.rows[place]?.itemUrl;
  }
  private judge() {
    const cells = this.cellList.slice(0, ROLES);
    if (this.finish || cells.some(({ child }) => !child)) return;
    this.finish = true;
    for (const [place, cell] of cells.entries()) {
      const isRight = this.isRight(cell, place);
      this.scheduleOnce(SECONDS.mark * (place + 1), () => {
        (isRight ? cell.True : cell.False).visible = true;
        playVerdict(isRight);
      });
    }
    const areAllRight = this.wrongCells.length === 0;
    this.openAfter(SECONDS.judged, () => (areAllRight ? this.askWhoSpeaks() : this.offerCorrection()));
  }
  private openAfter(seconds: number, open: Done) {
    this.scheduleOnce(seconds, () => whenInFront(this, open));
  }
  private offerCorrection() {
    mgrAlert.alertDialog({ desc: '真相就差一步，修正答案继续吧！', confirm: () => this.correct() });
  }
  private correct() {
    if (this.isDisposed) return;
    for (const { True, False } of this.cellList) {
      True.visible = false;
      False.visible = false;
    }
    const wrong = this.wrongCells;
    const [one, other] = wrong;
    if (!one?.child || !other?.child) return;
    const first = one.child;
    const second = other.child;
    this.send(first, other);
    this.send(second, one);
    if (wrong.length === ROLES) this.scheduleOnce(SECONDS.nextSwap, () => this.correct());
    else this.openAfter(SECONDS.question, () => this.askWhoSpeaks());
  }
  private send(item: Item, cell: Cell) {
    const { sprite } = cell;
    cell.child = item;
    moveNodeToNodeByKeepPos(item.node, sprite);
    const { x, y } = item.node;
    tween(item.node)
      .then(bezierFromTo(SECONDS.swap, { x, y }, { x: sprite.width / 2, y: sprite.height / 2 }))
      .start();
  }
  private askWhoSpeaks() {
    mgrAlert.openPanelLoading('PanelGameLineSelect', { roleKeys: this.rows.slice(ROLES).map(({ id }) => id) });
  }

  on_click_btnClose() {
    this.close();
  }
}
