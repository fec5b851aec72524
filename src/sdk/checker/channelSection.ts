/** The testers' debugger: what the channel says about itself. */
import type { CVSdkManager } from '../CVSdkManager';
import { type CheckerItem, label, labelArea, newLine } from './CheckerItem';
import { listValues } from './listValues';

export function channelSection({ channelInfo }: CVSdkManager): CheckerItem[] {
  return [newLine, label('渠道信息:'), newLine, labelArea(listValues(channelInfo.toResponseData())), newLine];
}
