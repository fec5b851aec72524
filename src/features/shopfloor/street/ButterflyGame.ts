import type { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { _G } from '../../../core/_G';
import { mgrSound } from '../../../core/sound/mgrSound';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { GModel } from '../../../render/models/GModel';
import { Particle } from '../../../render/models/Particle';
import { ButterflyMaker } from './ButterflyMaker';
import type { RoomOutside } from './RoomOutside';

/** During the game the doll stands this many metres away, where she is invisible. */
const AWAY = 100;

/**
 * The butterfly game in the street: night falls, the doll disappears in a bright light, and a wand catches the
 * butterflies for her.
 */
export class ButterflyGame {
  private readonly handWand = _G.poolManager.get(GModel, MODEL_DB_ID.mofabang);
  private readonly wand = _G.poolManager.get(GModel, MODEL_DB_ID.mofabang_anim);
  private readonly maker: ButterflyMaker;

  constructor(
    private readonly room: RoomOutside,
    private readonly doll: RoleAvatar,
  ) {
    const { handWand, wand } = this;
    handWand.initPaint();
    doll.baseBody.addToChild('Guadian_mofabang', handWand);
    _G.poolManager.get(Particle, '112').play(null, 5, 1, room.root);
    wand.setParent(room.hudieNode.getChildByName('MoFaBang'));
    wand.hide();
    this.maker = new ButterflyMaker(room.hudieNode, room.camera, wand);
    room.mainToLingGan(doll, handWand, () => this.begin());
    room.switchToNight();
  }

  private begin() {
    this.doll.transform.localPositionX = AWAY;
    this.doll.playIdle();
    this.room.lingGanToMain();
    this.handWand.hide();
    this.wand.show();
    this.wand.playAnim(MODEL_ANIM.MFB_IDLE, 0, true);
    this.maker.start();
    mgrSound.playTalk('zlv_26');
  }

  start() {
    this.maker.start();
  }
  onTouchDown() {
    this.maker.onTouchDown();
  }
  update(seconds: number) {
    this.maker.update(seconds);
  }

  /** Ends the game, and brings back daylight and the doll. */
  finish() {
    this.dispose();
    this.room.moveToMain();
    this.room.switchToDay();
    this.doll.transform.localPositionX = 0;
  }
  dispose() {
    this.maker.dispose();
    for (const wand of [this.handWand, this.wand]) _G.poolManager.put(wand);
  }
}
