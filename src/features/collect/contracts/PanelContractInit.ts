import type { ContractIdx } from '../../../contracts/rows';
import { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { mgrSound } from '../../../core/sound/mgrSound';
import { randomOne } from '../../../core/tools/picks';
import { MUSIC } from '../../../data/constants/MUSIC';
import { EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import type { Point } from '../../../tables/types';
import { freeView } from '../../../ui/base/freeView';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { numbered, withNodes } from '../../../ui/base/withNodes';
import { FINGER_EFFECT } from '../../../ui/effects/GuideFinger';
import { middleOf } from '../../../ui/helper/places';
import { addUIButtonClick } from '../../../ui/helper/taps';
import { PanelWait } from '../../../ui/loading/PanelWait';
import { ContractAnim } from './ContractAnim';

/** The dolls, in the order in which their petals open. */
const DOLLS = [1, 0, 2, 3, 4, 5, 6] as const;
type Doll = (typeof DOLLS)[number];

const NODES = {
  cc_bg: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_boxButtons: 'Box',
  ...numbered('cc_buttonRole', DOLLS, 'UIButton'),
  ...numbered('cc_spriteRole', DOLLS, 'Sprite'),
  ...numbered('cc_spriteActive', DOLLS, 'Sprite'),
  cc_spriteCenterCircle: 'Sprite',
  cc_spriteTitle: 'Sprite',
} as const;

/** For each doll, the point that stays in place while the background zooms in, from the middle of the picture. */
const ZOOM_POINTS: Readonly<Record<Doll, Point>> = {
  0: [246, -222],
  1: [1, -341],
  2: [307, 46],
  3: [137, 256],
  4: [-138, 261],
  5: [-288, 46],
  6: [-248, -224],
};

/** Statistics events: the wheel opens; a doll is chosen, with an event for each doll and one for all. */
const OPENS = 1003;
const TAKES: Readonly<Record<Doll, number>> = { 0: 2003, 1: 2004, 2: 2005, 3: 2006, 4: 2007, 5: 2039, 6: 2040 };
const TAKES_ANY = 41027;

const PICTURES = ['res/ui/pnl_contract_init/', 'res/atlas/ui/pnl_contract_init', 'res/icon/character/'];

const BURST = EFFECT_DB_ID['83_ui_once_bao_11'];
const BURST_TIME = 4;
const BURST_LINGERS = 2;
/** The scale of the chosen doll beside the others, and the scale at which she waits for the ceremony. */
const CHOSEN = 1.1;
const ALONE = 2.5;
/** Where her feet are then, so that she stands in the middle of the screen. */
const WAITING_Y = 225;
/** After this many seconds without a tap, a finger points at the button. */
const HESITATION = 5;

/**
 * A new player chooses one of seven dolls, who stand on the petals of a wheel. The ceremony of the contract follows.
 */
export class PanelContractInit extends withNodes(PanelBase3D, NODES) {
  override openAndCloseAnimEnabled = false;
  /** What the panel and the ceremony need. */
  static getResLoader(): ResLoader {
    const loader = new ContractAnim().getResLoader();
    loader.addPrefab2D('res/ui/PanelContractInit.json');
    return loader;
  }

  private selectRoleIdx: Doll | null = null;
  private bClickOk = false;

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(BURST);
  }

  private petal(doll: Doll) {
    return this[`buttonRole${doll}`].node;
  }

  override buildUi() {
    for (const doll of DOLLS) {
      addUIButtonClick(this.petal(doll), () => this.selectRole(doll));
      this[`spriteRole${doll}`].alpha = 0;
      this[`spriteActive${doll}`].visible = false;
      Object.assign(this.petal(doll), PROP.SCALE0);
    }
    for (const node of [this.spriteCenterCircle, this.buttonOk.node]) Object.assign(node, PROP.SCALE0);
    this.boxButtons.rotation = -90;
    this.scheduleOnce(0.3, () => this.playUiIn());
    GameStatistics.statisCommonEvent(OPENS);
    mgrGuide.registerGuideNode('PanelContractInit.buttonOk', this.buttonOk.node);
    this.registerMsg({ GUIDE_SELECT_ROLE: () => this.letHerChoose() });
    // The files of the ceremony load while the player chooses.
    const loader = PanelContractInit.getResLoader();
    this.own(loader.keepFiles());
    loader.loadAll();
  }

  /** The wheel turns in while its petals open one after the other. Then the dolls appear. */
  private playUiIn() {
    tween(this.boxButtons).to(0.5, { rotation: 0 }).start();
    tween(this.spriteCenterCircle).to(0.2, scaleTo(1.05)).to(0.1, scaleTo(0.97)).to(0.2, PROP.SCALE1).start();
    for (const [index, doll] of DOLLS.entries()) {
      tween(this.petal(doll))
        .delay(index / 30)
        .to(0.2, { scaleX: 0.5, scaleY: 0 })
        .to(0.1, { scaleX: 1, scaleY: 1.05 })
        .to(0.22, { scaleX: 1, scaleY: 0.95 })
        .to(0.28, PROP.SCALE1)
        .start();
    }
    // These are timers, because a tap on a petal stops its animation, but must not stop what follows.
    const lastOpens = (DOLLS.length - 1) / 30;
    this.scheduleOnce(lastOpens + 0.3, () => this.showDolls());
    this.scheduleOnce(lastOpens + 0.8, () => this.endIntro());
  }
  private showDolls() {
    mgrAlert.playParticleEffect(BURST, middleOf(this.spriteCenterCircle), BURST_TIME, BURST_LINGERS);
    for (const doll of DOLLS) tween(this[`spriteRole${doll}`]).delay(0.13).to(0.2, PROP.ALPHA1).start();
  }
  private endIntro() {
    if (this.selectRoleIdx === null) this.selectRole(randomOne(DOLLS));
    mgrGuide.dispatchGuide('START_GAME');
  }

  private selectRole(chosen: Doll) {
    if (this.bClickOk) return;
    this.selectRoleIdx = chosen;
    for (const doll of DOLLS) {
      const petal = this.petal(doll);
      const light = this[`spriteActive${doll}`];
      for (const node of [petal, light]) clearTween(node);
      Object.assign(petal, PROP.SCALE1);
      Object.assign(light, { alpha: 1, visible: doll === chosen });
      tween(this[`spriteRole${doll}`])
        .to(0.3, scaleTo(doll === chosen ? CHOSEN : 1), OPTION.BACK_OUT)
        .start();
    }
    tween(this.petal(chosen)).to(0.2, { scaleX: 1.05, scaleY: 1.1 }).start();
    // Brings the chosen doll in front of her neighbours.
    this[`spriteRole${chosen}`].parent?.addChild(this[`spriteRole${chosen}`]);
    tween(this[`spriteActive${chosen}`])
      .to(0.5, { alpha: 0.5 })
      .delay(0.3)
      .to(0.5, PROP.ALPHA1)
      .delay(0.3)
      .union()
      .repeatForever()
      .start();
    tween(this.buttonOk.node).to(0.3, PROP.SCALE1, OPTION.BACK_OUT).start();
  }

  private letHerChoose() {
    // The hub's music already plays here. Loading it earlier would delay the choice.
    mgrSound.playMusic(MUSIC.bedroom);
    this.scheduleOnce(HESITATION, () => this.pointAtOk());
  }
  private pointAtOk() {
    if (this.bClickOk) return;
    this.playEffectOn(FINGER_EFFECT, this.buttonOk.node, 100);
  }

  on_click_buttonOk() {
    const { selectRoleIdx } = this;
    if (selectRoleIdx === null) return;
    this.bClickOk = true;
    this.buttonOk.interactable = false;
    mgrSound.playMusic(MUSIC.bedroom);
    this.removeEffect(FINGER_EFFECT);
    tween(this.buttonOk.node, true).to(0.2, PROP.ALPHA0).start();
    GameStatistics.statisCommonEvent(TAKES[selectRoleIdx]);
    GameStatistics.statisCommonEvent(TAKES_ANY, selectRoleIdx);
    this.leaveAlone(selectRoleIdx);
    this.zoomIn(selectRoleIdx);
    // Loads the hub, which follows the ceremony.
    const hub = new ResLoader('hub');
    hub.addPrefab2D('res/ui/PanelMain.json');
    hub.loadAll();
  }
  /** The wheel and the other dolls fade away. */
  private leaveAlone(chosen: Doll) {
    const others = DOLLS.filter((doll) => doll !== chosen).map((doll) => this[`spriteRole${doll}`]);
    for (const node of [this.boxButtons, this.spriteCenterCircle, this.spriteTitle, ...others]) {
      tween(node).to(0.4, PROP.ALPHA0).start();
    }
  }
  private zoomIn(chosen: Doll) {
    const ceremony = this.addCeremony(chosen);
    const [x, y] = ZOOM_POINTS[chosen];
    const { bg } = this;
    Object.assign(bg, { x, y, pivotX: x, pivotY: y });
    tween(bg).to(0.71, scaleTo(2)).start();
    tween(this[`spriteRole${chosen}`], true)
      .to(0.7, { x: 0, y: WAITING_Y, alpha: 1, ...scaleTo(ALONE) }, OPTION.SINE_OUT)
      .start();
    this.scheduleOnce(0.71, () => {
      // On a slow connection this screen is visible again after the ceremony. By then the doll has left it.
      const leave = () => this[`spriteRole${chosen}`].setVisible(false);
      // A player who skips the tutorial here was given a doll by it, but has never seen her. So nobody says goodbye.
      ceremony.startAnim(leave, true);
      mgrPanel.findPanel(PanelWait)?.stepAside();
    });
  }
  private addCeremony(nextContract: ContractIdx): ContractAnim {
    const finishCallback = () => this.close();
    const ceremony = new ContractAnim({ nextContract, bSwitch: false, finishCallback });
    return this.resNode.addChild(ceremony);
  }

  override dispose() {
    super.dispose();
    // The wheel is never shown again, so its pictures can be freed.
    freeView(this.resourceName, ...PICTURES);
  }
}
