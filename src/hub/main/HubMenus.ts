import { OPTION, tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import { QUEST_TYPE } from '../../tables/progress';
import { playUpDown } from '../../ui/effects/loops';
import type { ButtonName, NodeName } from './HubView';
import { AWAY_X } from './MainQuest';
import type { PanelMain } from './PanelMain';
import { SettingBox } from './SettingBox';
import { refreshActivityIcon, refreshButtons, refreshFollowTip, refreshPrivacyText } from './shownButtons';

interface Slide {
  /** The x where the button waits outside the screen, and the x to which it slides. */
  readonly from: number;
  readonly to: number;
  /** Seconds until the button starts to slide. */
  readonly delay: number;
}
type Slides = Readonly<Partial<Record<ButtonName | NodeName, Slide>>>;
const slide = (from: number, to: number, delay: number): Slide => ({ from, to, delay });

const SLIDES: Slides = {
  buttonDaily: slide(-150, 0, 0.3),
  buttonHotPlay: slide(-150, 160, 0.3),
  buttonBox: slide(-150, 0, 0.4),
  buttonPlay: slide(-150, 0, 0.5),
  buttonMakeClothes: slide(-150, 0, 0.6),
  buttonFashionSkating: slide(-150, 0, 0.6),
  buttonShoe: slide(-150, 0, 0.6),
  buttonDanceWithMe: slide(-150, 0, 0.7),
  buttonLaunchReward: slide(-350, 0, 0.3),
  buttonShareReward: slide(-350, 0, 0.3),
  buttonFeedSubscribe: slide(-350, 0, 0.3),
  buttonChannelMoreGame: slide(-350, 0, 0.3),
  buttonFollow: slide(-350, 0, 0.7),
  buttonTheater: slide(-350, 0, 0.9),
  buttonCompenstateKS: slide(-350, 0, 0.9),
  buttonMoreGameBox: slide(-350, 0, 1),
  buttonJumpGame: slide(-350, 0, 1),
  buttonCvMoreGame: slide(-350, 0, 1),
  buttonMoreWonderful: slide(-350, 0, 1),
  buttonMoreGame: slide(-350, 0, 1),

  settingBox: slide(150, 20, 0.3),
  buttonHotActivity: slide(150, 0, 0.4),
  buttonSwitchRole: slide(150, 0, 0.5),
  buttonRoleHouse: slide(150, 0, 0.6),
  buttonClassRoom: slide(150, 0, 0.7),
  buttonAdvanced: slide(150, 0, 0.8),
};
const FASHION_SHOW: Slides = { buttonFashionShow: slide(-150, 0, 0.7) };
const MAIN_QUEST: Slides = { buttonMainQuest: slide(AWAY_X, -7, 0.9) };

const BOTTOM_WAITS = 200;
/** How many seconds a button slides. */
const SLIDE_SECONDS = 0.3;

/** The buttons around the doll. They wait outside the screen, and slide in when she is awake. */
export class HubMenus {
  readonly settingBox: SettingBox;

  constructor(private readonly hub: PanelMain) {
    this.settingBox = new SettingBox(hub);
    this.foreach({ ...SLIDES, ...FASHION_SHOW, ...MAIN_QUEST }, (node, { from }) => {
      node.x = from;
    });
    for (const node of [hub.buttonMainQuest.node, hub.bottomNode]) node.visible = false;
    hub.bottomNode.y = BOTTOM_WAITS;
    // The button's parent moves up and down, because the button itself slides in.
    playUpDown(hub.buttonHotPlay.node.parent!);
  }
  private foreach(slides: Slides, visit: (node: Sprite, slide: Slide) => void) {
    for (const [name, each] of Object.entries(slides)) visit(this.hub.nodeOf(name as keyof typeof slides), each);
  }

  slideIn() {
    const { hub } = this;
    this.foreach(SLIDES, slideTo);
    if (db.cop.b_show_fashion_show_btn > 0) this.foreach(FASHION_SHOW, appear);
    hub.bottomNode.visible = true;
    tween(hub.bottomNode).to(SLIDE_SECONDS, { y: 0 }, OPTION.BACK_OUT).start();
    this.showMainQuest();
  }
  /** The main quests come with the other menus, but not as long as a guide leads the player. */
  showMainQuest() {
    const { hub } = this;
    const areMenusIn = hub.bottomNode.visible;
    if (!areMenusIn || registry.mgrGuide.isGuiding || models.mQuest.isAllFinish(QUEST_TYPE.main)) return;
    this.foreach(MAIN_QUEST, appear);
    hub.mainQuest.update();
  }

  /** Updates the buttons when the online parameters have arrived or changed. */
  refresh() {
    const { hub } = this;
    refreshButtons(hub);
    refreshFollowTip(hub);
    refreshPrivacyText(hub);
    refreshActivityIcon(hub);
  }
}

/** For a button that is not always there. */
function appear(node: Sprite, slide: Slide) {
  node.visible = true;
  slideTo(node, slide);
}
function slideTo(node: Sprite, { to, delay }: Slide) {
  tween(node, true).delay(delay).to(SLIDE_SECONDS, { x: to }, OPTION.BACK_OUT).start();
}
