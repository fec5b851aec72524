/** The testers' debugger: pauses and limits of each type of ad. */
import { type CheckerItem, label, newLine } from '../checker/CheckerItem';
import { CVConfig } from '../settings/CVConfig';
import { AD_KINDS, type AdKind, type CVAdvManager } from './CVAdvManager';

/**
 * Reads settings and counters at the time of the call, so the rows are a snapshot and a later
 * change needs another call.
 */
export function advSection(manager: CVAdvManager): CheckerItem[] {
  const config = CVConfig.getConfig();
  const types = Object.keys(AD_KINDS) as AdKind[];
  const pauses = types.map((type) => {
    // Kept in milliseconds: 30000 is shown as `CD30秒`, while 0 is falsy and reads as not
    // configured. In the same way, a last time of 0 reads as not triggered.
    const cd = config[`i_sdk_adv_type_${type}_cd`];
    const last = manager.getLastTime(type);
    return `${type}: ${cd ? `CD${cd / 1000}秒` : '未配置CD'} ${last ? `触发时间：${last}` : '未触发'}`;
  });
  const limits = types.map((type) => {
    const limit = config[`i_sdk_adv_type_${type}_daily_limit`];
    const count = manager.getCount(type);
    return `${type}: ${limit ? `日限制${limit}次` : '未配置次数限制'} ${count ? `今日已触发${count}次` : '未触发'}`;
  });
  const lines = ['广告cd限制:', ...pauses, '广告次数限制:', ...limits];
  return [newLine, ...lines.flatMap((line) => [label(line), newLine])];
}
