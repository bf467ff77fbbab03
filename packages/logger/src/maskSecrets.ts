const MASK = '***';

/** Tokens of every kind, PIN, tax and pension insurance numbers, home addresses. */
const SECRET_NAME = /token$|^pin(code)?$|^snils$|^inn$|^taxidentificationnumber$|address$/i;
/** Identity documents with their photos, in profiles and in uploads. A `license` is the number of a car. */
const DOCUMENT_NAME = /^passport$|^dlicense$|^(passport|registration|license(front|back)|selfie)photo$/i;
/** One-time codes. An answer's `code` is an error number, so these names count in requests only. */
const CODE_NAME = /^(sms|verification)?code$/i;

const SECRET_IN_QUERY = /([?&](?:\w*token|code|snils|inn|address)=)[^&#\s"']+/gi;
const SECRET_IN_HEADER = /\b(Bearer|Basic)\s+[^\s"',]+/g;
/** A photo or document in Base64. */
const FILE = /^[\w+/:;,-]{1000,}=*$/;

type MaskOptions = {
  /** The value is what a request sends. */
  isRequest?: boolean;
};

/** A copy that may be written down: secrets are gone from records, from JSON texts and from addresses. */
export function maskSecrets(value: unknown, options: MaskOptions = {}): unknown {
  if (typeof value === 'string') return maskText(value, options);
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((item) => maskSecrets(item, options));
  if (value instanceof Error) return maskText(value.message, options); // JSON would leave nothing of it
  if (value instanceof Date) return value;

  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [name, maskMember(name, member, options)]),
  );
}

function maskMember(name: string, member: unknown, options: MaskOptions): unknown {
  // That a secret was missing may be just what the reader looks for.
  if (member === null || member === undefined || member === '') return member;
  if (/^authorization$/i.test(name)) {
    const [scheme, credentials] = String(member).split(' ');
    return credentials ? `${scheme} ${MASK}` : MASK;
  }
  if (SECRET_NAME.test(name) || DOCUMENT_NAME.test(name)) return MASK;
  if (options.isRequest && CODE_NAME.test(name)) return MASK;
  return maskSecrets(member, options);
}

function maskText(text: string, options: MaskOptions): string {
  if (FILE.test(text)) return MASK;
  if (/^\s*[{[]/.test(text)) {
    try {
      return JSON.stringify(maskSecrets(JSON.parse(text), options));
    } catch {
      // No JSON after all.
    }
  }
  return text.replace(SECRET_IN_QUERY, `$1${MASK}`).replace(SECRET_IN_HEADER, `$1 ${MASK}`);
}
