import { Text } from './Text';

/**
 * The text node of view files. If a single line is longer than a set width, it is drawn smaller, down to half its size.
 */
export class Label extends Text {
  protected override get shrinks() {
    return true;
  }
}
