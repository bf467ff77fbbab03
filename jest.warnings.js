// Parameters of routes hold functions here, a busy machine is slow, and packages complain about each other.
// Each would be told in a hundred lines.
const isKnown =
  /^Non-serializable values|Middleware took \d+ms|^\[Reanimated\] Dependencies should only be used on the web/;
const { warn } = console;
console.warn = (...words) => isKnown.test(words[0]) || warn.apply(console, words);
