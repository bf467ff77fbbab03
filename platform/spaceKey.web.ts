// The toolkit lets the space bar press buttons only. In a browser it ticks, switches and chooses too.
window.addEventListener('keydown', (event) => {
  const { key, repeat, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement)) return;
  if (!target.matches('[role=checkbox], [role=switch], [role=radio], [role=tab]')) return;
  event.preventDefault(); // the page would scroll
  if (!repeat) target.click();
});

export {};
