/** What the statistics get about the first run: how far each new player comes. */
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import type { GuideStep } from '../GuideScript';

/** The stage that lasts from the first milestone to the last. */
const FIRST_RUN = 2038;

/** The stage that ends and the one that starts. */
type Passage = readonly [ends: number | null, starts: number | null];

/** There are two series of stages, a fine and a coarse one. The reports expect the gaps in the fine one. */
interface Milestone {
  /**
   * A single event, sent in addition to the stages. Some milestones have none.
   */
  readonly event?: number;
  /**
   * Only the first and the last milestone have it.
   */
  readonly whole?: Passage;
  /**
   * Gaps are at 10002 to 10003, 10027 to 10029 and 10031 to 10033: there the stage that ends is
   * not the one started last. They must stay.
   */
  readonly fine?: Passage;
  /**
   * This chain has no gaps. A milestone without it leaves the current stage running: 41004 starts
   * at `bubbleTapped`, lasts through `skincareBegun` and ends at `soapChosen`.
   */
  readonly coarse?: Passage;
}

/**
 * `satisfies` checks each row but keeps the exact keys, from which the names of the milestones are
 * derived. A misspelt name in a guide is thus a type error.
 */
const MILESTONES = {
  dollsShown: { event: 2001, whole: [null, FIRST_RUN], fine: [null, 10001], coarse: [null, 41000] },
  welcomeRead: { event: 2002, fine: [10001, 10002], coarse: [41000, 41001] },
  boxTapped: { event: 2041, fine: [10003, 10004], coarse: [41001, 41002] },
  gemTapped: { event: 2008, fine: [10004, 10005], coarse: [41002, 41003] },
  bubbleTapped: { event: 2009, fine: [10005, 10006], coarse: [41003, 41004] },
  skincareBegun: { event: 2010, fine: [10006, 10007] },
  soapChosen: { event: 2011, fine: [10007, 10008], coarse: [41004, 41005] },
  soapTaken: { event: 2012, fine: [10008, 10009], coarse: [41005, 41006] },
  soaped: { event: 2013, fine: [10009, 10010] },
  showerChosen: { event: 2014, fine: [10010, 10011], coarse: [41006, 41007] },
  showerTaken: { event: 2015, fine: [10011, 10012], coarse: [41007, 41008] },
  rinsed: { event: 2016, fine: [10012, 10013] },
  towelChosen: { event: 2017, fine: [10013, 10014], coarse: [41008, 41009] },
  towelTaken: { event: 2018, fine: [10014, 10015], coarse: [41009, 41010] },
  dried: { event: 2019, fine: [10015, 10016] },
  maskChosen: { event: 2020, fine: [10016, 10017], coarse: [41010, 41011] },
  maskTaken: { event: 2021, fine: [10017, 10018], coarse: [41011, 41012] },
  maskOn: { event: 2022, fine: [10018, 10019] },
  peelShown: { event: 2023, fine: [10019, 10020], coarse: [41012, 41013] },
  maskOff: { event: 2024, fine: [10020, 10021] },
  skincareOver: { event: 2025, fine: [10021, 10022], coarse: [41013, 41014] },
  skincareLeft: { event: 2026, fine: [10022, 10023], coarse: [41014, 41015] },
  hubLeft: { event: 2027, fine: [10023, 10024], coarse: [41015, 41016] },
  suitsOpened: { coarse: [41016, 41017] },
  suitChosen: { coarse: [41017, 41018] },
  suitFollowed: { coarse: [41018, 41019] },
  clientAccepted: { event: 2028, fine: [10024, 10025], coarse: [41019, 41020] },
  roomEntered: { event: 2029, fine: [10025, 10026], coarse: [41020, 41021] },
  roomExplained: { coarse: [41021, 41022] },
  browsChosen: { event: 2030, fine: [10026, 10027], coarse: [41022, 41023] },
  shadowsOpened: { event: 2033, fine: [10029, 10030], coarse: [41023, 41024] },
  shadowChosen: { event: 2034, fine: [10030, 10031], coarse: [41024, 41025] },
  handedOver: { event: 2037, fine: [10033, 10034], coarse: [41025, null] },
  finished: { whole: [FIRST_RUN, null], fine: [10034, null] },
} as const satisfies Record<string, Milestone>;

export type MilestoneName = keyof typeof MILESTONES;

/** The step that reports a milestone. */
export function milestone(name: MilestoneName): GuideStep {
  // The wider type is needed, because many rows lack some of these fields. An unknown name cannot
  // get here past the compiler.
  const { event, whole, fine, coarse }: Milestone = MILESTONES[name];
  return () => {
    if (event) GameStatistics.statisCommonEvent(event);
    // Series that the milestone has no part in are undefined and must be dropped before they are
    // taken apart, which would throw. `boxTapped` has no `whole`: it sends event 2041, ends 10003,
    // starts 10004, ends 41001 and starts 41002.
    for (const [ends, starts] of [whole, fine, coarse].filter((passage) => passage !== undefined)) {
      // The old stage ends before the new one starts. Null, at either end of a series, reports
      // nothing.
      if (ends) GameStatistics.statisOnStageEnd(ends);
      if (starts) GameStatistics.statisOnStageStart(starts);
    }
  };
}
