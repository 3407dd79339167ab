import type { ComponentType } from 'react';
import type { KsEpgProps } from '../components';

export interface EPGSDKConfig {
  /** Draws the guide. */
  epgComponent?: ComponentType<KsEpgProps>;
  /** How many days the guide offers. */
  dayRange?: number;
  /** Offers past days too. */
  allowCatchUp?: boolean;
}

export class EPGSDK {
  private config?: EPGSDKConfig;

  init(config: EPGSDKConfig): void {
    this.config = config;
  }

  getConfig() {
    return this.config;
  }

  getEpgComponent() {
    return this.config?.epgComponent;
  }
}

export const EPGSDKInstance = new EPGSDK();
