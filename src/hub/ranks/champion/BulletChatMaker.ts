import { _G } from '../../../core/_G';
import { tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { Sprite, timer } from '../../../platform';
import { INK } from '../../../ui/widgets/inks';
import { BulletChatItem } from './BulletChatItem';

/** Seconds between two comments. */
const PAUSE = 0.7;
/** The heights over which the comments spread: the first one, and the distance to the last. */
const LANES = { y: 140, height: 240 };
/** How far outside the screen a comment starts and ends. */
const MARGIN = { start: 50, end: 290 };

/** The colours of the comments, each with an outline and a bubble that keep it readable. */
const LOOKS = [
  { color: '#a5f0d0', strokeColor: '#43288a', bubble: 'dark' },
  { color: INK.bright, strokeColor: '#ffffff', bubble: 'pale' },
  { color: '#3d5fb5', strokeColor: '#ffffff', bubble: 'pale' },
  { color: '#ffe98a', strokeColor: '#43288a', bubble: 'dark' },
] as const;
const MY_LOOK = { color: '#ffe98a', strokeColor: '#a02453', bubble: null };

/**
 * Lets comments fly across the screen, as if many people were watching. They are picked from the phrases that the
 * player can send.
 */
export class BulletChatMaker {
  /** Holds the comments. Its x of 0 is the middle of the screen. */
  readonly root = new Sprite();
  private readonly chatItems: BulletChatItem[] = [];
  private curCount = 0;
  /** What the player has sent. It becomes the next comment. */
  private myText = '';
  private lastY = 0;

  /** After `count` comments it stops. */
  constructor(private readonly count: number) {}

  start() {
    timer.loop(PAUSE * 1000, this, this.makeComment);
  }
  setNext(text: string) {
    this.myText = text;
  }
  dispose() {
    timer.clearAll(this);
    this.root.destroy();
  }

  private makeComment() {
    this.curCount += 1;
    if (this.curCount >= this.count) timer.clear(this, this.makeComment);
    const item = this.chatItems.pop() ?? this.root.addChild(new BulletChatItem());
    item.visible = true;
    const { bubble, ...colors } = this.myText ? MY_LOOK : randomOne(LOOKS);
    Object.assign(item.label, colors);
    item.setText(this.myText || (randomOne(db.game_cnf.bullet_chat_texts) ?? ''), bubble);
    this.myText = '';
    this.fly(item);
  }
  private fly(item: BulletChatItem) {
    this.lastY = this.lastY ? (this.lastY + Mathf.random(50, 95)) % LANES.height : Mathf.random(LANES.height);
    const edge = _G.canvasFitWidth / 2;
    item.pos(edge + MARGIN.start, LANES.y + this.lastY);
    tween(item)
      .to(Mathf.random(50, 90) / 10, { x: -edge - MARGIN.end })
      .hide()
      .call(() => this.chatItems.push(item))
      .start();
  }
}
