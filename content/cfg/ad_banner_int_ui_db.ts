/** No panel brings a banner or an interstitial by itself. */
import type { TableContent } from '../../src/tables/registry';

export default {} satisfies TableContent<'ad_banner_int_ui_db'>;
