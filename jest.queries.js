const { configure } = require('@testing-library/react');

/** What there is to read or to hear, a line for each element. */
function readAloud(container) {
  const ownText = ({ childNodes }) =>
    [...childNodes].map((node) => (node.nodeType === Node.TEXT_NODE ? node.data : '')).join('');
  return [...container.querySelectorAll('body, body *')]
    .map(
      (element) =>
        element.getAttribute('aria-label') || element.value || element.placeholder || ownText(element),
    )
    .filter(Boolean)
    .join('\n');
}

configure({
  // Whole screens take their time on a busy machine; waiting longer costs a passing test nothing.
  asyncUtilTimeout: 15_000,
  // The elements themselves are a tower of nameless boxes.
  getElementError(message, container) {
    const error = new Error(`${message ?? ''}\n\nOn the screen:\n${readAloud(container)}`);
    error.name = 'TestingLibraryElementError';
    return error;
  },
});
