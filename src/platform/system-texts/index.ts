/** What a device's system says in its own views, in the viewer's language. The browser's forms of them have to be told. */
export interface SystemTexts {
  // Over a television's film
  film: string;
  paused: string;
  transportBar: string;
  info: string;
  live: string;
  // On a television's keyboard
  space: string;
  delete: string;
  clear: string;
  // Where a link is shared
  share: string;
  copyLink: string;
  close: string;
}

let texts: Partial<SystemTexts> = {};

export const tellSystemTexts = (told: Partial<SystemTexts>): void => {
  texts = told;
};

export const systemText = (name: keyof SystemTexts): string => texts[name] ?? '';
