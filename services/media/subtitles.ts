import { LANGUAGES } from './reels';

const SECONDS_EACH = 5;

/** One line for every five seconds, again and again. */
const lines: Record<string, string>[] = [
  { en: 'The Ambermouth packet leaves with the tide.', ta: 'அலையோடு அம்பர்மவுத் கப்பல் புறப்படுகிறது.' },
  { en: 'Forty barrels of salt, one of silk.', ta: 'நாற்பது பீப்பாய் உப்பு, ஒன்று பட்டு.' },
  { en: 'Below her keel, somebody else is travelling.', ta: 'அதன் அடியில் வேறொருவரும் பயணிக்கிறார்.' },
  { en: 'She has made this journey sixty times.', ta: 'இந்தப் பயணம் அதற்கு அறுபதாவது முறை.' },
  { en: 'On land, the summer has been too long.', ta: 'கரையில் கோடை நீண்டுவிட்டது.' },
  { en: 'You can smell it before you see it.', ta: 'தெரியும் முன்பே அதன் வாசனை வருகிறது.' },
  { en: 'Seven lights mark the channel.', ta: 'கால்வாயை ஏழு விளக்குகள் காட்டுகின்றன.' },
  { en: 'Tonight, six of them are lit.', ta: 'இன்றிரவு ஆறு மட்டுமே எரிகின்றன.' },
  { en: 'Farther north, the kettle is on.', ta: 'இன்னும் வடக்கே, அடுப்பில் கெண்டி.' },
  { en: 'Nobody is going anywhere until spring.', ta: 'வசந்தம் வரை யாரும் எங்கும் போகப்போவதில்லை.' },
  { en: 'And up there?', ta: 'அங்கே மேலே?' },
  { en: 'Up there, something answers.', ta: 'அங்கே ஏதோ ஒன்று பதில் சொல்கிறது.' },
];

const time = (seconds: number) => new Date(seconds * 1000).toISOString().slice(11, 23);

/** The subtitles of a stretch of the film; their times count from its beginning. */
export function subtitleFile(language: string, from: number, to: number): string | undefined {
  if (!LANGUAGES.some((known) => known.language === language)) return undefined;
  const cues: string[] = [];
  for (let at = Math.ceil(from / SECONDS_EACH) * SECONDS_EACH; at < to; at += SECONDS_EACH) {
    const line = lines[(at / SECONDS_EACH) % lines.length][language];
    cues.push(`${time(at - from + 0.2)} --> ${time(Math.min(at + SECONDS_EACH - 0.3, to) - from)}\n${line}`);
  }
  return `WEBVTT\n\n${cues.join('\n\n')}\n`;
}
