/*
 * Turns each activity into a row whose banner, icon and statistics follow from its id. One with
 * `later` also gets a second set: the id 5 would give a banner for `5_2` and the statistics id
 * 105.
 */
import type { TableContent } from '../../src/tables/registry';
import { activities, bannerPath, iconPath } from '../hot/activities';
import { byId } from '../pipeline/byId';

export default byId(
  activities.map(({ id, jump, jumpContext, bHot, v2Func, later }) => ({
    id,
    texturUrl: bannerPath(id),
    jumpId: jump,
    jumpContext,
    statisticsId: id,
    bHot,
    panelMainIcon: iconPath(id),
    ...(later && { v2Func, texturUrl2: bannerPath(`${id}_2`), jumpId2: later.jump, statisticsId2: 100 + id }),
  })),
) satisfies TableContent<'hot_activity_db'>;
