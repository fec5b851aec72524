import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { ContractIdx } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { ResLoader } from '../../../../core/load/ResLoader';
import { registry } from '../../../../core/registry';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { defaultPartsOf, isHuman } from '../../../../data/tables/characters';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Model } from '../../../../render/models/Model';
import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { FINGER_EFFECT } from '../../../../ui/effects/GuideFinger';
import { addFiles, type Files } from '../ceremony/files';
import { SceneBox } from '../ceremony/SceneBox';
import { atEnd, atSecond, Stage } from '../ceremony/Stage';
import { CALM, lightBook, ON_DOOR } from '../ceremony/steps';
import { DOOR_AIR, DOOR_LIGHT, DOOR_VIEW } from './lockedDoor';

const FILES: Files = {
  models: [MODEL_DB_ID.shexiangji_lahuilai, MODEL_DB_ID.tmzm, MODEL_DB_ID.suolian, MODEL_DB_ID.magicbook],
  clips: [
    MODEL_ANIM.FACE_LAHUILAI01,
    MODEL_ANIM.FACE_LAHUILAI02,
    MODEL_ANIM.FACE_LAHUILAI03,
    MODEL_ANIM.SHENTI_LAHUILAI01,
    MODEL_ANIM.SHENTI_LAHUILAI02,
    MODEL_ANIM.SHENTI_LAHUILAI03,
    MODEL_ANIM.SHEXIANGJI_LAHUILAI01,
    MODEL_ANIM.SHEXIANGJI_LAHUILAI02,
    MODEL_ANIM.SHEXIANGJI_LAHUILAI03,
    MODEL_ANIM.TMZM_LAHUILAI01,
    MODEL_ANIM.TMZM_LAHUILAI02,
    MODEL_ANIM.TMZM_LAHUILAI03,
    MODEL_ANIM.MAGICBOOK_LAHUILAI01,
    MODEL_ANIM.MAGICBOOK_LAHUILAI02,
    MODEL_ANIM.MAGICBOOK_LAHUILAI03,
    MODEL_ANIM.SUOLIAN,
  ],
  effects: ['255', '256', '257', '258', '259', '260', '261', FINGER_EFFECT],
};
const DOOR_OPENS = '261';
/** The lights when the book flies home, and those that come with the chain. */
const BOOK_CLOSES = '259';
const CHAIN_LIGHTS = ['255', '260'];

/**
 * Seconds until the character steps out of the door, until her book follows, and until the locked door shines again.
 */
const SHE_COMES = 151 / 30;
const BOOK_COMES = 200 / 30;
const SHINES_AGAIN = 5;
/** Seconds for which the locked door is shown. */
const REST = 2;

interface LockContext {
  /** The character who is locked up. */
  contractIdx: ContractIdx;
  /** Runs when the next screen is open. */
  finishCallback?: Done;
  /** Set when the theatre plays the scene. It then ends on the hub and not in the queen's class. */
  bTheater?: boolean;
}

/** How a character was locked up: she steps out of the magic door, and a chain with four locks pulls her back. */
export class RoleContractLockAnim extends SceneBox {
  private door: Model | null = null;
  private book: Model | null = null;

  constructor(private readonly context: LockContext) {
    super();
    this.name = 'RoleContractLockAnim';
  }

  private getResLoader() {
    const loader = new ResLoader('RoleContractLockAnim');
    mgrPart.addPartResList(defaultPartsOf(this.context.contractIdx), loader, true);
    addFiles(loader, FILES);
    return loader;
  }
  startAnim(onLoaded?: Done) {
    if (this.bStart) return;
    this.bStart = true;
    mgrVideoRecorder.startRecordGameVideo();
    mgrAlert.openWait(this.keep(this.getResLoader()), () => {
      if (this.destroyed) return;
      _G.sendMsg('START_CONTRACT');
      onLoaded?.();
      Stage.load(this, (stage) => {
        this.stage = stage;
        if (stage) this.openDoor(stage);
        else this.leave();
      });
    });
  }

