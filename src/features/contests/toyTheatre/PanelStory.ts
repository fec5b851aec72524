/*
 * Runs a play of four steps in which each tap on a menu button drops one thing onto a 3D stage. A
 * tap locks the menu and plays the matching scene, and the end of that scene unlocks the menu or
 * moves on to the next step. After the last step a question panel picks one of two endings, and
 * then the closing buttons rise. `curIndex` and `chooseCount` hold the progress, and together with
 * the button index they decide which scene comes next.
 */
import type { SoundId } from '../../../contracts/rows';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { JUMP_PANEL } from '../../../tables/codes';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { fadeIn, growIn } from '../../../ui/effects/entrances';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { type EndingName, endings, type SceneName, scenes } from './scenes';
import { ToyStage } from './ToyStage';

/**
 * The same key serves the ad, the offer and the free wishes, so a wish added after the ad is found
 * by the next play.
 */
const AD = 'find_true_love_start';
const MUSIC: SoundId = 'story_bgm';
/**
 * `ToyStage` preloads models, clips and stars but no sounds, so a sound that is new in a scene has
 * to be added here as well.
 */
const SOUNDS: readonly SoundId[] = [
  'story_az',
  MUSIC,
  'story_cure',
  'story_dddx',
  'story_djs',
  'story_du',
  'story_hdy',
  'story_jzjj',
  'story_jzw',
  'story_jzx',
  'story_mgbb',
  'story_mgdd',
  'story_mgw',
  'story_mgx',
  'story_tzqz',
  'story_tzx',
  'story_tzy',
];

const picture = (number: number) => `res/ui/pnl_story/icon/${number}.png`;
/** The things that are handed out in each step. The last step has two bottles and one box. */
const iconArr = [
  [1, 2, 3, 4],
  [5, 6, 7, 8],
  [9, 10, 11, 12],
  [13, 13, 14],
].map((step) => step.map(picture));

/** How far the menu and the last buttons come up from below the screen. */
const BELOW = { menu: 300, buttons: 200 };
const SECONDS = 0.3;

const NODES = {
  cc_spriteSuc: 'Sprite',
  cc_buttonClose: 'UIButton',
  cc_bottomNode: 'Sprite',
  cc_menuBg: 'Sprite',
  ...numbered('cc_buttonItem', [1, 2, 3, 4], 'UIButton'),
  cc_boxBtns: 'Sprite',
  cc_buttonBack: 'UIButton',
  cc_buttonAgain: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
} as const;

