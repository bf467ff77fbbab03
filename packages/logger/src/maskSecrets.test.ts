/*
 * Sends sample values through maskSecrets and checks what comes out. The cases of a table share
 * one secret, which must be gone from the serialised result with the mask in its place. Separate
 * tests cover one-time codes, long Base64 strings and values that have to pass unchanged.
 */
import { maskSecrets } from './maskSecrets';

const SECRET = 'abc.DEF-123_456';

test.each([
  ['a header', { headers: { Authorization: `Bearer ${SECRET}` } }],
  ['a header in small letters', { authorization: SECRET }],
  ['the push token of a header', { 'x-push-token': SECRET }],
  ['the tokens of a sign-in', { data: { accessToken: SECRET, refreshToken: SECRET } }],
  ['a token deep in lists', [[{ params: { token: SECRET, fcmToken: SECRET } }]]],
  ['a body that is text already', { body: JSON.stringify({ params: { refreshToken: SECRET } }) }],
  ['a text within a text', { body: JSON.stringify({ message: JSON.stringify({ token: SECRET }) }) }],
  ['an address', `https://api.example/document?enum=LEASE&token=${SECRET}&new=1`],
  ['an address in a message', { message: `GET https://api.example/?token=${SECRET} failed` }],
  ['a failure', new Error(`refused: Bearer ${SECRET}`)],
  ['the claim of a prize', { snils: SECRET, inn: SECRET, address: SECRET }],
  ['a company form', { taxIdentificationNumber: SECRET, legalEntityAddress: { value: SECRET } }],
  ['the documents of a profile', { passport: { photo: [`/clients/${SECRET}.jpg`] }, dlicense: SECRET }],
  ['photos on their way', { body: { selfiePhoto: { uri: SECRET }, licenseBackPhoto: { uri: SECRET } } }],
  ['a PIN', { pinCode: { salt: SECRET, digest: SECRET } }],
])('hides the secret of %s', (_case, value) => {
  // One search in the serialised result reaches any depth. The secret has no character that JSON
  // escapes, so it would be found whole even in a text within a text.
  const text = JSON.stringify(maskSecrets(value));
  // Without this line a result that merely dropped the value would pass as well.
  expect(text).toContain('***');
  expect(text).not.toContain(SECRET);
});

test('a request loses its one-time codes, an answer keeps its error codes', () => {
  const body = { params: { code: 4711, codeToken: SECRET }, verificationCode: '4711' };
  expect(maskSecrets({ body: JSON.stringify(body) }, { isRequest: true })).toEqual({
    body: '{"params":{"code":"***","codeToken":"***"},"verificationCode":"***"}',
  });
  // Without isRequest the names of codes do not count, so 401 stays readable.
  expect(maskSecrets({ error: { code: 401 } })).toEqual({ error: { code: 401 } });
});

test('a photo in Base64 does not fill the log', () => {
  // 3,000 bytes become 4,000 Base64 characters, well over the 1,000 from which a text counts as a
  // file.
  const photo = Buffer.alloc(3_000, 'photo').toString('base64');
  const body = JSON.stringify({ damagePart: 'hood', damagePhotos: [photo] });
  expect(maskSecrets({ body })).toEqual({ body: '{"damagePart":"hood","damagePhotos":["***"]}' });
});

test('everything else stays as it is, and the value itself is not touched', () => {
  // '{odd' begins like JSON, fails to parse and goes on as plain text. The null token stays null,
  // because empty members are not masked.
  const value = { url: 'https://a.example/b?size=40', token: null, text: '{odd', count: 0, day: new Date(0) };
  expect(maskSecrets(value)).toEqual(value);

  const original = { token: SECRET };
  maskSecrets(original);
  expect(original.token).toBe(SECRET);
});
