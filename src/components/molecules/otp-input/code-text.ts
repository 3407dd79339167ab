/** The filter for single characters: flags that remember a position would skip every other one. */
export const characterPattern = ({ source, flags }: RegExp) => new RegExp(source, flags.replace(/[gy]/g, ''));

export const acceptedCharacters = (text: string, pattern: RegExp, length: number): string[] =>
  [...text].filter((character) => pattern.test(character)).slice(0, length);

/** What has come beside the character that a cell held, and takes its place. The caret usually stands behind it. */
export const withoutHeld = (characters: readonly string[], held: string): readonly string[] => {
  if (characters[0] === held) return characters.slice(1);
  return characters.at(-1) === held ? characters.slice(0, -1) : characters;
};

/** The first run of accepted characters that is as long as the code: a date or an amount in the message is none. */
export function codeInMessage(message: string, pattern: RegExp, length: number): string[] | undefined {
  let run: string[] = [];
  for (const character of [...message, '']) {
    if (character && pattern.test(character)) {
      run.push(character);
    } else {
      if (run.length === length) return run;
      run = [];
    }
  }
  return undefined;
}
