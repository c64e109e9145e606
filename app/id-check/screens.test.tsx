/*
 * Runs the identity check screens inside the drawn app, mostly as a consumer would: press, type,
 * then look at the page, the route or the recorded actions. Answers from the service are
 * dispatched by hand, so a test decides when a request ends and how. Each test starts with open(),
 * which fills the store before it navigates and returns the means to send further answers later.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { drawApp } from '../../tests/drawApp';
import { goTo } from '../../tests/goTo';
import { NavigationService } from '../base/navigation/NavigationService';
import type { RouteParams } from '../base/navigation/records';
import { t } from '../i18n/translator';
import { phonePart } from '../platform/phonePart';
import * as consumer from '../profile/store/consumerActions';
import { addressValidationFailure } from '../register/address-validation/store/actions';
import { REGISTER_STEP_1_REQUEST } from '../register/store/actions';
import { screens as kitScreens } from '../ui/screens';
import { screens } from './screens';
import * as idCheck from './store/actions';
import type { ConsumerIdentities, IdCheckWorkflow } from './store/records';

/**
 * Names what differs from the usual case, an Australian who has just logged in, is not verified
 * and has no documents. identities and stored are laid over default readings, so a scene gives
 * just the fields it changes.
 */
interface Scene {
  country?: string;
  isRedesigned?: boolean;
  workflow?: IdCheckWorkflow;
  identities?: ConsumerIdentities;
  stored?: Partial<typeof name>;
  params?: RouteParams;
}

const name = { givenNames: 'John', otherGivenNames: 'Paul Andrew', surname: 'Smith' };
const address = { line1: '1 Finch Lane', suburb: 'Perth', state: 'WA', postcode: '6000' };
/**
 * With an attempt left and no route params, the details open for editing. Adding softComplete asks
 * whether they are correct, and toHard goes on to the documents.
 */
const attemptLeft = {
  identityCheckMetadata: {
    numberOfProfileCheckAttemptsLeft: 1,
    shouldPerformCreditHeaderCheck: true,
  },
};

function open(
  route: string,
  { country = 'AU', isRedesigned, workflow = 'POST_LOGIN', identities, stored, params }: Scene = {},
) {
  const app = drawApp({ ...screens, ...kitScreens });
  // Can be called again to play a new reading of the profile. Names not mentioned in the change
  // return to John, Paul Andrew and Smith.
  const readConsumer = (change = {}) =>
    app.dispatch({
      type: consumer.FETCH_CONSUMER_SUCCESS,
      data: {
        countryCode: country,
        profile: { name: { ...name, ...change }, dob: '1990-03-07', address },
      },
    });
  // Starts from NOT_VERIFIED and no documents each time, so a later call doesn't repeat what the
  // scene's identities said.
  const readIdentities = (more?: ConsumerIdentities) =>
    app.dispatch({
      type: idCheck.FETCH_CONSUMER_IDENTITIES_SUCCESS,
      data: { identityCheckStatus: 'NOT_VERIFIED', identityDocuments: [], ...more },
    });
  if (isRedesigned) app.turnOn({ 'registration-redesign-v1': {} });
  readConsumer(stored);
  readIdentities(identities);
  app.dispatch({
    type: idCheck.FETCH_PASSPORT_COUNTRIES_SUCCESS,
    data: { AU: 'Australia', NZ: 'New Zealand', FR: 'France' },
  });
  // The workflow is in the store before the route opens, so the screen's first render already
  // knows it.
  app.dispatch(idCheck.startIdCheckWorkflow(workflow));
  // act flushes the renders that navigation causes. The void hides whatever goTo returns, which
  // keeps act synchronous.
  act(() => void goTo(route, params));
  return {
    ...app,
    readConsumer,
    readIdentities,
    // Plays the result of picking a country, without a visit to the search screen.
    issuedBy: (countryCode: string) =>
      app.dispatch({ type: idCheck.SELECT_PASSPORT_COUNTRY_SUCCESS, countryCode }),
    // Counts from the start of the test, not from the last look: a second request makes the length
    // 2.
    sent: (type: string) => app.actions.filter((action) => action.type === type),
  };
}

