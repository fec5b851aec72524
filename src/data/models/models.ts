import type { mPay } from '../../services/pay/mPay';
import type { mAutoIncreaseItem } from './mAutoIncreaseItem';
import type { mDrop } from './mDrop';
import type { mGoal } from './mGoal';
import type { mItem } from './mItem';
import type { mQuest } from './mQuest';
import type { mSwitch } from './mSwitch';
import type { mUp } from './mUp';

/** The running models. They all need each other, so they are collected here; `BaseFacade` creates them. */
export const models = {} as {
  mGoal: mGoal;
  mUp: mUp;
  mItem: mItem;
  mAutoIncreaseItem: mAutoIncreaseItem;
  mDrop: mDrop;
  mSwitch: mSwitch;
  mQuest: mQuest;
  mPay: mPay;
};
