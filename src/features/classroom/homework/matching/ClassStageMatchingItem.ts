/*
 * Shows three pictures on each side and works in one of two ways, chosen by the context. A drawing
 * board picks its pictures from the given pairs, listens to the pointer and collects the lines in
 * matchingResult until all are drawn. A display board gets sides and lines ready made and takes no
 * input. Both use createLine and lineTo, so drawn and displayed lines look alike. During a drag,
 * the drawn field carries the line from touch start over moves to touch end.
 */
import type { Done } from '../../../../contracts/shared';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { GameUtility } from '../../../../core/tools/GameUtility';
import { Mathf } from '../../../../core/tools/Mathf';
import { db } from '../../../../data/tables/db';
import { Image, type PointerInput, type Sprite, type XY } from '../../../../platform';
import type { ClassMatchingRow } from '../../../../tables/classroom';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { numbered, withNodes } from '../../../../ui/base/withNodes';
import { fadeIn } from '../../../../ui/effects/entrances';
import { MoveHint } from '../../../../ui/effects/MoveHint';
import { middleOf } from '../../../../ui/helper/places';
import { type Lines, layOut, PAIRS, type Side } from './pairs';

const LINE = { skin: 'res/ui/pnl_class_stage/art_30.png', height: 22, end: 15, over: 20 };

const JOINED = 'zlvsd_02';

const NODES = {
  cc_nodeBox: 'Sprite',
  ...numbered('cc_spriteLeft', [1, 2, 3], 'Sprite'),
  ...numbered('cc_spriteRight', [1, 2, 3], 'Sprite'),
} as const;

/** For a board on which the player draws lines. */
interface Drawing {
  readonly matchingIds: readonly ClassMatchingRow['id'][];
  readonly fOnFinish: Done;
}
/** For a board whose lines are to be marked. */
interface Display {
  /**
   * The presence of this key, not its value, tells onCreateComplete which kind of board to build.
   */
  readonly bTeacher: true;
  readonly leftDatas: Side;
  readonly rightDatas: Side;
  readonly result: Lines;
}

/** A picture on the board. It can have one line. */
interface Slot {
  readonly nodeSprite: Sprite;
  readonly itemId: number;
  /**
   * slotAt skips a used picture, so no second line can start or end there.
   */
  bUsed: boolean;
}

/** The board of the matching homework: three pictures on each side, and lines between them. */
export class ClassStageMatchingItem extends withNodes(ViewBase<Drawing | Display>, NODES) {
  private leftDatas: readonly Slot[] = [];
  private rightDatas: readonly Slot[] = [];
  /**
   * Maps the id of a left picture to the id of the right one. It stays empty on a display board,
   * whose lines are in the context.
   */
  private readonly matchingResult: Record<number, number> = {};
  /** The line that follows the finger, and the picture where it starts. */
  private drawn: { readonly line: Image; readonly start: Slot } | null = null;
  private hint: MoveHint | null = null;

  /**
   * Hands out the live record, not a copy: lines drawn later appear in it too.
   */
  getMatchingResult(): Lines {
    return this.matchingResult;
  }
  getLeftDatas(): Side {
    return this.leftDatas.map(({ itemId }) => itemId);
  }
  getRightDatas(): Side {
    return this.rightDatas.map(({ itemId }) => itemId);
  }

