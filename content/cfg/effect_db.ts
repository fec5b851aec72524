/** There is a row for every effect of content/effects. */
import type { TableContent } from '../../src/tables/registry';
import type { EffectId, SoundId } from '../../src/tables/types';
import { allEffects, effectFile } from '../effects/all';
import { byId } from '../pipeline/byId';

/** Effects with their own sound. All others are silent, or the game that shows them plays one. */
const sounds: Readonly<Record<EffectId, SoundId>> = {
  // Something lands in its place: a dish, a mark, a flower, a jewel on a hand.
  '296': 'zlvsd_02',
  '185': 'zlvsd_02',
  '196': 'zlvsd_02',
  // A chip is offered, or won.
  '262': 'zlvsd_11',
  '310': 'zlvsd_14',
  // Applause, and joy over a win or finished work.
  '303': 'zlvsd_20',
  '305': 'zlvsd_22',
  '194': 'zlvsd_22',
  '214': 'zlvsd_17',
  // A garment takes its shape, its colour, and is finished.
  eff_ui_choose: 'zlvsd_02',
  eff_ui_choose_sj_2: 'zlvsd_02',
  eff_ui_choose_sj: 'zlvsd_22',
  // A character appears in light, the full bar of a test bursts, two friends meet in magic.
  '160': 'zlvsd_24',
  '172': 'zlvsd_26',
  '171': 'fx_magic',
  // A partner comes out of the magic circle.
  '157': 'zlvsd_24',
  // The deer is called, comes, and says goodbye.
  '250': 'zlvsd_24',
  '236': 'zlvsd_26',
  '238': 'zlvsd_24',
  '237': 'fx_vanish',
};

const ids = Object.keys(await allEffects());
export default byId(
  ids.map((id) => ({ id, res: effectFile(id), ...(sounds[id] && { sound: sounds[id] }) })),
) satisfies TableContent<'effect_db'>;
