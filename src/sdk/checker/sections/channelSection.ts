/*
 * Builds one block of the checker from the channel's response data, listed by name with
 * credentials masked through `listValues`.
 */
import type { CVChannelInfo } from '../../channel/CVChannelInfo';
import { type CheckerItem, label, labelArea, newLine } from '../items';
import { listValues } from './listValues';

/** Shows what the channel says about itself. */
export function channelSection(channelInfo: CVChannelInfo): CheckerItem[] {
  return [newLine, label('渠道信息:'), newLine, labelArea(listValues(channelInfo.toResponseData())), newLine];
}
