export interface StartsInTexts {
  min?: string;
  mins?: string;
  hr?: string;
  hrMin?: string;
}

const MINUTE_MS = 60_000;

const fill = (text = '', ...values: number[]) =>
  values.reduce<string>((filled, value, index) => filled.replace(`{${index}}`, String(value)), text);

/** "STARTS IN 1 HR 15 MIN"; nothing for what has begun. */
export function getStartsInText(start: Date | undefined, now: number, prefix: string, texts: StartsInTexts): string {
  const left = start ? start.getTime() - now : 0;
  if (!prefix || !(left > 0)) return '';
  const minutes = Math.floor(left / MINUTE_MS);
  if (minutes < 1) return prefix + fill(texts.min);
  if (minutes < 60) return prefix + fill(texts.mins, minutes);
  const rest = minutes % 60;
  return prefix + (rest ? fill(texts.hrMin, Math.floor(minutes / 60), rest) : fill(texts.hr, minutes / 60));
}
