/** The street. The clock and the types of waste are only visible during the sorting game. */
import { atEdge, box, digits, feature, group, hidden, icon, image, label, middle, pressable } from '../../kit';
import { accompanyFrame, says } from './frame';

const flowers = (side: 'left' | 'right') =>
  image(`res/ui/pnl_outside/flowers_${side}.png`, { x: side === 'left' ? -24 : -126, y: -112 });

export default accompanyFrame({
  corners: { left: flowers('left'), right: flowers('right') },
  own: [
    atEdge('bottomNode', { centerX: 0, bottom: 0 }),
    // No current game needs these: two hidden eggs, and a bubble at which a guide may point.
    group({ centerX: 0, centerY: 0 }, [
      hidden(pressable(image('res/ui/pnl_outside/egg_mask.png', { name: 'buttonColorEggMianJu', x: -210, y: 40 }))),
      hidden(pressable(image('res/ui/pnl_outside/egg_horse.png', { name: 'buttonColorEggZuoQI', x: 210, y: 60 }))),
      hidden(group({ name: 'otherDialog' }, [says(208, [label('灵感蝴蝶要来啦！', 'body', 184, { x: 12, y: 24 })])])),
      hidden(
        pressable(
          box({ name: 'buttonMyDialog', width: 250, height: 84, x: 130, y: -290 }, [
            image('res/ui/pnl_accompany/bubble.png', { left: 0, right: 0, top: 0, bottom: -20 }),
            label('好呀，我们走！', 'body', 226, { x: 12, y: 24 }),
          ]),
        ),
      ),
    ]),
    group({ centerX: 0, top: 0 }, [
      hidden(image(icon('clock'), { name: 'spriteCountdown', x: -44, y: 138, width: 84, height: 84, ...middle })),
      hidden(digits('', 'laji', 90, { name: 'timeCountdown', x: 4, y: 106, fontSize: 52 })),
    ]),
    group({ right: 0, top: 0 }, [hidden(feature('sorting', '小知识', { name: 'buttonLaJiType', x: -52, y: 150 }))]),
  ],
});
