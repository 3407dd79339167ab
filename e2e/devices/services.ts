import { afterAll, beforeAll, beforeEach } from 'vitest';
import { type RunningServices, startServices } from '../../services/server';
import { controlOf } from '../harness';

export interface DeviceServices extends RunningServices {
  control: ReturnType<typeof controlOf>;
}

/** The local services of a test file, as new for each test. */
export function provideServices(): DeviceServices {
  const services = {} as DeviceServices;
  beforeAll(async () => {
    const running = await startServices({ quiet: true });
    Object.assign(services, running, { control: controlOf(running.url) });
  });
  beforeEach(() => services.control('reset', {}));
  afterAll(() => services.close());
  return services;
}
