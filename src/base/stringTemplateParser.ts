/** Fills the places "{{ key }}" of a text. A place without a value is left as it stands. */
export const stringTemplateParser = (template: string, values: Record<string, unknown>): string =>
  template.replace(/\{\{\s*([^{}\s]+)\s*\}\}/g, (place, key: string) => String(values[key] ?? place));