/**
 * Takes the last match in page order, for texts that occur more than once. With no match
 * getAllByText throws, so a missing button fails the test here.
 */
const press = (text: string | RegExp) =>
  fireEvent.click(screen.getAllByText(text).at(-1) as HTMLElement);
/**
 * Date parts share one label, so nth tells them apart: field('dob', 1) is the month.
 */
const field = (label: string, nth = 0) =>
  screen.getAllByLabelText<HTMLInputElement>(label)[nth] as HTMLInputElement;
/**
 * Sets the whole value at once and doesn't blur the field. Tests of messages that wait for the
 * blur fire it themselves.
 */
const type = (label: string, value: string, nth = 0) =>
  fireEvent.change(field(label, nth), { target: { value } });
/**
 * A button without the attribute yields null and counts as enabled. The name must match in case
 * too: 'Agree and Continue' is the redesign, 'Agree and continue' the classic form.
 */
const isDisabled = (text: string) =>
  screen.getByRole('button', { name: text }).getAttribute('aria-disabled') === 'true';

/** What a picker shows in the screen; its list stays in the page, where nothing fades. */
const closedFace = (text: string) =>
  screen.queryAllByText(text).find((element) => !element.closest('[aria-modal]')) ?? null;

/**
 * Opens the picker that now shows face, as an input's value or as plain text, and picks row. It
 * then waits until face is gone, so choosing the row already shown would time out.
 */
async function choose(face: string, row: string) {
  fireEvent.click(screen.queryByDisplayValue(face) ?? screen.getByText(face));
  fireEvent.click(await screen.findByText(row));
  await waitFor(() => expect(screen.queryByDisplayValue(face) ?? closedFace(face)).toBeNull());
}

// Each row holds a scene, the text expected in the classic screens and the text expected in the
// redesign. The first shows that a verified status wins over toHard.
test.each<[Scene, string, string]>([
  [
    { identities: { identityCheckStatus: 'VERIFIED' }, params: { toHard: true } },
    'Congratulations!',
    'Congratulations!',
  ],
  [{ identities: { identityCheckStatus: 'FAILED' } }, "I'll do this later", 'Submit document'],
  [{ params: { softComplete: true } }, 'ID verification', 'Verify your identity'],
  [
    { identities: attemptLeft, params: { softComplete: true, toHard: true } },
    'ID verification',
    'Verify your identity',
  ],
  [{ identities: attemptLeft }, 'Other given names', 'Legal middle name'],
  [
    {
      identities: { ...attemptLeft, creditHeaderCheckEnabled: true },
      params: { softComplete: true },
    },
    "You're almost there",
    "Skip this, I'll do it when I'm ready to purchase",
  ],
  [
    { identities: attemptLeft, params: { softComplete: true } },
    'Are these details correct?',
    "We weren't able to verify your identity",
  ],
])('Australia with %j shows "%s", redesigned "%s"', (scene, classic, redesigned) => {
  // The feature is turned on with the screen already open, so the same state has to be redrawn in
  // the other design without navigating again.
  const app = open('auIdCheck', scene);
  expect(screen.queryByText(classic)).not.toBeNull();
  app.turnOn({ 'registration-redesign-v1': {} });
  expect(screen.queryByText(redesigned)).not.toBeNull();
});

test.each([
  ['POST_LOGIN', 'appLoad'],
  ['PRE_BARCODE_CREATION', 'storeDirectory'],
  ['PRE_ADD_CARD_TO_WALLET', 'storeDirectory'],
  ['FAILED_PREAPPROVAL', 'storeDirectory'],
] as const)('who leaves %s unverified comes to %s', (workflow, destination) => {
  const app = open('auIdCheck', { workflow, identities: { identityCheckStatus: 'FAILED' } });
  press("I'll do this later");
  expect(app.route().routeName).toBe(destination);
  // Leaving must end the workflow as well as change the route.
  expect(app.getState().idCheck.currentWorkflow).toBeNull();
});

