/*
 * Shows the odds of the draws as a long text that scrolls inside a dialog.
 */
import { button, dialog, label, scroll } from '../../kit';

const WIDTH = 404;

/**
 * The text starts empty. It is 800 high in a window of 460, and aligned to the top so that a short
 * one is seen without scrolling.
 */
export default dialog({
  title: '概率公示',
  body: [
    scroll(
      'scrollView',
      WIDTH,
      460,
      label('', 'body', WIDTH, {
        name: 'descLabel',
        wordWrap: true,
        height: 800,
        fontSize: 21,
        align: 'left',
        valign: 'top',
      }),
    ),
  ],
  buttons: [button('确 定', { name: 'buttonYes' })],
});
