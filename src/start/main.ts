/** The entry of the page. */
import { startPlatform } from '../platform';

startPlatform(576, 1024, async () => {
  if (import.meta.env.MODE !== 'production') (await import('./playtest')).addPlaytest();
});
