/** Commands and conditions, as the game's event files have them. */
import { HouseConditionCompareType, HouseEventConditionType } from '../../../src/features/rolehouse/constants';
import type { HouseCommand, HouseCondition } from '../../../src/features/rolehouse/events/eventFile';

/**
 * Event files hold parameters as text, so callers may pass numbers: 'scaleTo' with 1, 1, 0.1, 0
 * becomes ['1', '1', '0.1', '0'].
 */
export const command = (name: HouseCommand['name'], ...params: (string | number)[]): HouseCommand => ({
  name,
  params: params.map(String),
});
/**
 * Without the last two arguments it tests for equality with 0.
 */
export const condition = (
  type: keyof typeof HouseEventConditionType,
  key: string,
  value = 0,
  compare: keyof typeof HouseConditionCompareType = 'Equal',
): HouseCondition => ({
  type: HouseEventConditionType[type],
  key,
  value,
  compare: HouseConditionCompareType[compare],
});
