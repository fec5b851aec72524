/*
 * Asks a yes-or-no question in two views. They share their layout and node names, so code that
 * fills one can fill the other.
 */
import { button, dialog, label, rabbit } from '../../kit';
import { bannerPlaces } from './bannerPlaces';

/**
 * The button tones are the one difference between the views.
 */
const view = (no: 'lilac' | 'pink', yes: 'lilac' | 'pink') =>
  dialog({
    title: '提示',
    close: 'buttonClose',
    body: [label('', 'body', 390, { name: 'descLabel', wordWrap: true, height: 150 })],
    buttons: [
      button('取 消', { name: 'buttonNo', textName: 'noLabel', tone: no, width: 180 }),
      button('确 定', { name: 'buttonYes', textName: 'yesLabel', tone: yes, width: 180 }),
    ],
    over: [rabbit, ...bannerPlaces],
  });

export default {
  PanelDialog: view('lilac', 'pink'),
  /** The same question where "yes" leads back. */
  PanelDialogOfLoss: view('pink', 'lilac'),
};
