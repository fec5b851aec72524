/*
 * Plays a timed show on a 3D panel: a doll presents itself, a flash covers the change of clothes,
 * and the doll rejoices in the new suit. The constructor starts everything at once and schedules
 * the rest on the panel's clock, so creating the object is all a caller does. The same reward
 * parts that dress the doll are also handed to `mgrPart` as worn parts.
 */
import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { EffectId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { ANIMATION_DB_ID, EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import type { Sprite } from '../../../platform';
import { Particle } from '../../../render/models/Particle';
import type { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { mgrRoleTest } from '../mgrRoleTest';

const PETALS = EFFECT_DB_ID.eff_ui_bg_hua;
const FLASH = EFFECT_DB_ID.e_bingzhui;
const MAGIC: EffectId = 'e_hhkq_lizi_01';
const SHINE: EffectId = 'e_tgz_lizi_02';
const PRESENTS = ANIMATION_DB_ID.jiesuan_phzhanshi02;
const REJOICES = ANIMATION_DB_ID.jiesuan_phjiesuan05;

/** Seconds from the start of the show. */
const AT = { flash: 1.6, change: 1.83, end: 5.6 };
const FLASH_SIZE = 1.3;
/** How many seconds the effects on the doll's body play. */
const ON_BODY = 5;

/** The player's character changes into the suit of the fate test, in a shower of petals. */
export class DressingShow {
  private readonly avatar: RoleAvatar;

  /**
   * Lists everything the show plays, including the parts of the suit, so it has to run on the
   * panel's loader before the show is created.
   */
  static addPreloadRes(loader: ResLoader) {
    loader.addParticleId(PETALS, FLASH, MAGIC, SHINE);
    loader.addAnimationId(PRESENTS, REJOICES);
    mgrPart.addPartResList(mgrRoleTest.roleTestRewardParts, loader);
  }

  constructor(
    private readonly panel: PanelBase3D,
    places: { readonly petals: Sprite; readonly flash: Sprite },
    ended: Done,
  ) {
    panel.playEffectOn(PETALS, places.petals);
    this.avatar = panel.scene3DBack.root.addChild(new RoleAvatar());
    // The first effect on the body waits for the doll's own `Enter` event, while the later steps
    // follow the clock.
    this.avatar.once('Enter', this, () => this.playOnBody(MAGIC));
    this.avatar.playAnimation(PRESENTS, false);
    // The flash starts 0.23 seconds before the change, so it is already playing when the parts are
    // swapped.
    panel.scheduleOnce(AT.flash, () => panel.playEffectOn(FLASH, places.flash).setScale(FLASH_SIZE));
    panel.scheduleOnce(AT.change, () => this.change());
    panel.scheduleOnce(AT.end, ended);
  }
  /**
   * Each effect gets its own stop after five seconds. The one from the change starts at 1.83 and
   * is due to stop at 6.83, later than `ended` at 5.6.
   */
  private playOnBody(id: EffectId) {
    const effect = this.panel.takeFromPool(Particle, id);
    effect.setParent(this.avatar);
    effect.play();
    this.panel.scheduleOnce(ON_BODY, () => effect.stop());
  }
  private change() {
    const parts = mgrRoleTest.roleTestRewardParts;
    this.playOnBody(SHINE);
    this.avatar.setParts(parts);
    this.avatar.playAnimation(REJOICES, false);
    // `setParts` dresses only this doll, so each part is passed on separately as worn.
    for (const part of parts) mgrPart.setWearPart(part);
  }
}
