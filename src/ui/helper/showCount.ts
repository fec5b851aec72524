import type { Label } from '../../platform';
import type { UIBarMask } from '../components/UIBarMask';

/** Shows how many of all there are: as a bar, and as a text such as "2/3". */
export function showCount(bar: UIBarMask, label: Label, count: number, all: number) {
  bar.progress = all > 0 ? count / all : 0;
  label.text = `${count}/${all}`;
}
