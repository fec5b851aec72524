import type { PanelContexts } from '../../../contracts/panels';
import { scaleTo } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import { type PointerInput, Rectangle, type XY } from '../../../platform';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { followPointer } from '../../../ui/helper/followPointer';
import { mgrRoleHouse } from '../mgrRoleHouse';

const COLORS = { blue: '#0000ff', green: '#00ff00', purple: '#ff00ff', red: '#ff0000', yellow: '#ffff00' } as const;
const LINE_WIDTH = 10;
/** The crayon that the player has chosen is larger than the others. */
const IN_HAND = 1.2;

const NODES = {
  cc_nodeDraw: 'Sprite',
  cc_buttonBlue: 'UIButton',
  cc_buttonGreen: 'UIButton',
  cc_buttonPurple: 'UIButton',
  cc_buttonRed: 'UIButton',
  cc_buttonYellow: 'UIButton',
  cc_buttonClear: 'UIButton',
} as const;

/** The player paints the picture that hangs in one of the houses. No way leads here yet. */
export class PanelRoleHouseDraw extends withNodes(PanelBase<PanelContexts['PanelRoleHouseDraw'] | null>, NODES) {
  override openAndCloseAnimEnabled = true;

  private color: string = COLORS.red;
  /** The end of the line. */
  private last = { x: 0, y: 0 };

  override buildUi() {
    this.take('red');
    followPointer(this.nodeDraw, {
      press: (input) => {
        this.last = this.placeOf(input);
      },
      drag: (input) => this.drawTo(this.placeOf(input)),
    });
  }
  private placeOf({ stageX, stageY }: PointerInput) {
    return this.nodeDraw.globalToLocal({ x: stageX, y: stageY });
  }
  private drawTo(place: XY) {
    const { graphics, width, height } = this.nodeDraw;
    const isOnBoard = new Rectangle(0, 0, width, height).contains(place.x, place.y);
    if (!isOnBoard || Mathf.distance(this.last, place) < LINE_WIDTH) return;
    graphics.drawCircle(place.x, place.y, LINE_WIDTH / 2, this.color);
    graphics.drawLine(this.last.x, this.last.y, place.x, place.y, this.color, LINE_WIDTH);
    this.last = place;
  }

  private take(color: keyof typeof COLORS) {
    this.color = COLORS[color];
    const crayons = {
      blue: this.buttonBlue,
      green: this.buttonGreen,
      purple: this.buttonPurple,
      red: this.buttonRed,
      yellow: this.buttonYellow,
    };
    for (const [name, { node }] of Object.entries(crayons)) {
      Object.assign(node.children[0]!, scaleTo(name === color ? IN_HAND : 1));
    }
  }
  on_click_buttonBlue() {
    this.take('blue');
  }
  on_click_buttonGreen() {
    this.take('green');
  }
  on_click_buttonPurple() {
    this.take('purple');
  }
  on_click_buttonRed() {
    this.take('red');
  }
  on_click_buttonYellow() {
    this.take('yellow');
  }
  on_click_buttonClear() {
    this.nodeDraw.graphics.clear();
  }
  override on_click_buttonClose() {
    this.closeWith(() => {
      mgrRoleHouse.setDrawTexture(this.nodeDraw);
      this.context?.callback?.();
    });
  }
}
