import type { GuideNode } from '../../contracts/guide';
import type { PartType } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { PART_TYPE } from '../../data/constants/PART_TYPE';
import { db } from '../../data/tables/db';
import { Image, Sprite } from '../../platform';
import { ViewBase } from '../../ui/base/ViewBase';
import { addScrollViewClick } from '../../ui/helper/taps';
import type { TypeMenu } from './NestedMenu';
import { playPop } from './playPop';

const SIZE = 76;
/** The cloth leaves this much of the tab free on each side. */
const MARGIN = 2;
const CLOTH = SIZE - 2 * MARGIN;
const ICON = 56;
const TICK = 30;

const GUIDE_NODES: Readonly<Record<number, GuideNode>> = {
  [PART_TYPE.eyeShadow]: 'PanelRoom.menuYanYing',
  [PART_TYPE.lips]: 'PanelRoom.menuChunCai',
};

const picture = (skin: string, size: number) => Object.assign(new Image(), { skin, width: size, height: size });

/** One state of a tab: its cloth with its icon in the middle. */
function createLook(parent: Sprite, cloth: string) {
  const look = parent.addChild(picture(cloth, CLOTH));
  look.pos(MARGIN, MARGIN);
  const icon = look.addChild(picture('', ICON));
  icon.pos((CLOTH - ICON) / 2, (CLOTH - ICON) / 2);
  return { look, icon };
}

/** A tab of the room for one type of parts. It has a tick while the doll wears such a part. */
export class RoomMenuItem extends ViewBase {
  /** The part type of the selected tab. */
  static selectType: PartType | null = null;

  /** Switches to a list. */
  static open(menu: TypeMenu) {
    this.selectType = menu.data;
    _G.sendMsg('UI_SELECT_MENU', menu);
  }

  partType: PartType = -1;
  private menu!: TypeMenu;
  private readonly plain;
  private readonly focused;
  private readonly tick;

  constructor() {
    super();
    const node = Object.assign(new Sprite(), { width: SIZE, height: SIZE, pivotX: SIZE / 2, pivotY: SIZE / 2 });
    this.plain = createLook(node, 'res/ui/pnl_room/toggle.png');
    this.focused = createLook(node, 'res/ui/pnl_room/toggle_on.png');
    this.tick = node.addChild(picture('res/ui/pnl_common/gou.png', TICK));
    this.tick.pos(SIZE - TICK, 0);
    this.createFromNode(node);
  }
  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.onClick());
    this.registerMsg({ UI_SELECT_MENU: () => this.showFocus() });
  }
  override dispose() {
    RoomMenuItem.selectType = null;
    super.dispose();
  }

  setData(menu: TypeMenu) {
    this.menu = menu;
    this.partType = menu.data;
    const row = db.get_part_type_db(menu.data);
    this.plain.icon.skin = row?.icon ?? '';
    this.focused.icon.skin = row?.iconFose ?? '';
    this.showFocus();
    const guideNode = GUIDE_NODES[menu.data];
    if (guideNode) registry.mgrGuide.registerGuideNode(guideNode, this.resNode, true);
  }
  updateWearState(ticked: boolean) {
    this.tick.visible = ticked;
  }

  private onClick() {
    playPop(this.resNode);
    RoomMenuItem.open(this.menu);
  }
  private showFocus() {
    const isFocused = RoomMenuItem.selectType === this.partType;
    this.plain.look.visible = !isFocused;
    this.focused.look.visible = isFocused;
  }
}
