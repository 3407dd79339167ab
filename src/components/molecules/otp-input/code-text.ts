/** The filter for single characters: flags that remember a position would skip every other one. */
export const characterPattern = ({ source, flags }: RegExp) => new RegExp(source, flags.replace(/[gy]/g, ''));

export const acceptedCharacters = (text: string, pattern: RegExp, length: number): string[] =>
  [...text].filter((character) => pattern.test(character)).slice(0, length);

/** What has come beside the character that a cell held, and takes its place. The caret usually stands behind it. */
export const withoutHeld = (characters: readonly string[], held: string): readonly string[] => {
  if (characters[0] === held) return characters.slice(1);
  return characters.at(-1) === held ? characters.slice(0, -1) : characters;
};

/** Codes are also written in two halves. Shorter ones would be a day and a month. */
const SHORTEST_HALF = 3;

/** The first number that is as long as the code. A date, a time or an amount is read as a whole, and is none. */
export function codeInMessage(message: string, pattern: RegExp, length: number): string[] | undefined {
  const part = `(?:${pattern.source})+`;
  const numbers = new RegExp(`${part}(?:([-/.: ])${part}(?:\\1${part})*)?`, `g${pattern.flags}`);
  for (const [number, mark = ' '] of message.matchAll(numbers)) {
    const parts = number.split(mark);
    const [first, second = ''] = parts;
    const isInHalves = parts.length === 2 && first.length === second.length && first.length >= SHORTEST_HALF;
    const candidates = mark === ' ' ? parts : [];
    if (isInHalves && (mark === ' ' || mark === '-')) candidates.unshift(first + second);
    const code = candidates.find((candidate) => candidate.length === length);
    if (code) return [...code];
  }
  return undefined;
}
