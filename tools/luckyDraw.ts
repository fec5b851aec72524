/** `npx tsx tools/luckyDraw.ts --port N --delay SECONDS` serves a lucky draw, for trying out the prize wheel. */
import { parseArgs } from 'node:util';
import { serveLuckyDraw } from './luckyDraw/serveLuckyDraw';

const { values } = parseArgs({
  options: { port: { type: 'string', default: '5180' }, delay: { type: 'string', default: '0' } },
});
const { address, settings } = await serveLuckyDraw({
  port: Number(values.port),
  delay: Number(values.delay),
  hasPoster: true,
});
console.log(
  `The lucky draw is at ${address}. Start the game with this line in the file .env:\nVITE_SDK_SETTINGS='${settings}'`,
);
