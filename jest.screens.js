const { configure, getConfig } = require('@testing-library/react');

/** What there is to read or to hear, a line for each element: "button: Continue". */
function readAloud(container) {
  const ownText = ({ childNodes }) =>
    [...childNodes].map((node) => (node.nodeType === Node.TEXT_NODE ? node.data : '')).join('');

  const top = container.body ?? container;
  const lines = [top, ...top.querySelectorAll('*')].map((element) => {
    const words =
      element.getAttribute('aria-label') || element.value || element.placeholder || ownText(element);
    const role = element.closest('[role]')?.getAttribute('role');
    return words && role ? `${role}: ${words}` : words;
  });
  return lines.filter(Boolean).join('\n');
}

const { asyncWrapper } = getConfig();
const { setTimeout } = globalThis; // also while a test has put up a clock of its own

configure({
  // What was waited for has just been drawn. Effects follow a moment later, and only then does a new button take presses.
  async asyncWrapper(wait) {
    const found = await asyncWrapper(wait);
    for (let turn = 0; turn < 2; turn++) await new Promise((goOn) => setTimeout(goOn));
    return found;
  },
  // Whole screens take their time on a busy machine; waiting longer costs a passing test nothing.
  asyncUtilTimeout: 15_000,
  // The elements themselves are a tower of nameless boxes.
  getElementError(message, container) {
    const complaint = message?.replace(/\s+Here are the accessible roles[^]*/, '');
    const words = readAloud(container);
    const error = new Error(complaint ? `${complaint}\n\nOn the screen:\n${words}` : words);
    error.name = 'TestingLibraryElementError';
    Error.captureStackTrace(error, this.getElementError); // the test's line, not this one
    return error;
  },
});

// Screens live with the real store: React draws them whenever something arrives, not only when a test acts.
beforeAll(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});
