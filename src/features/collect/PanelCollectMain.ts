/*
 * Shows five floating islands with their progress and opens the collection behind the one that is
 * tapped. `WAYS` drives it: its keys also form the names of the nodes, so one loop can wire the
 * buttons and another can fill the bars. Messages about new finds run the same refresh as the
 * first build. A tap zooms the background and darkens the screen, and the next panel opens when
 * the zoom ends.
 */
import { mgrSuit } from '../../avatar/suits/mgrSuit';
import type { ContextOf, PanelName } from '../../contracts/panels';
import { OPTION, scaleTo, tween } from '../../core/motion/tween';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../core/sound/mgrSound';
import { MUSIC } from '../../data/constants/MUSIC';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrAlert } from '../../hub/mgrAlert';
import type { Box } from '../../platform';
import { mgrGuide } from '../../scripts/guide/mgrGuide';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { addUIButtonClick } from '../../ui/helper/taps';
import { UITip } from '../../ui/widgets/UITip';
import { mgrCollect } from './mgrCollect';
import type { Progress } from './progress';
import { type Collection, ZOOMS } from './zooms';

/** The statistics stage that lasts while the screen is open. */
const STAGE = 37022;

/**
 * Slightly longer than `SHADE_TIME`, so the shade has reached its full darkness when the next
 * panel is asked for.
 */
const ZOOM_TIME = 0.71;
const SHADE_TIME = 0.7;
const SHADE = 0.8;
/** Seconds between two checks whether a suit's reward waits. */
const REWARD_PERIOD = 0.5;
/** How far the islands float up and down, and how long each way takes. */
const FLOAT = { height: 8, seconds: 0.8, pause: 0.1 };

interface Way<Name extends PanelName> {
  /** The statistics event of the button. */
  readonly event: number;
  readonly panel: Name;
  readonly context?: ContextOf<Name>;
  /**
   * Gives what the player has, then the total. It is called as a method of this entry, so a
   * function put here must not expect `this` to be `mgrCollect` unless it is bound.
   */
  readonly progress: () => Progress;
}
/**
 * Returns its argument unchanged. The call lets TypeScript infer `Name` from `panel` and check
 * `context` against that very panel, which the wider type of `WAYS` would not do.
 */
const way = <Name extends PanelName>(order: Way<Name>) => order;

/** The collections, in the order in which their islands start to float. */
const WAYS: Readonly<Record<Collection, Way<PanelName>>> = {
  Role: way({ event: 37004, panel: 'PanelCollectRoleEmaki', progress: mgrCollect.getRoleCollectProgress }),
  House: way({
    event: 37002,
    panel: 'PanelRoleHouseMap',
    context: { bFromCollect: true },
    progress: mgrCollect.getHouseCollectProgress,
  }),
  Pet: way({ event: 37003, panel: 'PanelCollectPetEmaki', progress: mgrCollect.getPetCollectProgress }),
  Staff: way({ event: 37005, panel: 'PanelCollectStaffDetail', progress: mgrCollect.getStaffCollectProgress }),
  Suit: way({ event: 37001, panel: 'PanelSuitType', progress: mgrCollect.getSuitCollectProgress }),
};
/**
 * A name added here also needs its `button`, `box`, `barMask` and `labelProgress` nodes in
 * `NODES`, and an entry in `ZOOMS`.
 */
const collections = Object.keys(WAYS) as Collection[];

const NODES = {
  cc_buttonRole: 'UIButton',
  cc_buttonSuit: 'UIButton',
  cc_buttonHouse: 'UIButton',
  cc_buttonStaff: 'UIButton',
  cc_buttonPet: 'UIButton',
  cc_boxRole: 'Box',
  cc_boxSuit: 'Box',
  cc_boxHouse: 'Box',
  cc_boxStaff: 'Box',
  cc_boxPet: 'Box',
  cc_barMaskRole: 'UIBarMask',
  cc_barMaskSuit: 'UIBarMask',
  cc_barMaskHouse: 'UIBarMask',
  cc_barMaskStaff: 'UIBarMask',
  cc_barMaskPet: 'UIBarMask',
  cc_labelProgressRole: 'Label',
  cc_labelProgressSuit: 'Label',
  cc_labelProgressHouse: 'Label',
  cc_labelProgressStaff: 'Label',
  cc_labelProgressPet: 'Label',
  cc_bg: 'Box',
  cc_mask: 'Sprite',
  cc_buttonClose: 'UIButton',
} as const;

