/** Judges, partners, opponents: each is three models. */
import type { TableContent } from '../../../src/tables/registry';
import { figureFile, figures } from '../../models/figures/figures';

const parts = ['body', 'face', 'toufa'] as const;

export default Object.fromEntries(
  Object.keys(figures).flatMap((name) =>
    parts.map((part) => [
      `${part}_${name}`,
      { id: `${part}_${name}`, type: 0 as const, resPath: figureFile(name, part) },
    ]),
  ),
) satisfies TableContent<'model_db'>;
