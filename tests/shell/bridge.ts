import { connectPage } from '../../desktop/page/connect-page.ts';

connectPage((port, initialValues) => {
  Object.assign(globalThis, { port, initialValues, api: {} });
});
