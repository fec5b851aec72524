/** The steps of the duty in the canteen, by their numbers in `CANTEEN_CHANGE_STATE`. */
export const DUTY = {
  wait: 0,
  ready: 1,
  chooseDuty: 2,
  stepUp: 3,
  serve: 4,
  finish: 5,
  addFood: 6,
  changeFood: 7,
  judge: 8,
  outcome: 9,
  reward: 10,
};
