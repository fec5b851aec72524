import { RoleAvatar } from '../../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { AnimationId, ContractIdx, EffectId, PartId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { db } from '../../../../data/tables/db';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { isClipLoaded } from '../../../../render/models/isClipLoaded';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import type { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { Atelier } from '../Atelier';

/** For how many seconds an effect on the body plays. */
const ON_BODY = 5;

/** One thing that the character does, with its effect. */
export interface ShowAct {
  readonly body: AnimationId;
  readonly face: AnimationId;
  readonly effect?: EffectId;
}

/** A character shows in the tailor's room what was made for her. */
export class FashionShow {
  private readonly room: Atelier;
  readonly avatar: RoleAvatar | null = null;
  private acts: readonly ShowAct[] = [];
  private ended: Done | null = null;

  static addPreloadRes(loader: ResLoader, role: ContractIdx, acts: readonly ShowAct[], garment?: PartId) {
    Atelier.addPreloadRes(loader);
    mgrPart.addPartResList(mgrGame.lookOf(role), loader, true);
    if (garment) mgrPart.addPartResList([garment], loader, false, true);
    for (const { body, face, effect } of acts) {
      loader.addAnimationId(body, face);
      loader.addParticleId(effect);
    }
  }

  /**
   * `dressed` runs when the character wears the garment from the workbench, or her own clothes if there is none. An
   * unknown character shows nothing.
   */
  constructor(panel: PanelBase3D, role: ContractIdx, garment: PartId | null, dressed: Done) {
    this.room = new Atelier(panel, 'ResultCamera');
    if (!db.get_role_contract_db(role)) return;
    // The character may be dressed before this constructor ends.
    const tell = () => panel.scheduleOnce(0, dressed);
    const avatar = new RoleAvatar(mgrGame.lookOf(role), (loaded) => {
      loaded.bUseTempDiy = true;
      loaded.setParts(garment ? [garment] : [], false, tell);
    });
    this.avatar = panel.scene3DBack.root.addChild(avatar);
    avatar.on('Enter', this, this.onEnter);
    avatar.on('Exit', this, this.onExit);
  }

  /** Plays the acts one after the other. Those whose clips failed to load are left out. */
  play(acts: readonly ShowAct[], ended: Done) {
    this.acts = acts.filter(({ body }) => isClipLoaded(body));
    this.ended = ended;
    if (!this.avatar || this.acts.length === 0) return this.end();
    this.avatar.playAnimations(
      this.acts.map(({ body }) => body),
      false,
      0.1,
    );
  }
  private onEnter(clip: AnimationId) {
    const act = this.acts.find(({ body }) => body === clip);
    if (!act || !this.avatar) return;
    this.avatar.baseFace.playAnim(act.face, 0.1, false);
    if (act.effect) this.avatar.baseBody.node.addChild(new ParticleNode(act.effect)).playAndAutoDestroy(ON_BODY);
  }
  private onExit(clip: AnimationId) {
    if (clip === this.acts.at(-1)?.body) this.end();
  }
  private end() {
    const { ended } = this;
    this.ended = null;
    this.acts = [];
    ended?.();
  }

  dispose() {
    this.ended = null;
    this.avatar?.destroy();
    this.room.dispose();
  }
}
