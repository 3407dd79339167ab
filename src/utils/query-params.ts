const decode = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text; // a stray "%" stays as it is
  }
};

/** The parameters of a lookup that the launch configuration words as a query ("?cty=newsclip&sortBy=newest"). */
export function getResourceByQueryParams(template: string): Record<string, string> {
  const query = template.startsWith('?') ? template.slice(1) : template.trim();
  return Object.fromEntries(
    query.split('&').map((part) => {
      const [name, ...value] = part.split('=');
      return [decode(name), decode(value.join('='))];
    }),
  );
}
