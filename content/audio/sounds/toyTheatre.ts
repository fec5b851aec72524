/** The toy theatre. The robot's sounds begin with "mg", the piggy bank's with "jz" and the kitten's with "tz". */
import type { Sounds } from '../catalogue';
import { toyMishaps, toyVoices } from '../effects/toyTheatre';
import { toyTheatre } from '../pieces/toyTheatre';

export default {
  story_bgm: toyTheatre,
  story_az: toyMishaps.clicksOn,
  story_cure: toyMishaps.heals,
  story_dddx: toyMishaps.tummyGrumbles,
  story_djs: toyMishaps.ticks,
  story_du: toyMishaps.turnsRound,
  story_hdy: toyMishaps.gulps,
  story_jzjj: toyVoices.pigMunches,
  story_jzw: toyVoices.pigWonders,
  story_jzx: toyVoices.pigLaughs,
  story_mgbb: toyVoices.robotLoves,
  story_mgdd: toyVoices.robotGiggles,
  story_mgw: toyVoices.robotWonders,
  story_mgx: toyVoices.robotGlad,
  story_tzqz: toyVoices.kittenBegs,
  story_tzx: toyVoices.kittenGiggles,
  story_tzy: toyVoices.kittenCheers,
} satisfies Sounds;