test('redesign: the back button does nothing here, and its usual work on what lies on top', () => {
  // Renamed, because press is already the helper that clicks on text.
  const { press: backButton } = phonePart('back');
  open('auIdCheck', { isRedesigned: true });
  // True means the screen has used up the press, false that it is left to its usual work.
  expect(backButton.send()).toBe(true);
  act(() => void goTo('licenceHelpModal'));
  expect(backButton.send()).toBe(false);
  act(() => void NavigationService.goBack());
  // Blocking must resume once the modal on top has gone, not just on the first opening.
  expect(backButton.send()).toBe(true);
});

test('"here" leads to the documents without a bureau; only known bureaus are named', () => {
  const identities = { ...attemptLeft, creditHeaderCheckEnabled: true };
  const app = open('auIdCheck', { identities, params: { softComplete: true } });
  press('here');
  // The link skips the bureau, so no request may go out.
  expect(app.sent(idCheck.CREDIT_HEADER_REQUEST)).toEqual([]);
  const hint = () => screen.queryByText(/We can still verify your identity/)?.textContent;
  const refusedBy = (rejectedCreditBureaus: string[]) =>
    app.dispatch({ type: idCheck.CREDIT_HEADER_SUCCESS, data: { rejectedCreditBureaus } });
  // Following the link alone gives no hint; it takes an answer that names the bureaus.
  expect(hint()).toBeUndefined();
  // OTHER is dropped for having no known name. So is 'constructor', which a bare lookup on a plain
  // object would find by inheritance. The remaining two keep the order they came in.
  refusedBy(['OTHER', 'ILLION', 'constructor', 'EQUIFAX']);
  expect(hint()).toContain('by Illion, Equifax. We');
  refusedBy([]);
  expect(hint()).toContain('by . We');
  press('State');
  expect(hint()).toBeUndefined();
});

// The summary hides the name inputs, so the failing check has to bring the surname's field out
// before it can show a message or take the focus.
test('classic: a name that fails behind the summary gets its field, message and focus', async () => {
  const app = open('auIdCheck');
  app.readConsumer({ surname: 'Sm1th' });
  await choose('State', 'NSW');
  expect(screen.queryByLabelText('surname')).toBeNull();
  press('Agree and continue');
  screen.getByText(/^Invalid surname/);
  expect(document.activeElement).toBe(field('surname'));
  expect(app.sent(idCheck.VERIFY_LICENCE_REQUEST)).toEqual([]);
});

test('what was typed outlives a new reading of the same profile; a note never blocks', async () => {
  const app = open('auIdCheck', { isRedesigned: true });
  await choose('State of issue', 'NSW');
  expect(isDisabled('Agree and Continue')).toBe(true);
  type('licenceNumber', '123456');
  // Jon differs from the stored John, which earns a note on leaving the field but doesn't hold
  // back the request below.
  type('givenNames', 'Jon');
  fireEvent.blur(field('givenNames'));
  screen.getByText(/^This name is different/);
  // Sends the same profile again, which must not put John back over the typed Jon.
  app.readConsumer();
  press('Agree and Continue');
  // toMatchObject also compares the length of an array, so this expects exactly one request.
  expect(app.sent(idCheck.VERIFY_LICENCE_REQUEST)).toMatchObject([
    { countryCode: 'AU', driverLicence: { creditPolicyAgree: false, givenNames: 'Jon' } },
  ]);

  app.readIdentities();
  // A name that did change in the profile replaces the typed one, while the licence number, which
  // the profile doesn't hold, stays as typed.
  app.readConsumer({ givenNames: 'Jack' });
  expect([field('givenNames').value, field('licenceNumber').value]).toEqual(['Jack', '123456']);
});

