// Words that many titles share, each once and in every language.

export const genres = {
  drama: { en: 'Drama', ta: 'நாடகம்', te: 'డ్రామా' },
  comedy: { en: 'Comedy', ta: 'நகைச்சுவை', te: 'హాస్యం' },
  crime: { en: 'Crime', ta: 'குற்றம்', te: 'నేరం' },
  thriller: { en: 'Thriller', ta: 'திகில்', te: 'థ్రిల్లర్' },
  adventure: { en: 'Adventure', ta: 'சாகசம்', te: 'సాహసం' },
  romance: { en: 'Romance', ta: 'காதல்', te: 'ప్రేమ' },
  scifi: { en: 'Science fiction', ta: 'அறிவியல் புனைவு', te: 'సైన్స్ ఫిక్షన్' },
  fantasy: { en: 'Fantasy', ta: 'கற்பனை', te: 'ఫాంటసీ' },
  family: { en: 'Family', ta: 'குடும்பம்', te: 'కుటుంబం' },
  animation: { en: 'Animation', ta: 'அசைவூட்டம்', te: 'యానిమేషన్' },
  documentary: { en: 'Documentary', ta: 'ஆவணப்படம்', te: 'డాక్యుమెంటరీ' },
  nature: { en: 'Nature', ta: 'இயற்கை', te: 'ప్రకృతి' },
  food: { en: 'Food', ta: 'உணவு', te: 'ఆహారం' },
  travel: { en: 'Travel', ta: 'பயணம்', te: 'ప్రయాణం' },
  music: { en: 'Music', ta: 'இசை', te: 'సంగీతం' },
  reality: { en: 'Reality', ta: 'ரியாலிட்டி', te: 'రియాలిటీ' },
  news: { en: 'News', ta: 'செய்திகள்', te: 'వార్తలు' },
  sport: { en: 'Sport', ta: 'விளையாட்டு', te: 'క్రీడలు' },
} as const;
/**
 * Taken from the keys, so a new entry above is at once a valid genre, and renaming one makes the
 * compiler reject the titles, programmes and selections that still use the old key. Code stores
 * 'scifi', not the label 'Science fiction'.
 */
export type Genre = keyof typeof genres;

/** What a rating warns of: the letter beside the rating, and the sentence on the details page. */
export const warnings = {
  violence: { letter: 'V', text: 'Contains violence' },
  language: { letter: 'L', text: 'Contains strong language' },
  sex: { letter: 'S', text: 'Contains sexual content' },
  fright: { letter: 'F', text: 'May frighten young viewers' },
} as const;
/**
 * Titles list these keys, not the letters: 'fright' is valid and 'F' isn't. The texts above are
 * plain strings, so unlike the genres they read the same in every language.
 */
export type Warning = keyof typeof warnings;
