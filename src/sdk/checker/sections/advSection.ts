/*
 * Turns the ad rules and the usage held by `AdLimits` into checker lines. Each kind's rule from
 * `rulesOf` is joined with its number from `limits`, first for the pauses, then for the daily
 * counts. All is read once while the section is built, so later ads do not change the text.
 */
import type { AdLimits } from '../../ads/AdLimits';
import { AD_KINDS, type AdKind, rulesOf } from '../../ads/adKinds';
import { formatDate } from '../../tools/dates';
import { type CheckerItem, label, newLine } from '../items';

/** Shows the pause and the daily limit of each kind of ad, and how much of them is used. */
export function advSection(limits: AdLimits): CheckerItem[] {
  const kinds = Object.keys(AD_KINDS) as AdKind[];
  const pauses = kinds.map((kind) => {
    const { cd } = rulesOf(kind);
    // Counted in seconds, while `Date` wants milliseconds; 0 reads as not triggered yet.
    const last = limits.getLastTime(kind);
    const rule = cd ? `CD${Math.floor(cd)}秒` : '未配置CD';
    const use = last ? formatDate(new Date(last * 1000), '触发时间：HH:mm:ss') : '未触发';
    return `${kind}: ${rule} ${use}`;
  });
  const counts = kinds.map((kind) => {
    const { dailyLimit } = rulesOf(kind);
    const count = limits.getCount(kind);
    const rule = dailyLimit ? `日限制${dailyLimit}次` : '未配置次数限制';
    const use = count ? `今日已触发${count}次` : '未触发';
    return `${kind}: ${rule} ${use}`;
  });
  const lines = ['广告cd限制:', ...pauses, '广告次数限制:', ...counts];
  return [newLine, ...lines.flatMap((line) => [label(line), newLine])];
}
