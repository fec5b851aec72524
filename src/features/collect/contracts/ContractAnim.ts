import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { HubHandover } from '../../../contracts/panels';
import type { ContractIdx } from '../../../contracts/rows';
import { type Done, type PartMap, POWER, type Power } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { ResLoader } from '../../../core/load/ResLoader';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { isHuman } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { playBlackFlash } from '../../../ui/effects/flashes';
import { playDollScene } from './ceremony/dollScene';
import { playDoorScene } from './ceremony/doorScene';
import { playFarewell } from './ceremony/farewell';
import { addArrivalFiles, addFarewellFiles } from './ceremony/files';
import { addPowerFiles } from './ceremony/powers/forms';
import { PowerScene } from './ceremony/powers/PowerScene';
import { SceneBox } from './ceremony/SceneBox';
import { Stage } from './ceremony/Stage';
import { OwnScene } from './films/OwnScene';
import { contractFilmOf, farewellFilmOf } from './films/ownFilms';

/** Statistics events: a contract is made with one of these characters. */
const COMES: Readonly<Record<number, number>> = { 28: 80015, 30: 61008, 31: 62008, 32: 62009, 33: 62010 };

/** Seconds of darkness between the farewell and the arrival, and before the hub. */
const BETWEEN_SCENES = 1;
const BEFORE_HUB = 0.5;

/** What a human character says at the end, by her power. */
const HUMAN_TALKS = { [POWER.fire]: 'heihua', [POWER.water]: 'keai', none: 'wenrou' } as const;

interface ContractContext {
  /** The new character. Without one, the ceremony is only used for `getResLoader`. */
  nextContract?: ContractIdx;
  /** Whether the player changes from one character to another: true by default, false only for the first contract. */
  bSwitch?: boolean;
  powerId?: Power | null;
  /** Runs when the hub has loaded. The owner destroys the ceremony here. */
  finishCallback?: Done;
}

/**
 * The ceremony of a contract. The character belongs to the player from the start; then the previous one says goodbye,
 * the new one arrives, and the hub opens with her.
 */
export class ContractAnim extends SceneBox {
  /** The previous character, with her power, and her clothes at the time of the farewell. */
  private oldContractIdx: ContractIdx | null = null;
  private oldPowerId: Power | null | undefined;
  private oldParts: PartMap | null = null;
  private readonly bSwitch: boolean;
  private readonly mainContextData: HubHandover = {};
  /** The films in which the previous character leaves and the new one arrives, if they have any. */
  private farewell: OwnScene | null = null;
  private arrival: OwnScene | null = null;
  private stopLoading: Done = () => {};

  constructor(private readonly context: ContractContext = {}) {
    super();
    this.name = 'ContractAnim';
    this.bSwitch = context.bSwitch ?? true;
    const event = COMES[context.nextContract ?? -1];
    if (event) GameStatistics.statisCommonEvent(event);
  }

  private get role() {
    return db.get_role_contract_db(this.context.nextContract);
  }
  /** The character who leaves, if there is one. */
  private get oldRole() {
    return this.oldParts ? db.get_role_contract_db(this.oldContractIdx) : undefined;
  }

  getResLoader(loader = new ResLoader('ContractAnim')) {
    const { role, oldRole } = this;
    const { powerId } = this.context;
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    mgrPart.addPartResList(this.oldParts, loader);
    this.clearFilms();
    // With the power of fire or water, the scene is the same for every character.
    const film = powerId ? null : contractFilmOf(role);
    if (film) this.arrival = new OwnScene(film, this.oldContractIdx);
    else addArrivalFiles(loader, role);
    const lastFilm = farewellFilmOf(oldRole);
    if (lastFilm) this.farewell = new OwnScene(lastFilm, this.oldContractIdx);
    else if (oldRole) addFarewellFiles(loader, oldRole);
    for (const scene of [this.arrival, this.farewell]) scene?.addFiles(loader);
    loader.addModelId(role?.gemstoneModelId, oldRole?.gemstoneModelId);
    if (role && powerId) addPowerFiles(loader, role, powerId);
    return loader;
  }

