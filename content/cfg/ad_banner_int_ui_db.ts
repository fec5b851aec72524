/**
 * Banners appear only with panels that leave the bottom edge of the screen free. All are off until the channel switches
 * them on.
 */
import type { AdBannerIntUiRow } from '../../src/tables/ads';
import type { TableContent } from '../../src/tables/registry';
import { byKey } from '../pipeline/byId';

const row = (viewName: string, bannerEventId: string, intEventId = ''): AdBannerIntUiRow => ({
  viewName,
  bannerEventId,
  intEventId,
});

const rows = [
  row('PanelDialog', 'banner_dialog'),
  row('PanelAdvDialog', 'banner_dialog'),
  row('PanelAdvDialog1', 'banner_dialog'),
  row('PanelRoomPartBuyDialog', 'banner_dialog'),
  row('PanelSetting', 'banner_setting', 'int_setting'),
  row('PanelOffline', 'banner_reward'),
  row('PanelItemGet', 'banner_reward'),
  row('PanelOver', 'banner_result', 'int_result'),
  row('PanelPhone', '', 'int_phone'),
];

export default byKey('viewName', rows) satisfies TableContent<'ad_banner_int_ui_db'>;
