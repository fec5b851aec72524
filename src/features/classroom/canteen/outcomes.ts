/** How a meal ends: who eats the food, and how the two at the counter react. */

export interface Outcome {
  readonly bCorrect: boolean;
  /** "help": the student on duty eats the food herself. "advise": she asks the classmate to try it. */
  readonly type: 'help' | 'advise';
}
/** What a character does after the food has been eaten. */
export interface Act {
  readonly anim?: string;
  /** The animation two seconds later. */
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

/** By the type of the outcome, and by whether the classmate wanted this food. */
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
