// Makes a shop a single-page site: its own links change the address and the content without a load.

async function showPageAt(address) {
  const markup = await (await fetch(address)).text();
  const page = new DOMParser().parseFromString(markup, 'text/html');
  document.title = page.title;
  for (const fact of document.querySelectorAll('meta[property]')) fact.remove();
  document.head.append(...page.querySelectorAll('meta[property]'));
  document.body.replaceChildren(...page.body.children);
  scrollTo(0, 0);
}

document.addEventListener('click', (event) => {
  const link = event.target.closest('a[href]');
  if (link?.origin !== location.origin) return;
  event.preventDefault();
  if (link.href !== location.href) history.pushState(null, '', link.href);
  showPageAt(link.href);
});

addEventListener('popstate', () => showPageAt(location.href));
