import type { Done } from '../../../contracts/shared';
import { registry } from '../../../core/registry';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { mgrAlert } from '../../../hub/mgrAlert';

/** Asks before the player leaves the lesson. If she has its character, no reward waits at the end. */
export function askToLeave(leave: Done) {
  const hasReward = registry.mgrCollect.lacksChipsOfRole(ROLEIDX_NAME_MAP.TGZ);
  const text = hasReward ? '中途退出不能获得奖励哦！确定退出吗？' : '同学们还没有唱完哦！确定退出吗？';
  mgrAlert.askBeforeLeaving(text, leave, '确定退出', '我再想想');
}
