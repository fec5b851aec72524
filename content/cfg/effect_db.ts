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
  // A letter flies to a friend, and is there.
  e_xinfeng_trail: 'fx_whoosh',
  '83_ui_once_bao_14': 'zlvsd_25',
  // A judge holds up her mark, the next visitor comes to the mirror.
  fx_dafen: 'toy_ding',
  '113': 'fx_whoosh',
  // A house greets its guest; a puzzle is solved.
  '249': 'zlvsd_24',
  '311': 'zlvsd_17',
  e_ui_success: 'zlvsd_17',
  // A step of skincare is done well, the doll thanks for her clear skin, a bubble bursts.
  '104': 'zlvsd_06',
  '105': 'doll_thanks',
  '108': 'toy_bubbles',
  // A dumpling is finished, a dance begins, energy flies to its bar.
  '116_ui_once_bao_10': 'zlvsd_26',
  '159': 'zlvsd_26',
  '314': 'cj',
  // Blossoms of the sign-in: one opens, all are open.
  '145': 'zlvsd_24',
  '118': 'kp_petals',
  // The box of a guardian comes and opens, and the dancer wears what was in it.
  '83_e_once_flash_01': 'zlvsd_24',
  '83_ui_once_openbox_01': 'zlvsd_11',
  '83_ui_once_flash_02': 'fx_cloth',
  '83_ui_once_pyqsp_01': 'zlvsd_14',
  // The magic door rises and opens, and its locks click shut.
  '256': 'fx_whoosh',
  '261': 'zlvsd_26',
  '260': 'tzz_3',
  // The result of the fate test, two powers that become a baby, a card that is put down for trade.
  '83_ui_once_upparticle_01': 'zlvsd_24',
  '83_ui_once_finish_01': 'fx_magic',
  '83_ui_once_bao_12': 'zlvsd_02',
  // A client sees the new dress, and loves it.
  tailor_petals: 'zlvsd_24',
  tailor_hearts: 'zlvsd_24',
  tailor_stars: 'zlvsd_24',
  tailor_bubbles: 'zlvsd_24',
  tailor_confetti: 'zlvsd_24',
  tailor_joy: 'zlvsd_25',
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
