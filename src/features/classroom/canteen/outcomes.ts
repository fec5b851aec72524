/** How a meal ends: who eats the food, and what the two at the counter make of it. */

export interface Outcome {
  readonly bCorrect: boolean;
  /** The student on duty helps by eating the food herself, or advises the classmate to try it. */
  readonly type: 'help' | 'advise';
}
/** What somebody does when the food has been eaten. */
export interface Act {
  readonly anim?: string;
  /** Two seconds later. */
  readonly after?: string;
  readonly says?: string;
}
interface Ending {
  /** The student on duty. */
  readonly duty: Act;
  /** The classmate at the counter. */
  readonly guest: Act;
  readonly isLucky?: boolean;
}

/** By the type of the outcome, and by whether the food was what the classmate wished for. */
export const OUTCOMES: Readonly<Record<Outcome['type'], Readonly<Record<'good' | 'bad', Ending>>>> = {
  help: {
    good: { duty: { anim: 'eat', after: 'haochi' }, guest: { after: 'shengqi' } },
    bad: { duty: { anim: 'eat', after: 'nanchi' }, guest: { after: 'happy' }, isLucky: true },
  },
  advise: {
    good: { duty: { after: 'xianmu' }, guest: { anim: 'eat', after: 'haochi' }, isLucky: true },
    bad: {
      duty: { after: 'jiaoxun', says: '不能浪费哦' },
      guest: { anim: 'eat', after: 'nanchi', says: '和想的不一样呢' },
    },
  },
};
