/** Shows testers which areas of the screen each channel covers with its own buttons. */
import type { StagePlace } from '../bus/commands';
import { CVSDK } from '../console/CVSDK';
import type { CVModuleVuzirUrur } from './CVModuleVuzirUrur';

type Area = Required<StagePlace>;

const MENU: Area = { x: 0.97, y: 0.97, width: 140, height: 70 };

const COVERED: Readonly<Record<string, readonly Area[]>> = {
  headline: [MENU],
  weixin: [MENU],
  kuaishou: [MENU, { x: 0.05, y: 0.97, width: 70, height: 70 }],
  oppo: [
    { x: 0.8, y: 0.98, width: 60, height: 60 },
    { x: 0.97, y: 0.98, width: 60, height: 60 },
  ],
  vivo: [MENU, { x: 0, y: 0.5, width: 60, height: 60 }, { x: 1, y: 0.5, width: 60, height: 60 }],
};

/** The areas of one channel or of "all", each with the name of its mark. */
function areasOf(wanted = 'all') {
  const channels = Object.entries(COVERED).filter(([channel]) => wanted === 'all' || wanted === channel);
  if (channels.length === 0) CVSDK.console.log('CVModuleVuzirUrur has no mask of the channel', wanted);
  return channels.flatMap(([channel, areas]) => areas.map((area, place) => ({ name: `${channel}${place}`, area })));
}

export function answerChannelMasks(demo: CVModuleVuzirUrur) {
  const { rects } = demo.sdk.moduleCheckerManager;
  demo.answer('/c/showChannelMask', ({ channel }) => {
    // With an anchor equal to the position, the mark stays inside the screen.
    for (const { name, area } of areasOf(channel)) rects?.showReferenceRect(name, area, area);
  });
  demo.answer('/c/closeChannelMask', ({ channel }) => {
    for (const { name } of areasOf(channel)) rects?.hideReferenceRect(name);
  });
}