  /** `onLoaded` runs just before the first scene starts. With `skipRelease`, the previous character simply vanishes. */
  startAnim(onLoaded?: Done, skipRelease = false) {
    const { nextContract, powerId } = this.context;
    if (this.bStart || nextContract === undefined) return;
    this.bStart = true;
    if (this.bSwitch && !mgrVideoRecorder.isRecording()) mgrVideoRecorder.startRecordGameVideo();
    this.oldContractIdx = mgrGame.contractIndex;
    this.oldPowerId = mgrGame.curRolePowerId;
    const isOther = this.oldContractIdx !== null && this.oldContractIdx !== nextContract;
    if (isOther) this.oldParts = mgrPart.partsWear;
    mgrGame.setContractRole(nextContract, powerId);
    if (this.bSwitch) models.mGoal.commit('SWITCH_ROLE');

    this.stopLoading = mgrAlert.openWait(this.keep(this.getResLoader()), () => {
      if (this.destroyed) return;
      _G.sendMsg('START_CONTRACT');
      onLoaded?.();
      if (isOther && !skipRelease && !this.role?.bSkipJieChu) this.release();
      else this.arrive();
    });
  }

  private release() {
    if (this.farewell) return this.playFilm(this.farewell, () => this.changeScene());
    Stage.load(this, (stage) => {
      const { oldRole, oldParts } = this;
      if (!stage || !oldRole || !oldParts) return this.arrive();
      this.stage = stage;
      const leaving = { role: oldRole, parts: oldParts, power: this.oldPowerId };
      playFarewell(stage, leaving, () => this.changeScene());
    });
  }
  private changeScene() {
    playBlackFlash(BETWEEN_SCENES, () => {
      if (this.destroyed) return;
      this.clearStage();
      this.arrive();
    });
  }
  private arrive() {
    if (this.arrival) {
      this.mainContextData.bExtraAnim = true;
      return this.playFilm(this.arrival, () => this.gotoRoom());
    }
    const play = (stage: Stage | null) => {
      this.stage = stage;
      if (!stage || !this.role) return this.gotoRoom();
      const { powerId } = this.context;
      const done = () => this.gotoRoom();
      if (powerId) new PowerScene(stage, this.role, powerId, done);
      else if (isHuman(this.role)) playDoorScene(stage, this.role, done);
      else playDollScene(stage, this.role, done);
    };
    Stage.load(this, play);
  }

  /** The film disappears at its end. The screen then stays dark for what follows. */
  private playFilm(film: OwnScene, ended: Done) {
    this.graphics.drawRect(0, 0, this.width, this.height, '#000000');
    film.play(() => {
      if (!this.destroyed) ended();
    });
  }

  /** The hub opens behind a moment of darkness, and takes over the character. */
  private gotoRoom() {
    playBlackFlash(BEFORE_HUB, () => {
      if (this.destroyed) return;
      this.mainContextData.avatar = this.stage?.releaseAvatar();
      this.stage?.clear();
      const opened = () => {
        this.clearStage();
        if (!this.arrival) this.playClosingTalk();
        this.context.finishCallback?.();
      };
      mgrGame.tryEnterMain(opened, { data: this.mainContextData, bSwitch: this.bSwitch });
    });
  }
  private playClosingTalk() {
    if (isHuman(this.role)) mgrSound.playTalk(HUMAN_TALKS[this.context.powerId ?? 'none']);
    else if (this.bSwitch) mgrSound.playTalk('zlv_35');
  }

  private clearFilms() {
    for (const film of [this.arrival, this.farewell]) film?.destroy();
    this.arrival = this.farewell = null;
  }
  override destroy() {
    if (this.destroyed) return;
    // A guide may be waiting for a tap that can no longer come.
    mgrGuide.sendMsgKey('CLICK_CONTRACT_CIRCLE');
    this.stopLoading();
    this.clearFilms();
    super.destroy();
  }
}

registry.ContractAnim = ContractAnim;
declare module '../../../core/registry' {
  interface Registry {
    ContractAnim: typeof ContractAnim;
  }
}
