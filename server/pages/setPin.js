// The card issuer's form. The PIN leaves in the body of a request, never in an address.

const form = document.querySelector('form');
const mistake = document.querySelector('[role=alert]');

form.addEventListener('submit', async (event) => {
  event.preventDefault();
  const { pin, again } = form.elements;
  if (pin.value !== again.value) return refuse('The two PINs differ.');

  const tokens = Object.fromEntries(new URLSearchParams(location.search));
  const reply = await fetch(location.pathname, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ ...tokens, pin: pin.value }),
  }).catch(() => undefined);
  if (!reply?.ok) return refuse('The PIN could not be set. Go back and start again.');

  form.reset();
  form.style.display = 'none';
  document.querySelector('#done').hidden = false;
  // As a link: a web view hears of that even when the site can't be reached.
  document.querySelector('#done a').click();
});

function refuse(text) {
  form.reset();
  mistake.textContent = text;
}
