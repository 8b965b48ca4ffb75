import { connectPage } from '../desktop/page/connect-page.ts';
import { type Api, createApi, type SystemValues } from './api.ts';

declare global {
  /** The page's only way to the main process. */
  var api: Api;
}

connectPage((port, values) => {
  Object.defineProperty(globalThis, 'api', {
    value: createApi(port, values as unknown as SystemValues),
    enumerable: true,
  });
});