// The profile has the straight apostrophe and the input the curly one. They must count as the same
// name, and the straight form is what gets sent.
test('the apostrophe that phones type goes out as the profile has it', async () => {
  const app = open('auIdCheck', { isRedesigned: true });
  app.readConsumer({ surname: "O'Brien" });
  await choose('State of issue', 'NSW');
  type('licenceNumber', '123456');
  type('surname', 'O’Brien');
  fireEvent.blur(field('surname'));
  expect(screen.queryByText(/^This name is different/)).toBeNull();
  press('Agree and Continue');
  expect(app.sent(idCheck.VERIFY_LICENCE_REQUEST)).toMatchObject([
    { driverLicence: { surname: "O'Brien" } },
  ]);
});

test('countries that didn’t come are asked for again, and never called no results', () => {
  const app = open('countrySearch');
  // open() has already supplied three countries, so there is nothing to ask for.
  expect(app.sent(idCheck.FETCH_PASSPORT_COUNTRIES_REQUEST)).toEqual([]);
  const noResults = () => screen.queryByText('No results found');
  type('Search Country', 'Atlantis');
  expect(noResults()).not.toBeNull();

  // An empty list is treated as one that didn't arrive: the screen asks again by itself.
  app.dispatch({ type: idCheck.FETCH_PASSPORT_COUNTRIES_SUCCESS, data: {} });
  expect(app.sent(idCheck.FETCH_PASSPORT_COUNTRIES_REQUEST)).toHaveLength(1);
  app.dispatch({ type: idCheck.FETCH_PASSPORT_COUNTRIES_FAILURE, error: {} });
  // The search text alone would give no results here, but without a list that would be a false
  // statement, so the retry is offered instead.
  expect(noResults()).toBeNull();
  press('Try again');
  expect(app.sent(idCheck.FETCH_PASSPORT_COUNTRIES_REQUEST)).toHaveLength(2);
  app.dispatch({ type: idCheck.FETCH_PASSPORT_COUNTRIES_SUCCESS, data: { XA: 'Atlantis' } });
  screen.getByText('Atlantis');
});

test('a Medicare name may have the middle initial, exactly', async () => {
  open('auIdCheck');
  press('MEDICARE');
  await choose('Card colour', 'Green');
  const hasNote = (typed: string) => {
    type('name', typed);
    fireEvent.blur(field('name'));
    return screen.queryByText(/^This name is different/) !== null;
  };
  // The stored name is John, Paul Andrew, Smith. A bare initial P passes and so do the full middle
  // names; the full stop and the lower case each bring the note.
  const spellings = ['John P Smith', 'John P. Smith', 'John Paul Andrew Smith', 'john p smith'];
  expect(spellings.map(hasNote)).toEqual([false, true, false, true]);
  expect(screen.getAllByLabelText('expiryDate')).toHaveLength(2);
});

test('a passport’s messages go when the field is edited or the country changes', () => {
  const app = open('auIdCheck');
  press('PASSPORT');
  app.issuedBy('NZ');
  press('Agree and continue');
  screen.getByText(/must contain 8 alphanumeric/);
  // Eight characters, as New Zealand requires. The edit removes the old message before another run
  // of the checks.
  type('Passport number', 'A1234567');
  expect(screen.queryByText(/must contain/)).toBeNull();
  press('Agree and continue');
  screen.getByText('Please enter a valid date.');

  // No field is edited here, so it is the change of issuer that clears the date's message.
  app.issuedBy('FR');
  expect(screen.queryByText('Please enter a valid date.')).toBeNull();
  // The number typed for New Zealand survives both changes of country. For Australia the request
  // goes out although no date was filled in.
  app.issuedBy('AU');
  press('Agree and continue');
  expect(app.sent(idCheck.VERIFY_PASSPORT_REQUEST)).toMatchObject([
    { passportIdentity: { countryCode: 'AU', passportNumber: 'A1234567' } },
  ]);
});