  private openDoor(stage: Stage) {
    this.door = stage.put(MODEL_DB_ID.tmzm);
    this.shineDoor(true);
    stage.film(MODEL_DB_ID.shexiangji_lahuilai, DOOR_VIEW);
    for (const effect of DOOR_AIR) stage.addEffect(effect);
    stage.play(
      [
        [this.door, MODEL_ANIM.TMZM_LAHUILAI01],
        [stage.camera, MODEL_ANIM.SHEXIANGJI_LAHUILAI01],
      ],
      atSecond(SHE_COMES, () => this.bringHer(stage)),
      atSecond(BOOK_COMES, () => this.bringBook(stage)),
      atEnd(() => this.wait(stage)),
    );
  }
  private shineDoor(isOn: boolean) {
    const light = this.door?.callable && this.door.findChild(DOOR_LIGHT);
    if (light) light.active = isOn;
  }
  private bringHer(stage: Stage) {
    stage.addEffect(DOOR_OPENS);
    const { contractIdx } = this.context;
    stage.dress(defaultPartsOf(contractIdx), isHuman(db.get_role_contract_db(contractIdx)), (avatar) => {
      avatar?.changeToNormalState();
      avatar?.inactiveCol(CALM);
      stage.play(
        [
          [avatar?.baseBody, MODEL_ANIM.SHENTI_LAHUILAI01],
          [avatar?.baseFace, MODEL_ANIM.FACE_LAHUILAI01],
        ],
        atEnd(() => avatar?.activeCol()),
      );
    });
  }
  private bringBook(stage: Stage) {
    this.book = stage.put(MODEL_DB_ID.magicbook);
    stage.play([[this.book, MODEL_ANIM.MAGICBOOK_LAHUILAI01]]);
  }

  private wait(stage: Stage) {
    const stopWaiting = stage.repeat([
      [this.door, MODEL_ANIM.TMZM_LAHUILAI02],
      [stage.camera, MODEL_ANIM.SHEXIANGJI_LAHUILAI02],
      [stage.avatar?.baseBody, MODEL_ANIM.SHENTI_LAHUILAI02],
      [stage.avatar?.baseFace, MODEL_ANIM.FACE_LAHUILAI02],
      [this.book, MODEL_ANIM.MAGICBOOK_LAHUILAI02],
    ]);
    stage.awaitTap(ON_DOOR, () => {
      mgrGuide.sendMsgKey('CLICK_CONTRACT_BOX');
      stopWaiting();
      this.lock(stage);
    });
  }
  private lock(stage: Stage) {
    const { door, book } = this;
    const { avatar, camera } = stage;
    this.shineDoor(false);
    lightBook(stage, book, BOOK_CLOSES);
    const chain = stage.put(MODEL_DB_ID.suolian);
    for (const effect of CHAIN_LIGHTS) stage.addEffect(effect);
    stage.play(
      [
        [door, MODEL_ANIM.TMZM_LAHUILAI03],
        [camera, MODEL_ANIM.SHEXIANGJI_LAHUILAI03],
        [chain, MODEL_ANIM.SUOLIAN],
      ],
      atSecond(SHINES_AGAIN, () => this.shineDoor(true)),
      atEnd(() => stage.later(REST, () => this.leave())),
    );
    stage.play(
      [
        [avatar?.baseBody, MODEL_ANIM.SHENTI_LAHUILAI03],
        [avatar?.baseFace, MODEL_ANIM.FACE_LAHUILAI03],
      ],
      atEnd(() => {
        if (avatar) avatar.active = false;
      }),
    );
    stage.play(
      [[book, MODEL_ANIM.MAGICBOOK_LAHUILAI03]],
      atEnd(() => book?.hide()),
    );
  }

  private leave() {
    mgrVideoRecorder.stopRecordGameVideo();
    const finish = () => {
      if (this.destroyed) return;
      this.clearStage();
      this.context.finishCallback?.();
    };
    if (this.context.bTheater) mgrGame.tryEnterMain(finish);
    else mgrAlert.openPanelLoading('PanelClassQueenMain', undefined, finish);
  }

  override destroy() {
    if (this.destroyed) return;
    // A guide may be waiting for a tap that can no longer come.
    mgrGuide.sendMsgKey('CLICK_CONTRACT_CIRCLE');
    super.destroy();
  }
}

registry.RoleContractLockAnim = RoleContractLockAnim;
declare module '../../../../core/registry' {
  interface Registry {
    RoleContractLockAnim: typeof RoleContractLockAnim;
  }
}
