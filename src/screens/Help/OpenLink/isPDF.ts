/** Looks at the end of the whole address: a document under another name is linked with "#pdf" behind it. */
export const isPDF = (url: string) => /pdf$/i.test(url);