test.each([true, false])(
  'editing (redesign: %s) waits for its update, and shows why it was refused',
  (isRedesigned) => {
    const app = open('auIdCheck', { isRedesigned, identities: attemptLeft });
    // Leaves a profile update pending, so pressing Continue must not send the details yet.
    app.dispatch(consumer.updateConsumerProfile(address));
    press('Continue');
    expect(app.sent(REGISTER_STEP_1_REQUEST)).toEqual([]);

    app.dispatch({ type: consumer.UPDATE_PROFILE_FAILURE, error: {} });
    // The fallback text is not expected on the page, so a store without an error message fails the
    // test.
    screen.getByText(app.getState().consumer.errorMessage ?? 'no message');
    app.dispatch(addressValidationFailure('line1', 'No boxes.'));
    screen.getByText('No boxes.');
    press('Continue');
    // The refusal has ended the wait, so the details go out now. The stored 1990-03-07 is sent day
    // first, as 07/03/1990.
    expect(app.sent(REGISTER_STEP_1_REQUEST)).toMatchObject([
      { ...name, dob: '07/03/1990', isUpdating: true, address },
    ]);
  },
);

test('editing, redesigned: a stored name that is refused is named at once, and nothing else', () => {
  const stored = { givenNames: '', surname: 'Sm1th' };
  open('auIdCheck', { isRedesigned: true, identities: attemptLeft, stored });
  // Gathers the complaints in page order, which lets the tests below check that nothing else is
  // complained about.
  const complaints = () =>
    screen.queryAllByText(/can’t hold|^We need/).map(({ textContent }) => textContent);
  const refused = 'Your last name can’t hold numbers or special characters.';
  // The empty given names are also unacceptable, but stay without a message until their field is
  // left.
  expect(complaints()).toEqual([refused]);
  type('middleName', 'P4ul');
  // The digit in the middle name brings no complaint either, as that field has not been blurred.
  expect(complaints()).toEqual([refused]);
  fireEvent.blur(field('firstName'));
  expect(complaints()).toEqual(['We need your legal given names.', refused]);
});

test('the modal shows nothing to fill in while the profile is checked', () => {
  const app = open('idCheckModal', { country: 'NZ' });
  app.dispatch({ type: idCheck.VERIFY_CONSUMER_PROFILE_REQUEST });
  // An unrelated answer arrives in the meantime. It must not end the wait for the profile check
  // and let the introduction through.
  app.dispatch({ type: idCheck.FETCH_PASSPORT_COUNTRIES_SUCCESS, data: {} });
  expect(screen.queryByText('Continue')).toBeNull();
  app.readIdentities({ identityCheckStatus: 'VERIFIED' });
  screen.getByText('Thank you!');
});

test('the modal: an Australian’s Medicare card goes out only after the terms', async () => {
  const app = open('idCheckModal');
  press('Continue');
  expect(screen.queryByText('Verify')).toBeNull();
  await choose('Australian Drivers Licence', 'Medicare');
  await choose('Card colour', 'Green');
  type('name', 'John Smith');
  // entries() pairs each part with its position, so 07, 03 and 1990 go to the first, second and
  // third dob inputs.
  for (const [nth, part] of ['07', '03', '1990'].entries()) type('dob', part, nth);
  type('medicareNumber', '1234567890');
  type('referenceNumber', '1');
  // The card has a month and a year but no day; the request below carries 01/08/2030, with the
  // first of the month filled in.
  for (const [nth, part] of ['08', '2030'].entries()) type('expiryDate', part, nth);
  press('Verify');
  expect(app.route().routeName).toBe('idCheckTermsModal');
  // Verify has opened the terms and sent nothing; the request waits for the agreement pressed
  // next.
  expect(app.sent(idCheck.VERIFY_MEDICARE_REQUEST)).toEqual([]);
  press(/^(I )?agree/i);
  expect(app.sent(idCheck.VERIFY_MEDICARE_REQUEST)).toMatchObject([
    { medicareIdentity: { creditPolicyAgree: false, expiryDate: '01/08/2030' } },
  ]);
});

test('the modal: a Briton has no licence form, and the passport waits for the terms', async () => {
  const app = open('idCheckModal', { country: 'GB', workflow: 'PROFILE' });
  // In the PROFILE workflow the introduction offers no skip link.
  expect(screen.queryByText(/^Skip this/)).toBeNull();
  press('Continue');
  // The licence is the document chosen at first, and for Great Britain a notice takes the place of
  // its form.
  screen.getByText(/^This form of identification is not currently available/);
  await choose('Drivers Licence', 'Passport');
  app.issuedBy('AU');
  type('Passport number', 'A1234567');
  press('Verify');
  expect(app.route().routeName).toBe('idCheckTermsModal');
  expect(app.sent(idCheck.VERIFY_PASSPORT_REQUEST)).toEqual([]);
});

