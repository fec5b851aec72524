import type { PanelContexts } from '../../../contracts/panels';
import { tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { PanelBase } from '../../../ui/base/PanelBase';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { CLASS_STAND_COUNT } from '../constants';
import { mgrClassRoom } from '../mgrClassRoom';
import { StudentItem } from './StudentItem';

/** Statistics event. */
const BACK_TO_CLASS = 2535;
/** Each place is this much further from the door than the one before it. */
const STEP = 120;
const DOOR = { x: 200, y: 200, leftAt: 150 };
/** How far the picture scrolls when somebody comes or goes. */
const LOOK = 100;

const NODES = {
  cc_bg: 'Sprite',
  ...numbered('cc_nodeStand', [1, 2, 3], 'Sprite'),
  cc_buttonRoom: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/** The corridor, with students who have cried. An ad comforts them. No way leads here yet. */
export class PanelClassOutSide extends withNodes(PanelBase<PanelContexts['PanelClassOutSide'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;
  /** The students who stand here, by place. */
  private readonly students = new Map<number, StudentItem>();

  private get places() {
    return [this.nodeStand1, this.nodeStand2, this.nodeStand3];
  }

  override buildUi() {
    this.buttonClose.node.visible = false;
    const crying = this.context?.crySeatIdx;
    if (crying !== undefined && !mgrClassRoom.hasStandPos()) mgrClassRoom.clearStandData(0);
    for (const [place, student] of mgrClassRoom.getStandDatas().slice(0, CLASS_STAND_COUNT).entries()) {
      if (student) this.add(place, student.roleId).playAnim('cry');
    }
    if (crying !== undefined) this.bringOut(crying);
    this.registerMsg({
      ADV_SHOW_SUC: ({ advName, params }) => {
        if (advName === 'class_role_leave') this.sendHome(params.roleId);
      },
    });
  }
  private add(place: number, roleId: number): StudentItem {
    const student = this.own(new StudentItem({ roleId, bOutSide: true }));
    this.students.set(place, student);
    student.addTo(this.places[place]!);
    student.setFlip(-1);
    return student;
  }
  /** A student comes out of the classroom in tears. */
  private bringOut(seatIdx: number) {
    const data = mgrClassRoom.getSeatDatas()[seatIdx];
    const place = this.places.findIndex((_, index) => !this.students.has(index));
    if (!data || place < 0) return;
    const student = this.add(place, data.roleId);
    student.setPosition(-DOOR.x - STEP * place, -DOOR.y);
    student.cryToStandPos();
    mgrClassRoom.setStudentStand(seatIdx);
    this.bg.x = LOOK;
    tween(this.bg, true).delay(1).to(2, { x: 0 }).start();
  }
  /** A student who was comforted goes home. */
  private sendHome(roleId: number) {
    const found = [...this.students].find(([, student]) => student.getRoleId() === roleId);
    if (!found) return;
    const [place, student] = found;
    this.students.delete(place);
    student.leaveStandPos(DOOR.x + STEP * place, DOOR.leftAt);
    tween(this.bg, true).to(2, { x: LOOK }).delay(1).to(2, { x: 0 }).start();
  }

  on_click_buttonRoom() {
    GameStatistics.statisCommonEvent(BACK_TO_CLASS);
    this.close();
  }
}
