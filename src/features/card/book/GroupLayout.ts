/*
 * Lets developers arrange a group's figures with the pointer and print the result. The frame moves
 * into the picture, and the figures and debug buttons get their handlers once, in the constructor;
 * `show` then names the group to which later drags belong. Dragging writes new places into a copy
 * of the group's content, and printing reads that copy.
 */
import type { Done } from '../../../contracts/shared';
import { mgrAlert } from '../../../hub/mgrAlert';
import { host, type PointerInput, type Sprite } from '../../../platform';
import type { CardGroupRow, CardInGroup } from '../../../tables/cards';
import { showOnly } from '../../../ui/helper/showOnly';
import { addClickEvent } from '../../../ui/helper/taps';

/** Where the frame lies in the picture, so that it shows what will be cut off. */
const FRAME_PLACE = { x: -23, y: -21 };
const IN_FRONT = 10;

/** For developers: drag the figures of a group over its picture, and their places are written to the console. */
export class GroupLayout {
  private group: CardGroupRow | null = null;
  /** The members with their new places; null until one was dragged. */
  private moved: Record<string, CardInGroup> | null = null;

  constructor(
    view: Sprite,
    picture: Sprite,
    frame: Sprite,
    private readonly drawings: readonly Sprite[],
  ) {
    picture.addChild(frame);
    Object.assign(frame, FRAME_PLACE, { zOrder: IN_FRONT });
    const onButton = (name: string, call: Done) => {
      const button = view.getChildByName('cc_boxDebug')?.getChildByName(`cc_${name}`);
      if (button) addClickEvent(button, call);
    };
    for (const [index, drawing] of drawings.entries()) {
      this.letDrag(drawing, index);
      onButton(`buttonShowDrawing${index + 1}`, () => {
        drawing.visible = !drawing.visible;
      });
    }
    onButton('buttonChangeZOrder', () => {
      // Switches between 10 and 0, so the frame can be put behind figures with a higher order.
      frame.zOrder = frame.zOrder === IN_FRONT ? 0 : IN_FRONT;
    });
    onButton('buttonDebugConsole', () => this.print());
  }

  show(group: CardGroupRow) {
    this.group = group;
    // The copy belongs to the former group; kept, it would mix that group's members into this one.
    this.moved = null;
  }

  private letDrag(drawing: Sprite, index: number) {
    // The pointer's last position during a drag; null means that no button is held, so plain
    // movement is ignored.
    let last: PointerInput | null = null;
    drawing.on('mousedown', this, (input) => {
      last = input;
      showOnly(this.drawings, drawing);
    });
    drawing.on('mousemove', this, (input) => {
      if (!last) return;
      // Moves by the pointer's step since the last event: a figure at x 100 goes to 112 when the
      // pointer goes from 300 to 312.
      drawing.pos(drawing.x + input.stageX - last.stageX, drawing.y + input.stageY - last.stageY);
      last = input;
      this.keep(index);
    });
    const release = () => {
      if (!last) return;
      last = null;
      for (const other of this.drawings) other.visible = true;
    };
    drawing.on('mouseup', this, release);
    drawing.on('mouseout', this, release);
  }
  private keep(index: number) {
    if (!this.group) return;
    // A shallow copy, made at the first movement. Together with the new member object below, it
    // leaves the table row untouched.
    this.moved ??= { ...this.group.cardGroupContent };
    // Relies on the content's key order, the same order in which `CardGroupItem` gives members to
    // the drawings.
    const [key, member] = Object.entries(this.moved)[index] ?? [];
    const { x: posX, y: posY } = this.drawings[index]!;
    if (key && member) this.moved[key] = { ...member, posX, posY };
  }

  private print() {
    if (!this.moved) return mgrAlert.alertText('无变化,请至少拖动一次立绘的位置！');
    // Members that were not dragged are in the copy too, so the whole group is printed.
    const members = Object.values(this.moved).map(
      ({ cardId, posX, posY, zOrder, scale = 1 }) =>
        `{cardId=${cardId},posX=${posX},posY=${posY},zOrder=${zOrder},scale=${scale}}`,
    );
    host.console.log(`卡组id:${this.group?.id}{${members.join(',')}}`);
  }
}
