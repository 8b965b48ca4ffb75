import { courierName } from '../wire.ts';
import CourierWorker from './courier.ts?worker&inline';

/** Starts the courier and gives both sides a way to each other. Resolves once it can deliver. */
export function hireCourier(page: MessagePort): Promise<void> {
  const courier = new CourierWorker({ name: courierName });
  const { port1: courierEnd, port2: pageEnd } = new MessageChannel();
  page.postMessage({ courier: pageEnd }, [pageEnd]);
  courier.postMessage(null, [courierEnd]);
  return new Promise((resolve, reject) => {
    courier.onmessage = () => resolve();
    courier.onerror = () => reject(new Error('no courier'));
  });
}
