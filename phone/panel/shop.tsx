/*
 * Plays the shop's side of a purchase through `localService()`: it shows a QR code, takes a card,
 * scans a barcode, changes the shop's switches and prepares refusals. These actions run through
 * `report`, which puts their result or one fixed failure text into `said`; the switches do not.
 * `Content` shows `said` as its status line and draws nothing but a hint until the `shop` control
 * has a value. `Waiting` offers a code separately, while the camera is open with nothing before
 * it.
 */
import { useState } from 'react';
import type { ShopSwitches } from '../../server/instore/shopControl';
import { cell } from '../cell';
import { Select } from '../controls/Choice';
import { plainOptions } from '../controls/plainOptions';
import { Switch } from '../controls/Switch';
import * as qrCamera from '../parts/qrCamera';
import type { Section } from '../Section';
import { amount, printed, sale, store } from '../sale';
import { localService, useControl } from '../service';
import {
  cardRefusals,
  optionsOf,
  qrRefusals,
  refusalsToProvoke,
  tillRefusals,
} from '../shopOutcomes';
import { useCell } from '../useCell';

/** What the shop said last. */
const said = cell('');

/**
 * Any rejection ends in the same sentence and its error is dropped, so the returned promise
 * resolves and callers need no catch. When two actions overlap, the one that settles last decides
 * the text.
 */
const report = (done: Promise<string>) =>
  done.then(said.set, () => said.set('That needs a consumer who is signed in, and an amount.'));

/**
 * Without an outcome, as `Waiting` calls it, the service gets `outcome: undefined`; from the "QR
 * code" step it gets the chosen key, whatever that is.
 */
const showQrCode = (outcome?: keyof typeof qrRefusals) =>
  report(
    localService()
      .showQrCode({ ...sale(), outcome })
      .then(({ qrCode }) => {
        // Sets the code first and returns the text after, so the status does not speak of a code
        // that is not there yet. A non-empty code also makes `Waiting` disappear.
        qrCamera.heldUp.set(qrCode);
        return 'The till’s code is before the camera.';
      }),
  );

function Content() {
  const shop = useControl('shop');
  const chosenStore = useCell(store);
  const typedAmount = useCell(amount);
  const news = useCell(said);
  // This return has to stay below the hooks: React needs the same hooks in the same order on each
  // render, whether or not the service answers.
  if (!shop) return <p className="hint">The local service does not answer.</p>;
  // The terminal's choice 'approved' is no refusal, so it is sent as undefined; another key goes
  // out unchanged. `Switches` receives the whole `shop`, stores included, which matters for the
  // comparison it makes there.
  return (
    <>
      <div className="row">
        <Select
          label="Shop"
          options={plainOptions(shop.stores)}
          value={chosenStore}
          onChange={store.set}
        />
        <label className="field">
          Amount
          <input
            size={7}
            inputMode="decimal"
            value={typedAmount}
            onChange={(event) => amount.set(event.target.value)}
          />
        </label>
      </div>
      <Till />
      <Step label="QR code" outcomes={qrRefusals} button="Show a QR code" onPress={showQrCode} />
      <Step
        label="Terminal"
        outcomes={cardRefusals}
        button="Take the card"
        onPress={(outcome) =>
          report(
            localService()
              .tapCard({ ...sale(), refusal: outcome === 'approved' ? undefined : outcome })
              .then(printed),
          )
        }
      />
      <p className="hint" role="status">
        {news}
      </p>
      <Switches {...shop} />
      <Refusals />
    </>
  );
}

function Till() {
  const [code, setCode] = useState('');
  // Turns the chosen key into a request: 'approved' sends no refusal, and 'CARD_NOT_ENABLED' is
  // sent as the refusal together with the card brand 'AMEX'. The other keys leave the brand
  // undefined. Blanks around the typed code are cut off.
  const scan = (outcome: keyof typeof tillRefusals) =>
    localService().scanBarcode({
      ...sale(),
      code: code.trim(),
      refusal: outcome === 'approved' ? undefined : outcome,
      cardBrand: outcome === 'CARD_NOT_ENABLED' ? 'AMEX' : undefined,
    });
  return (
    <>
      <label className="field">
        Barcode
        <input
          placeholder="the one that is out"
          value={code}
          onChange={(event) => setCode(event.target.value)}
        />
      </label>
      <Step
        label="Till"
        outcomes={tillRefusals}
        button="Scan the barcode"
        onPress={(outcome) => report(scan(outcome).then(printed))}
      />
    </>
  );
}

/**
 * `Outcome` is inferred from the keys of `outcomes` alone. `NoInfer` keeps `onPress` out of it, so
 * a handler that does not accept one of these keys is a type error instead of changing the type.
 */
