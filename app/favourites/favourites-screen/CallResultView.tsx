import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LoadingBody } from '../../ui/screens/LoadingBody';
import { TLErrorText } from '../../ui/text/TLErrorText';
import { atoms } from '../../ui/theme/theme';

interface Props<Data> {
  data?: Data;
  error?: unknown;
  render: (data: Data) => ReactNode;
  renderError?: (error: unknown) => ReactNode;
  renderLoadingIndicator?: () => ReactNode;
}

/** What a typed call has come to. An error takes the place of an earlier result. */
export function CallResultView<Data>({
  data,
  error,
  render,
  renderError = sorry,
  renderLoadingIndicator = () => <LoadingBody />,
}: Props<Data>) {
  if (error) return renderError(error);
  return data ? render(data) : renderLoadingIndicator();
}

const sorry = () => (
  <View style={[atoms.flx_i, atoms.aic, atoms.jcc, atoms.pa3]}>
    <TLErrorText I18nId="errors.default" style={atoms.tc} />
  </View>
);
