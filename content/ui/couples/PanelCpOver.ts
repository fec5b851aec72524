/** The end of a partner test: the character asks whether the player wants to share it. */
import { box, dialog, hidden, image, kit, label, okOrShare, rays, sprite, wholeScreen } from '../../kit';

export default dialog({
  title: '最佳拍档',
  close: 'buttonClose',
  behind: hidden(box({ name: 'buttonFullScreenShare', ...wholeScreen })),
  body: [
    box({ width: 420, height: 340 }, [
      rays({ x: 210, y: 176, width: 380, height: 380 }),
      image(kit('doily'), { x: 60, y: 30 }),
      sprite(232, 332, { name: 'spriteRole', x: 94, y: 4 }),
    ]),
    label('这是你心目中的最佳拍档吗？还有更多组合等你来发现哦！', 'body', 400, {
      wordWrap: true,
      height: 76,
      fontSize: 23,
    }),
    okOrShare('好 的'),
  ],
});
