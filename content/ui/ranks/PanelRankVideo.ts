/** The ranking of recordings. Code makes the list as tall as the screen allows. */
import {
  backButton,
  button,
  group,
  icon,
  image,
  kit,
  label,
  list,
  mask,
  panel,
  ribbon,
  root,
  row,
  sizeOf,
  tab,
  tabs,
} from '../../kit';
import videoItem from '../../prefab/ranks/RankVideoItem';
import { postcard } from '../services/offer';
import { hall } from './podium';

const width = 520;
const height = 750;

export default root([
  mask(),
  hall,
  group({ name: 'topNode', centerX: 0, top: 92 }, [
    tabs(
      row({ x: -162 }, [tab('最热', 156, { name: 'toggle4', isChecked: true }), tab('最新', 156, { name: 'toggle5' })]),
    ),
  ]),
  panel('dialog', { name: 'inner', width, height, centerX: 0, top: 164 }, [
    // A short list leaves room for a picture of what the player can record. Code hides it if the list is longer.
    panel('card_mint', { name: 'spriteFeed', width: 470, height: 462, left: 25, right: 25, top: 264, bottom: 24 }, [
      image(icon('heart'), { centerX: -130, top: 28, width: 60, height: 60 }),
      image(icon('camera'), { centerX: 0, top: -4, width: 124, height: 124 }),
      image(icon('heart'), { centerX: 130, top: 28, width: 60, height: 60 }),
      postcard('feed', { centerX: 0, centerY: 22, width: 446, height: 258 }),
      ...[-2, -1, 0, 1, 2].map((place) =>
        image(kit('star_on'), { centerX: place * 70, bottom: 12, width: 52, height: 52 }),
      ),
    ]),
    list('scroll', height - 40, { x: 25, y: 20, cell: sizeOf(videoItem) }),
    label('', 'body', 420, { name: 'labelTips', x: 50, y: 100, height: 80, wordWrap: true }),
  ]),
  ribbon('视频排行', { width: 300, top: 8 }),
  backButton({ name: 'btnClose', x: 44, y: 46 }),
  group({ centerX: 0, bottom: 54 }, [
    panel('pill', { x: -250, y: -24, width: 236, height: 48 }),
    label('', 'count', 220, { name: 'labelMyRank', x: -242, y: -18, height: 36 }),
    button('去录屏', { name: 'buttonFree', x: 130, width: 210 }),
  ]),
]);
