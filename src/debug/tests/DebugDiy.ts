/*
 * Offers a page with three buttons over a 3D scene. The first one checks JPEG encoding and then
 * the loading of a texture; the two checks don't depend on each other, and both report to the log.
 */
import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import { fromJpeg, toJpeg } from '../../platform';
import { DebugBase } from '../kit/DebugBase';
import { create_btn } from '../kit/widgets';

const PICTURE = 'res/bg/bg7.jpg';
const DOT = { width: 1, height: 1, data: new Uint8Array(4) };

/** Tests how designs of garments are stored. Two buttons are free for experiments. */
export class DebugDiy extends DebugBase {
  override buildUi() {
    this.createScene3DBack(0, 30);
    this.node.addChild(create_btn('压缩测试', this, this.testPictures)).pos(10, 100);
    this.node.addChild(create_btn('测试1', this, () => {})).pos(10, 160);
    this.node.addChild(create_btn('测试2', this, () => {})).pos(10, 220);
  }
  private testPictures() {
    // One pixel of four bytes goes through encoding and decoding. The message appears only when
    // decoding returns something, so a missing line in the log means failure.
    if (fromJpeg(toJpeg(DOT, 50))) Logger.log('jpeg编码可用');
    mgrRes.loadTexture2D(PICTURE, (picture) => Logger.log(picture ? '加载成功' : '加载失败'));
  }
}
