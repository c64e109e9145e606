/*
 * Draws the bank linking part's current step and turns presses into calls to it. The part holds
 * the step and the bank; a call changes its cell and the window is drawn anew. Closing and ending
 * with an error are offered at every step.
 */
import { type BankId, bankNames } from '../../server/bank-accounts/bankNames';
import * as linking from '../parts/bankLinking';
import { useCell } from '../useCell';
import './BankWindow.css';

/**
 * `ways` maps the text on a button to what it does; the buttons appear in the order written.
 */
type Step = { text: string; ways: Record<string, () => void> };

/**
 * `choose` is left out because its buttons come from the list of banks. The Record type makes the
 * compiler demand an entry for each other step, so a new one can't be forgotten.
 */
const steps: Record<Exclude<linking.BankWindow['step'], 'choose'>, Step> = {
  signIn: {
    text: 'Sign in to share your accounts. This stand-in asks for no password.',
    ways: { 'Sign in': linking.signIn, 'Use the bank’s website': linking.openWebsite },
  },
  code: { text: 'The bank has sent you a code.', ways: { 'Enter the code': linking.sendCode } },
  website: {
    text: 'The bank’s website asks whether to share your accounts.',
    ways: { Allow: linking.allowOnWebsite, Refuse: linking.refuseOnWebsite },
  },
  done: {
    text: 'Your bank is connected.',
    ways: { Finish: linking.finish, 'Finish without a token': linking.finishWithoutToken },
  },
};

/** The window of the service that links bank accounts. */
export function BankWindow() {
  // Null means that no window is open. While no bank is chosen, the heading asks for one.
  const shown = useCell(linking.shown);
  if (!shown) return null;
  const { step, bank } = shown;
  return (
    <section role="dialog" aria-modal="true" className="bank-window" aria-label="Bank linking">
      <header>
        <h2>{bank ? bankNames[bank].name : 'Choose your bank'}</h2>
        <button type="button" onClick={linking.close}>
          Close
        </button>
      </header>
      {step === 'choose' ? <Banks /> : <Ways {...steps[step]} />}
      <button type="button" className="fault" onClick={() => linking.fail()}>
        End with an error
      </button>
    </section>
  );
}

/**
 * `Object.entries` types its keys as plain strings, hence the cast back to `BankId`.
 */
const Banks = () =>
  Object.entries(bankNames).map(([id, { name, about }]) => (
    <button key={id} type="button" className="way" onClick={() => linking.choose(id as BankId)}>
      {name}
      <small>{about}</small>
    </button>
  ));

const Ways = ({ text, ways }: Step) => (
  <>
    <p>{text}</p>
    {Object.entries(ways).map(([name, go]) => (
      <button key={name} type="button" className="way" onClick={go}>
        {name}
      </button>
    ))}
  </>
);
