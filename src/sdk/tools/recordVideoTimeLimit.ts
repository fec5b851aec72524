import { CVConfig } from '../settings/CVConfig';

const LONGEST_WITHOUT_LIMIT = 10_000;

/**
 * Tells whether a channel of this card type takes a recording of this length, and why not.
 * @public For the modules of channels.
 */
export function recordVideoTimeLimit(cardType: string | number, seconds: number) {
  const limits = CVConfig.getConfig().t_sdk_record_duration_limit_object;
  const { min = 0, max = LONGEST_WITHOUT_LIMIT } = limits[cardType] ?? limits['*'] ?? {};
  if (seconds < min) return { isConform: false, msg: `录屏时间少于${min}秒` };
  if (seconds > max) return { isConform: false, msg: `录屏时间大于${max}秒` };
  return { isConform: true, msg: '' };
}
