/** The steps of a skincare play, and what belongs to each. */
import type { GuideEvent } from '../../contracts/guide';
import type { StatisticsId } from '../../contracts/rows';
import type { ValueOf } from '../../tables/types';

/** What is done to the face, in this order. A tool's `gid` is one of these values. */
export const OPT_TYPE = {
  TU_FEI_ZAO: 0,
  SHUI_XI: 1,
  CA_GAN: 2,
  HEI_TOU_TIE: 3,
  SI_HEI_TOU_TIE: 4,
  FU_MIAN_MO: 5,
  SI_MIAN_MO: 6,
  XIU_MEI_MAO: 7,
  QU_DOU_YIN: 8,
  SUCCESS: 9,
} as const;
export type OptType = ValueOf<typeof OPT_TYPE>;
/** Every step but the end is an operation on the face. */
export type OperationType = Exclude<OptType, typeof OPT_TYPE.SUCCESS>;

export const FULL_PLAY: readonly OptType[] = Object.values(OPT_TYPE);
export const TUTORIAL_PLAY: readonly OptType[] = [
  OPT_TYPE.TU_FEI_ZAO,
  OPT_TYPE.SHUI_XI,
  OPT_TYPE.CA_GAN,
  OPT_TYPE.FU_MIAN_MO,
  OPT_TYPE.SI_MIAN_MO,
  OPT_TYPE.SUCCESS,
];

interface Step {
  readonly statistics: StatisticsId;
  /** The guide that shows the stroke to a player who hesitates. */
  readonly hint: GuideEvent;
  /** The step is played with a bare finger, so its hint does not wait for a tool. */
  readonly isPeeling?: true;
}

export const STEPS: Readonly<Record<OperationType, Step>> = {
  [OPT_TYPE.TU_FEI_ZAO]: { statistics: 2207, hint: 'OPT_IDLE_TU_LIAN' },
  [OPT_TYPE.SHUI_XI]: { statistics: 2208, hint: 'OPT_IDLE_TU_LIAN' },
  [OPT_TYPE.CA_GAN]: { statistics: 2209, hint: 'OPT_IDLE_TU_LIAN' },
  [OPT_TYPE.HEI_TOU_TIE]: { statistics: 2220, hint: 'OPT_IDLE_TU_BI_ZI' },
  [OPT_TYPE.SI_HEI_TOU_TIE]: { statistics: 2230, hint: 'OPT_IDLE_SI_MIAN_MO', isPeeling: true },
  [OPT_TYPE.FU_MIAN_MO]: { statistics: 2210, hint: 'OPT_IDLE_TU_LIAN' },
  [OPT_TYPE.SI_MIAN_MO]: { statistics: 2231, hint: 'OPT_IDLE_SI_MIAN_MO', isPeeling: true },
  [OPT_TYPE.XIU_MEI_MAO]: { statistics: 2232, hint: 'OPT_IDLE_XIU_MEI_MAO' },
  [OPT_TYPE.QU_DOU_YIN]: { statistics: 2221, hint: 'OPT_IDLE_TU_LIAN' },
};

/** The values of a step's statistics event. */
export const STEP_OUTCOME = { toolChosen: 0, finished: 1, left: 2 };
/** Statistics stage: one play. */
export const PLAY_STAGE = 7508;
