/** Styles of parts: cute, elegant, fresh, cool, dreamy, lively, sweet, classical. */
import type { TableContent } from '../../src/tables/registry';

export default [
  { icon: 'res/ui/tag/1.png' },
  { icon: 'res/ui/tag/2.png' },
  { icon: 'res/ui/tag/3.png' },
  { icon: 'res/ui/tag/4.png' },
  { icon: 'res/ui/tag/5.png' },
  { icon: 'res/ui/tag/6.png' },
  { icon: 'res/ui/tag/7.png' },
  { icon: 'res/ui/tag/8.png' },
] satisfies TableContent<'tag_type_db'>;
