/** Language codes by English name. */
export const languageMapping = { English: 'en', Telugu: 'te', Tamil: 'ta' };

/** English names by language code. */
export const languageMappingFromCode: Readonly<Record<string, string | undefined>> = {
  en: 'English',
  te: 'Telugu',
  ta: 'Tamil',
};

/** By language code, the name that speakers of the language use. */
export const languageNativeMappingFromCode: Readonly<Record<string, string | undefined>> = {
  en: 'English',
  te: 'తెలుగు',
  ta: 'தமிழ்',
};
