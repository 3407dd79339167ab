const SECONDS_EACH = 5;

/** One line for every five seconds. */
const lines: [en: string, ta: string][] = [
  ['The Ambermouth packet leaves with the tide.', 'அலையோடு அம்பர்மவுத் கப்பல் புறப்படுகிறது.'],
  ['Forty barrels of salt, one of silk.', 'நாற்பது பீப்பாய் உப்பு, ஒன்று பட்டு.'],
  ['Below her keel, somebody else is travelling.', 'அதன் அடியில் வேறொருவரும் பயணிக்கிறார்.'],
  ['She has made this journey sixty times.', 'இந்தப் பயணம் அதற்கு அறுபதாவது முறை.'],
  ['On land, the summer has been too long.', 'கரையில் கோடை நீண்டுவிட்டது.'],
  ['You can smell it before you see it.', 'தெரியும் முன்பே அதன் வாசனை வருகிறது.'],
  ['Seven lights mark the channel.', 'கால்வாயை ஏழு விளக்குகள் காட்டுகின்றன.'],
  ['Tonight, six of them are lit.', 'இன்றிரவு ஆறு மட்டுமே எரிகின்றன.'],
  ['Farther north, the kettle is on.', 'இன்னும் வடக்கே, அடுப்பில் கெண்டி.'],
  ['Nobody is going anywhere until spring.', 'வசந்தம் வரை யாரும் எங்கும் போகப்போவதில்லை.'],
  ['And up there?', 'அங்கே மேலே?'],
  ['Up there, something answers.', 'அங்கே ஏதோ ஒன்று பதில் சொல்கிறது.'],
];

export const subtitles = [
  { language: 'en', name: 'English' },
  { language: 'ta', name: 'தமிழ்' },
];

export function subtitleFile(language: string): string {
  const time = (seconds: number) =>
    `00:${String(Math.floor(seconds / 60)).padStart(2, '0')}:${String(seconds % 60).padStart(2, '0')}`;
  const cues = lines.map(([en, ta], index) => {
    const from = index * SECONDS_EACH;
    return `${time(from)}.200 --> ${time(from + SECONDS_EACH - 1)}.700\n${language === 'ta' ? ta : en}`;
  });
  return `WEBVTT\n\n${cues.join('\n\n')}\n`;
}
