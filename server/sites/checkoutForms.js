// What the forms of real checkouts do by themselves. A form names it in `data-does`.

const form = document.querySelector('form[data-does]');
const part = form.querySelector('.fields');
const pause = (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const behaviours = {
  /** The server answers each change with the whole form. */
  redraws: () => drawAgainAfterChanges(true),
  forgets: () => drawAgainAfterChanges(false),

  /** The older way to draw itself anew. */
  reloads() {
    sessionStorage.loads = Number(sessionStorage.loads ?? 0) + 1;
    form.addEventListener('change', () => location.reload());
  },

  formats() {
    const formats = {
      cardNumber: (digits) => digits.slice(0, 16).replace(/(\d{4})(?=\d)/g, '$1 '),
      expiry: (digits) => digits.slice(0, 4).replace(/^(\d\d)(\d)/, '$1 / $2'),
    };
    form.addEventListener('input', ({ target }) => {
      const format = formats[target.name];
      if (format) target.value = format(target.value.replace(/\D/g, ''));
    });
  },

  async comesLate() {
    const children = [...part.children];
    part.replaceChildren('One moment …');
    await pause(2000);
    part.replaceChildren(...children);
  },

  asksInSteps() {
    part.querySelector('button').addEventListener('click', () => {
      const { content } = part.querySelector('template');
      history.pushState(null, '', '#rest');
      part.replaceChildren(content);
    });
  },

  /** The security code is asked for once it is known how the consumer pays. */
  growsAfterChoice() {
    const { content } = form.querySelector('template');
    form.addEventListener('change', ({ target }) => {
      if (target.type === 'radio') part.append(content.cloneNode(true));
    });
  },
};

function drawAgainAfterChanges(keepsValues) {
  const markup = part.innerHTML;
  let isBusy = false;
  form.addEventListener('change', async () => {
    form.dataset.changes = Number(form.dataset.changes ?? 0) + 1;
    if (isBusy) return;
    isBusy = true;
    await pause(30);
    const values = [...part.querySelectorAll('input')].map(({ value }) => value);
    part.replaceChildren('Updating …');
    await pause(150);
    part.innerHTML = markup;
    if (keepsValues) {
      for (const [place, field] of part.querySelectorAll('input').entries()) {
        field.value = values[place];
      }
    }
    isBusy = false;
  });
}

behaviours[form.dataset.does]?.();
