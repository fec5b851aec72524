/** The themes that the quiz offers. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { themes } from '../shows/quiz';

export default byId(
  themes.map((title, index) => ({ id: index + 1, title })),
) satisfies TableContent<'fashion_show4_title_db'>;
