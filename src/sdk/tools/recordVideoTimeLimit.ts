import { CVConfig } from '../settings/CVConfig';

const LONGEST_WITHOUT_LIMIT = 10_000;

/**
 * Returns whether a channel with this card type accepts a recording of this length, and if not, why.
 * @public For the modules of channels.
 */
export function recordVideoTimeLimit(cardType: string | number, seconds: number) {
  const limits = CVConfig.getConfig().t_sdk_record_duration_limit_object;
  const { min = 0, max = LONGEST_WITHOUT_LIMIT } = limits[cardType] ?? limits['*'] ?? {};
  if (seconds < min) return { isConform: false, msg: `录屏时间少于${min}秒` };
  if (seconds > max) return { isConform: false, msg: `录屏时间大于${max}秒` };
  return { isConform: true, msg: '' };
}