interface StepProps<Outcome extends string> {
  label: string;
  outcomes: Record<Outcome, string>;
  button: string;
  onPress: (outcome: NoInfer<Outcome>) => void;
}

function Step<Outcome extends string>({ label, outcomes, button, onPress }: StepProps<Outcome>) {
  // The first key of the table is chosen at the start, so the order of a table sets its default.
  // This is worked out once, when the step is mounted. `Object.keys` gives plain strings, hence
  // the cast.
  const [outcome, setOutcome] = useState(Object.keys(outcomes)[0] as Outcome);
  return (
    <div className="row" style={{ alignItems: 'end' }}>
      <Select label={label} options={optionsOf(outcomes)} value={outcome} onChange={setOutcome} />
      <button type="button" onClick={() => onPress(outcome)}>
        {button}
      </button>
    </div>
  );
}

function Switches(told: ShopSwitches) {
  // The service is asked only now and then.
  const [changed, setChanged] = useState<{ from: string; to: Partial<ShopSwitches> }>();
  // The service's answer as text serves as its version: a new object with equal content gives the
  // same string, so asking again without news does not discard a pending change.
  const from = JSON.stringify(told);
  // A local change counts as long as the service still says what it said at the press. Say it told
  // 900 seconds and the switch is turned on: `to` holds 20 and 20 is shown. Once an answer with 20
  // arrives, `from` differs, `pending` becomes empty and the shown 20 comes from the service.
  const pending = changed?.from === from ? changed.to : {};
  const shown = { ...told, ...pending };
  function set(change: Partial<ShopSwitches>) {
    // Keeps the earlier pending changes, so that a second switch pressed before the next answer
    // does not turn the first one back. The service is sent the new change alone.
    setChanged({ from, to: { ...pending, ...change } });
    localService().setShop(change);
  }
  // The two buttons below pass the same discount once as the string '10' and once as the number
  // 10, so the type must reach the service as it was given.
  const assign = (discount: string | number) =>
    report(
      localService()
        .assignPromotion(sale().consumer, discount)
        .then(
          () =>
            'The app learns of the promotion at the next sign-in. Its flag is “in-store-promo”.',
        ),
    );
  return (
    <>
      <Switch
        label="The in-store card needs a card scan"
        isOn={shown.asksForCardScan}
        onChange={(asksForCardScan) => set({ asksForCardScan })}
      />
      <Switch
        label="The first payment comes later"
        isOn={shown.isFirstPaymentLater}
        onChange={(isFirstPaymentLater) => set({ isFirstPaymentLater })}
      />
      <Switch
        label="Codes last 20 seconds"
        isOn={shown.codeSeconds === 20}
        onChange={(isOn) => set({ codeSeconds: isOn ? 20 : 900 })}
      />
      <div className="row">
        <button type="button" onClick={() => assign('10')}>
          Assign a promotion
        </button>
        <button type="button" onClick={() => assign(10)}>
          … with a number as its discount
        </button>
      </div>
    </>
  );
}

function Refusals() {
  // The key 'no answer' is special: it holds the call back. Any other key makes the next such call
  // fail with status 422 and that key. The comparison is exact, so this spelling must match the
  // one in `refusalsToProvoke`.
  const refuseNext = (call: `POST ${string}`, key: string) =>
    report(
      (key === 'no answer'
        ? localService().hold(call)
        : localService().failNext(call, 422, key)
      ).then(() => `The next one ends with: ${key}.`),
    );
  // Underscores are replaced in the shown text alone. A key 'a_b' reads "a b" in the list, while
  // `refuseNext` still receives 'a_b'.
  return refusalsToProvoke.map(({ label, call, keys }) => (
    <Step
      key={label}
      label={label}
      outcomes={Object.fromEntries(keys.map((key) => [key, key.replaceAll('_', ' ')]))}
      button="Prepare"
      onPress={(key) => refuseNext(call, key)}
    />
  ));
}

function Waiting() {
  const isOpen = useCell(qrCamera.isOpen);
  const heldUp = useCell(qrCamera.heldUp);
  // Both cells are read before this check, so the component hears of the camera opening and of a
  // code being taken away, and then appears again.
  if (!isOpen || heldUp) return null;
  // Either button leads to a value in `heldUp`, which removes this row. The first does so after
  // the service has answered, the second at once and without asking it.
  return (
    <div className="section waits row">
      <p>The camera looks for a QR code.</p>
      <button type="button" onClick={() => showQrCode()}>
        The till’s code
      </button>
      <button type="button" onClick={() => qrCamera.heldUp.set('https://menu.example/table/7')}>
        A code that is none of ours
      </button>
    </div>
  );
}

export const section: Section = {
  title: 'Shop',
  tab: 'outside',
  place: 20,
  Content,
  isOpen: true,
  Waiting,
};
