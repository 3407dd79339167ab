/** A "%" that stands for itself must not keep anybody from the titles. */
const decode = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** The parameters of a title request that the launch configuration gives as a query string. */
export const getResourceByQueryParams = (template: string): Record<string, string> => {
  const query = template.startsWith('?') ? template.slice(1) : template.trim();
  return Object.fromEntries(
    query.split('&').map((part) => {
      const [name, ...value] = part.split('=');
      return [decode(name), decode(value.join('='))];
    }),
  );
};
