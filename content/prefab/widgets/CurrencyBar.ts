/*
 * Passes on the kit's ready-made `currencyBar` node unchanged as this module's default export.
 */
import { currencyBar } from '../../kit';

export default currencyBar;
