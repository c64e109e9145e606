import type { Action } from 'redux';
import type { ActionPattern } from 'redux-saga/effects';
import { all, call, put, type SagaGenerator, take } from 'typed-redux-saga';
import { dismissKeyboard } from '../../platform/keyboard';
import { NavigationService } from '../navigation/NavigationService';
import { resetToAppLoad } from '../navigation/navigationActions';

interface Message extends Action<string> {
  readonly [field: string]: unknown;
}

// The wait stands before the action goes out, or an answer that comes at once is missed.

/** Sends the action and waits for the first of its answers. */
export function* ask<Question extends Action>(
  action: Question,
  answers: ActionPattern<Message>,
): SagaGenerator<Message> {
  const { answer } = yield* all({ answer: take(answers), asked: put(action) });
  return answer as Message;
}

/** The same, with nothing but the spinner to see meanwhile. */
export function* askBehindSpinner(action: Message, answers: string[]): SagaGenerator<Message> {
  const { answer } = yield* all({
    answer: take(answers),
    asked: put(action),
    hidden: call(showSpinner),
  });
  return answer as Message;
}

function showSpinner() {
  NavigationService.dispatch(resetToAppLoad());
  dismissKeyboard();
}
