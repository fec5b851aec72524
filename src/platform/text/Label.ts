import { Text } from './Text';

/** The text node of view files. One line that is longer than a set width is drawn smaller, down to half its size. */
export class Label extends Text {
  protected override get shrinks() {
    return true;
  }
}
