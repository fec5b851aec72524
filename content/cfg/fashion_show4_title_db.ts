/** The themes that the quiz offers. */
import type { TableContent } from '../../src/tables/registry';
import { themes } from '../shows/quiz';

export default Object.fromEntries(
  themes.map((title, index) => [index + 1, { id: index + 1, title }]),
) satisfies TableContent<'fashion_show4_title_db'>;