// The first run stops at the empty licence. In the second the given names fail before it, and the
// message from the first run is still on show.
test('a run that fails earlier leaves the later field’s message', () => {
  open('idCheckModal', { country: 'NZ' });
  press('Continue');
  press('Verify');
  const message = () => screen.queryByText(t('helper.validationHelper.validNZLicence'));
  expect(message()).not.toBeNull();
  type('licenceNumber', 'AB123456');
  type('givenNames', '');
  press('Verify');
  screen.getByText(/^Invalid first name/);
  expect(message()).not.toBeNull();
});

// Two documents are asked for, less one already verified. The type is one the app doesn't know, so
// the status is what counts here.
test.each([
  [[], 'two'],
  [[{ type: 'UNHEARD_OF', status: 'VERIFIED' }], 'one'],
])('failed in New Zealand with %j: "%s" more', (identityDocuments, count) => {
  open('idCheckModal', {
    country: 'NZ',
    identities: { identityCheckStatus: 'FAILED', identityDocuments },
  });
  expect(screen.getByText(/required to submit/).textContent).toContain(
    `submit ${count} additional`,
  );
});

test('failed in Great Britain: the link opens that country’s articles', () => {
  const app = open('idCheckModal', {
    country: 'GB',
    identities: { identityCheckStatus: 'FAILED' },
  });
  press('visit the help centre');
  expect(app.actions.at(-1)).toMatchObject({ groupIds: ['360004125132'] });
});

const checked = { type: 'PROFILE', status: 'REJECTED' };

// biometricCheckEnabled decides between Scan ID and Submit Documents. Update Details is offered
// after one profile check and gone after two.
test.each([
  [true, 1, /^We recently introduced/, ['Scan ID', 'Update Details']],
  [false, 1, /^We were unable/, ['Submit Documents', 'Update Details']],
  [true, 2, /^To continue setting up/, ['Scan ID']],
  [false, 2, /^Verify your identity$/, ['Submit Documents']],
])(
  'capture offered: %s, after %i profile checks',
  (biometricCheckEnabled, checks, text, buttons) => {
    const identities = {
      biometricCheckEnabled,
      biometricCheckProgress: 'NOT_STARTED',
      identityDocuments: Array(checks).fill(checked),
    };
    open('idCheckBiometric', { country: 'GB', identities });
    screen.getByText(text);
    // Compares the whole list in page order, so an extra button fails as surely as a missing one.
    expect(screen.getAllByRole('button').map(({ textContent }) => textContent)).toEqual(buttons);
  },
);

test('one capture at a time; a refused one leaves the choice, and going back drops the token', async () => {
  const camera = phonePart('documentCapture');
  const app = open('idCheckBiometric', { country: 'GB' });
  app.dispatch({
    type: idCheck.FETCH_SDK_TOKEN_SUCCESS,
    data: { applicantId: 'a', sdkToken: 't' },
  });
  press('Passport');
  // Pressed while the passport's capture is open, this must change nothing: the camera still shows
  // PASSPORT, with GB given as the three-letter GBR.
  press("Driver's licence");
  expect(camera.shown.get()).toEqual({ docType: 'PASSPORT', countryCode: 'GBR' });
  // The async form of act lets the promises that follow the refusal settle before the buttons are
  // read.
  await act(async () => camera.refuseToken());
  expect(isDisabled("Driver's licence")).toBe(false);
  expect(app.sent(idCheck.SUBMIT_CHECK_REQUEST)).toEqual([]);

  act(() => void goTo('biometricContainer'));
  // The token is dropped as a consequence of the navigation, possibly a little later, so the test
  // waits for it.
  await waitFor(() => expect(app.getState().idCheck.sdkToken).toBeNull());
});
