/** The shop of packs. Its tabs are hidden, because rare parts are no longer sold; the wall grows for a native ad. */
import { boutique, hidden, mask, nativeAd, root, row, shelves, tab, tabs } from '../../kit';

const SHELVES = { x: 25, y: 124 };

const tabBar = row({ x: 98, y: 680 }, [
  tab('货币', 170, { name: 'toggle1', isChecked: true }),
  tab('稀有部件', 170, { name: 'toggle2' }),
]);

export default root([
  mask(),
  boutique('商 店', [
    shelves('scrollView1', SHELVES),
    hidden(shelves('scrollView2', SHELVES)),
    hidden(tabs(tabBar)),
    nativeAd('advNode', { width: 470, x: 39, y: 654 }),
  ]),
]);
