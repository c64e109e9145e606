/*
 * Takes the consumer's words about a problem and sends the report. The text is kept twice: here
 * for the field and the button, and in the store for the report. Submitting passes on just the
 * order's id, so the words have to be in the store before that.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { ScreenProps } from '../../base/navigation/table';
import { t } from '../../i18n/translator';
import type { OrderRecord } from '../../orders/store/records';
import { useIsLoading } from '../../services/loading/isLoading';
import { TLTextInput } from '../../ui/inputs/TLTextInput';
import { DesignButton } from '../after-sales/DesignButton';
import { Page } from '../after-sales/Page';
import {
  describeProblem,
  REPORT_PROBLEM_REQUEST,
  reportProblem,
} from '../store/reportProblemActions';
import { logStep } from './logStep';
import { PrivacyLine } from './PrivacyLine';

declare global {
  interface RouteParameters {
    describeProblem: { order: OrderRecord };
  }
}

export function DescribeProblem({ order }: ScreenProps<'describeProblem'>) {
  const dispatch = useDispatch();
  // Drives the button's loading look and doesn't disable it.
  const isSending = useIsLoading(REPORT_PROBLEM_REQUEST);
  const [text, setText] = useState('');

  // Both copies must change together. The button needs text, and this screen starts with none, so
  // the store has received this visit's words before a submit is possible.
  function type(typed: string) {
    setText(typed);
    dispatch(describeProblem(typed));
  }
  // The step is logged when the report is asked for, whether or not it arrives.
  function submit() {
    dispatch(reportProblem(order.id));
    logStep(order, 'submit');
  }

  return (
    <Page
      title={t('orders.reportProblem.describe')}
      subtitle={t('orders.reportProblem.describeHint')}
      footer={
        <>
          {/* Stays pressable while it sends: nothing else ends an upload that hangs. */}
          <DesignButton
            isRedesign
            I18nId="orders.reportProblem.submit"
            disabled={!text}
            loading={isSending}
            onPress={submit}
          />
          <PrivacyLine />
        </>
      }
    >
      <TLTextInput
        multiline
        blurOnSubmit
        returnKeyType="done"
        placeholder={t('orders.reportProblem.describe')}
        value={text}
        style={{ height: 250 }}
        onChangeText={type}
      />
    </Page>
  );
}