/** The main screen of the collections: an island for each of the five, which shows how full it is. */
export class PanelCollectMain extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  override buildUi() {
    if (!mgrGuide.isAllGuideFinished()) mgrGuide.dispatchGuide('ENTER_COLLECT_MAIN');
    const refresh = () => this.refreshProgress();
    this.registerMsg({
      CONTRACT_UNLOCK: refresh,
      PET_UNLOCK: refresh,
      UNLOCK_ROLE_HOUSE: refresh,
      GET_STAVE_CHIP: refresh,
      ITEM_CHANGE: refresh,
    });
    this.showShade(false);
    refresh();
    this.own(new UITip(this.boxSuit, () => mgrSuit.hasAwardSuit(), REWARD_PERIOD));
    for (const [place, name] of collections.entries()) {
      addUIButtonClick(this[`button${name}`].node, () => this.clickEvent(name));
      // The starts are staggered by 0.1 seconds: the first island starts at 0, the fifth at 0.4.
      float(this[`box${name}`], place * FLOAT.pause);
    }
    this.own(GameStatistics.stay(STAGE));
    // Called by hand so that the first opening also resets the search and starts the music.
    this.onReturn();
  }
  /** Coming back here ends the search for a particular thing. */
  override onReturn() {
    mgrCollect.resetAll();
    mgrSound.playMusic(MUSIC.bedroom);
  }
  override regGuide() {
    mgrGuide.registerGuideNode('PanelCollectMain.buttonSuit', this.buttonSuit.node);
  }

  private refreshProgress() {
    for (const name of collections) {
      const [have, all] = WAYS[name].progress();
      // An empty collection counts as 0 instead of dividing by zero. The text is rounded down, so
      // 199 of 200 shows 99%, and 100% appears only when nothing is missing.
      const share = all > 0 ? have / all : 0;
      this[`barMask${name}`].progress = share;
      this[`labelProgress${name}`].text = `${Math.floor(share * 100)}%`;
    }
  }

  /** Zooms in on an island, and then opens its collection. */
  private clickEvent(name: Collection) {
    const { event, panel, context } = WAYS[name];
    GameStatistics.statisCommonEvent(event);
    const { posX, posY, pivotX, pivotY } = ZOOMS[name];
    // Scaling leaves the pivot in place, so the pivot and the matching position are set together
    // before the zoom begins.
    Object.assign(this.bg, { pivotX, pivotY, x: posX, y: posY });
    this.buttonClose.node.visible = false;
    // This must come before the tween, because it sets the alpha back to 0, from where the
    // darkening starts.
    this.showShade(true);
    tween(this.mask).to(SHADE_TIME, { alpha: SHADE }).start();
    // This screen stays open behind the loading and closes when `openPanelLoading` calls the
    // function it is given.
    const open = () => mgrAlert.openPanelLoading(panel, context, () => this.close());
    tween(this.bg).to(ZOOM_TIME, scaleTo(2), OPTION.SINE_IN_OUT).call(open).start();
  }
  /** The shade also blocks further taps. */
  private showShade(isShown: boolean) {
    Object.assign(this.mask, { alpha: 0, visible: isShown });
  }

  override on_click_buttonClose() {
    // Three steps follow one another: the player confirms, `tryEnterMain` is asked for the main
    // screen, and its callback closes this one.
    const leave = () => mgrGame.tryEnterMain(() => this.close());
    mgrAlert.askToLeave('collection', leave);
  }
}

/** Makes an island float up and down forever. */
function float(island: Box, pause: number) {
  const { y } = island;
  const { height, seconds } = FLOAT;
  // For an island at 100 the stops are 92, 100, 108 and 100, which takes 3.2 seconds. The last
  // stop is the starting height, so the repetition has no jump. The delay stays outside the loop
  // and is waited for once.
  const ways = [y - height, y, y + height, y].map((to) => tween<Box>().to(seconds, { y: to }, OPTION.SINE_IN_OUT));
  tween(island)
    .delay(pause)
    .repeatForever(tween<Box>().sequence(...ways))
    .start();
}
