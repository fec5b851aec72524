/** What the player sees and hears when she has won something. */
import { _G } from '../../core/_G';
import { mgrSound } from '../../core/sound/mgrSound';
import type { Sprite } from '../../platform';
import { middleOf } from '../../ui/helper/places';
import { playParticleEffect } from './effects';

const SHINE = { effect: '115', seconds: 2, linger: 1, sound: 'zlvsd_14' } as const;
const RIBBONS = 'eff_ui_js_caidai';
const RIBBONS_SECONDS = 5;
const FEAST = 'fx_feast';

/** The player has won a thing: stars and hearts fly out of its picture. */
export function celebrateThing(picture: Sprite) {
  playParticleEffect(SHINE.effect, middleOf(picture), SHINE.seconds, SHINE.linger);
  mgrSound.playSound(SHINE.sound);
}
/** For a new character, or for something that is complete: ribbons and a fanfare. */
export function celebrate() {
  letRibbonsFall();
  mgrSound.playSound(FEAST);
}
/** Paper ribbons over the whole screen, without a sound of their own. */
export function letRibbonsFall() {
  playParticleEffect(RIBBONS, _G.center, RIBBONS_SECONDS);
}