  override onCreateComplete() {
    const { context } = this;
    if ('bTeacher' in context) {
      this.showPictures(context);
      this.showLines(context.result);
      return;
    }
    // Ids without a row drop out. If fewer than three pairs remain, the board stays without
    // pictures and input.
    const pairs = context.matchingIds.flatMap((id) => db.get_class_matching_db(id) ?? []);
    if (pairs.length < PAIRS) return;
    this.showPictures(layOut(pairs));
    for (const { nodeSprite } of [...this.leftDatas, ...this.rightDatas]) highlight(nodeSprite, false);
    // This is a correct pair wherever its pictures ended up, because layOut shuffles its own
    // arrays and leaves pairs alone.
    this.showFirstLine(pairs[0]!);
    this.nodeBox.on('mousedown', this, this.onTouchStart);
    this.nodeBox.on('mousemove', this, this.onTouchMove);
    this.nodeBox.on('mouseup', this, this.onTouchEnd);
    // Leaving the box ends the line just as lifting the finger does, so no line is left hanging.
    this.nodeBox.on('mouseout', this, this.onTouchEnd);
  }
  /** A hand draws one of the lines, until the player has drawn one herself. */
  private showFirstLine({ itemId1, itemId2 }: Readonly<ClassMatchingRow>) {
    // The left pictures come first in the list, so the left end is the first point of the hint.
    const ends = [...this.leftDatas, ...this.rightDatas].filter(
      ({ itemId }) => itemId === itemId1 || itemId === itemId2,
    );
    this.hint = new MoveHint(this.nodeBox, () => ends.map(({ nodeSprite }) => middleOf(nodeSprite)));
  }
  private showPictures(sides: { leftDatas: Side; rightDatas: Side }) {
    const show = (nodes: readonly Sprite[], side: Side) =>
      side.map((itemId, place): Slot => {
        const nodeSprite = nodes[place]!;
        nodeSprite.loadImage(db.get_class_matching_item_db(itemId)?.icon);
        return { nodeSprite, itemId, bUsed: false };
      });
    this.leftDatas = show([this.spriteLeft1, this.spriteLeft2, this.spriteLeft3], sides.leftDatas);
    this.rightDatas = show([this.spriteRight1, this.spriteRight2, this.spriteRight3], sides.rightDatas);
  }
  private showLines(lines: Lines) {
    for (const start of this.leftDatas) {
      // A left picture whose entry is absent, or names no picture on the right, gets no line.
      const end = this.rightDatas.find(({ itemId }) => itemId === lines[start.itemId]);
      if (end) this.lineTo(this.createLine(start), middleOf(end.nodeSprite, this.nodeBox));
    }
  }
  fadeIn() {
    this.callIfLoaded(() => fadeIn(this.nodeBox, 0.5));
  }

  /** Starts a line at the picture. It is drawn below all pictures. */
  createLine(from: Slot): Image {
    const line = new Image();
    // The pivot lies at half height, 15 pixels in, so the line turns about the middle of its first
    // picture.
    Object.assign(line, { skin: LINE.skin, height: LINE.height, width: 0, pivotX: LINE.end, pivotY: LINE.height / 2 });
    line.sizeGrid = `0,${LINE.end},0,${LINE.end}`;
    const { x, y } = middleOf(from.nodeSprite, this.nodeBox);
    line.pos(x, y);
    return this.nodeBox.addChildAt(line, 0);
  }
  lineTo(line: Image, point: XY) {
    // The image begins 15 pixels before the start, so the extra 20 carry it 5 past the point: a
    // distance of 200 gives a width of 220.
    line.width = Mathf.distance(line, point) + LINE.over;
    line.rotation = GameUtility.convertDir2Rot({ x: point.x - line.x, y: point.y - line.y }) + 90;
  }

  /**
   * slotAt compares with the x and y of the pictures, so the pointer must first be brought into
   * the box's coordinates.
   */
  private placeOf({ stageX: x, stageY: y }: PointerInput) {
    return this.nodeBox.globalToLocal({ x, y });
  }
  private onTouchStart(input: PointerInput) {
    // A second finger cannot start a second line.
    if (this.drawn) return;
    const start = slotAt(this.leftDatas, this.placeOf(input));
    if (!start) return;
    highlight(start.nodeSprite, true);
    this.drawn = { line: this.createLine(start), start };
  }
  private onTouchMove(input: PointerInput) {
    if (this.drawn) this.lineTo(this.drawn.line, this.placeOf(input));
  }
  private onTouchEnd(input: PointerInput) {
    if (!this.drawn) return;
    const { line, start } = this.drawn;
    // Cleared first, so a mouseout that follows the mouseup finds no line to end.
    this.drawn = null;
    const end = slotAt(this.rightDatas, this.placeOf(input));
    // The left picture was not yet marked as used, so the player can start from it again.
    if (!end) {
      highlight(start.nodeSprite, false);
      line.destroy();
      return;
    }
    highlight(end.nodeSprite, true);
    this.lineTo(line, middleOf(end.nodeSprite, this.nodeBox));
    mgrSound.playSound(JOINED);
    this.hint?.destroy();
    this.matchingResult[start.itemId] = end.itemId;
    start.bUsed = true;
    end.bUsed = true;
    const count = Object.keys(this.matchingResult).length;
    // This comes only once: after the third line every left picture is used, and no new line can
    // start.
    if (count === PAIRS && 'fOnFinish' in this.context) this.context.fOnFinish();
  }
}

/**
 * Each picture passed in must have a child named "on".
 */
const highlight = (picture: Sprite, isOn: boolean) => {
  picture.getChildByName('on')!.visible = isOn;
};
const slotAt = (slots: readonly Slot[], point: XY) =>
  slots.find(({ bUsed, nodeSprite: { x, y, width, height } }) => {
    // The edges count as inside: a picture at x 40 with a width of 100 is hit from 40 to 140.
    const isInside = point.x >= x && point.x <= x + width && point.y >= y && point.y <= y + height;
    return !bUsed && isInside;
  });