/** The toy theatre: the player hands out things to three toys, and in the end decides whom the kitten helps. */
export class PanelStory extends withNodes(PanelBase3D<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private stage!: ToyStage;
  /** The step, from 0 to 3, and how many of its things have been handed out. */
  private curIndex = 0;
  /**
   * Counts within the current step only; `goOn` sets it back to 0 when the step changes.
   */
  private chooseCount = 0;
  private readonly ad = this.own(new AskedAd(AD, () => this.onAdWatched()));

  private get buttons() {
    return [this.buttonItem1, this.buttonItem2, this.buttonItem3, this.buttonItem4];
  }

  override addPreloadRes(loader: ResLoader) {
    ToyStage.addPreloadRes(loader);
    for (const sound of SOUNDS) loader.add(mgrSound.getUrl(sound), 'sound');
    loader.addImage(...iconArr.flat());
  }

  override buildUi() {
    for (const [index, { node }] of this.buttons.entries()) addUIButtonClick(node, () => this.choose(index));
    // Uses up one free wish if there is one. After an ad, `onAdWatched` adds 1 and the new play
    // takes it away here, so the balance ends where it began.
    if (mgrAdv.freeWishes(AD) > 0) mgrAdv.addFreeWishes(AD, -1);
    this.stage = this.own(new ToyStage(this, 1));
    this.fillMenu();
    this.spriteSuc.visible = false;
    this.boxBtns.visible = false;
    this.bottomNode.y = BELOW.menu;
    tween(this.bottomNode).to(SECONDS, { y: 0 }, OPTION.BACK_OUT).start();
    mgrSound.playMusic(MUSIC);
  }

  /**
   * Fills the menu for the current step and hides buttons without an icon. The last step has three
   * icons, so the fourth button goes; past the last step the list is empty and all four go.
   */
  private fillMenu() {
    const icons = iconArr[this.curIndex] ?? [];
    for (const [index, { node }] of this.buttons.entries()) {
      const icon = icons[index];
      node.visible = !!icon;
      if (!icon) continue;
      node.getChildByName('spriteActive')!.visible = false;
      node.getChildByName('spritePart')!.loadImage(icon);
      fadeIn(node, SECONDS);
    }
  }
  /**
   * The menu is locked while a scene plays. Scenes work on the last entry of the stage's `things`,
   * so a second one started in between would take over the thing of the first.
   */
  private enableButtons(isEnabled: boolean) {
    for (const button of this.buttons) {
      button.interactable = isEnabled;
      button.gray = !isEnabled;
    }
  }

  private choose(index: number) {
    this.buttons[index]!.node.visible = false;
    this.enableButtons(false);
    this.chooseCount += 1;
    // Decided before the scene starts and handed to `goOn`: in the first step the fourth tap makes
    // 4 === 4, in the last step the third makes 3 === 3.
    const isStepDone = this.chooseCount === iconArr[this.curIndex]!.length;
    if (isStepDone && this.curIndex === iconArr.length - 1) {
      tween(this.bottomNode, true).to(SECONDS, { y: BELOW.menu }).start();
    }
    // `curIndex` 1 and button index 2 give `playAction23`. The cast hides a missing name from the
    // type check, so every icon in `iconArr` needs a scene with its step and place.
    const scene = `playAction${this.curIndex + 1}${index + 1}` as SceneName;
    this.stage.play(scenes[scene], () => this.goOn(isStepDone));
  }
  /**
   * Runs when a scene has ended. Buttons used in this step stay hidden until `fillMenu` shows them
   * with the icons of the next one.
   */
  private goOn(isStepDone: boolean) {
    this.enableButtons(true);
    if (!isStepDone) return;
    this.curIndex += 1;
    this.chooseCount = 0;
    this.fillMenu();
    // After the last step `curIndex` is 4, equal to the number of steps, and only then does the
    // question follow.
    if (this.curIndex < iconArr.length) return;
    this.menuBg.visible = false;
    this.buttonClose.node.visible = false;
    const fOnChoose = (choice: 1 | 2) => this.end(choice === 1 ? 'playActionEnd1' : 'playActionEnd2');
    // The play also ends if the question fails to load.
    whenInFront(this, () => mgrAlert.openPanelLoading('PanelStoryEnd', { fOnChoose }, null, () => fOnChoose(1)));
  }

  private end(ending: EndingName) {
    // No new thing falls here, so the steps go straight to `goOn` of the stage. The box with
    // plasters is by now the last of the `things`, whatever the order of the last three taps, and
    // the ending removes it.
    this.stage.goOn(endings[ending], () => this.showSuc());
  }
  private showSuc() {
    growIn(this.spriteSuc);
    Object.assign(this.boxBtns, { y: BELOW.buttons, visible: true });
    tween(this.boxBtns).to(SECONDS, { y: 0 }, OPTION.BACK_OUT).start();
    // The flag is also the state that `on_click_buttonAgain` reads, so the tap does what the
    // button shows.
    this.spriteAdFlag.visible = mgrAdv.offer(AD);
  }

  on_click_buttonAgain() {
    if (this.spriteAdFlag.visible) this.ad.play();
    else this.playAgain();
  }
  /** Starts the play again. A player who has left stays where she is. */
  private onAdWatched(): boolean {
    // Leaves before the wish is added, so a closed panel neither changes the balance nor jumps.
    if (this.isDisposed) return false;
    // The free wish is used up when the play has loaded, because the player may turn back before.
    mgrAdv.addFreeWishes(AD, 1);
    this.playAgain();
    return true;
  }
  private playAgain() {
    mgrJumpPanel.jumpTo(JUMP_PANEL.FIND_TRUE_LOVE);
  }
  on_click_buttonBack() {
    this.leave();
  }
  override on_click_buttonClose() {
    this.leave();
  }
  private leave() {
    // Closing is left to the callback, so the panel stays open until `tryEnterMain` runs it.
    mgrGame.tryEnterMain(() => this.close());
  }
}
