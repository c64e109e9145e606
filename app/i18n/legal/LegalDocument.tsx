import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { isAndroid } from '../../base/platformHelpers';
import { getCountryCode } from '../../profile/store/consumerSelectors';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { TLWebView } from '../../ui/webview/TLWebView';
import { currentLocale, t } from '../translator';
import type { GetLegalURL } from './addresses';

interface Props {
  getURL: GetLegalURL;
  titleKey?: string;
  /** Covers the parent, instead of taking the space that is left. */
  modal?: boolean;
}

/** A page of the service's web sites, as it is published for the consumer's country and language. */
export function LegalDocument({ getURL, titleKey, modal = false }: Props) {
  const url = getURL(useSelector(getCountryCode), currentLocale());
  const name = titleKey ? t(titleKey) : '';
  // Android's web view draws no PDF files.
  const isFileToOpen = isAndroid && url?.endsWith('.pdf');
  const page = isFileToOpen ? null : url;

  return (
    <View style={[modal ? atoms.absolute_fill : atoms.flx_i, atoms.bg_white]}>
      <TLWebView options={[{ name, url: page ?? '' }]} hideBack showClose />
      {!page && (
        <View
          style={[atoms.absolute_fill, atoms.aic, atoms.jcc, atoms.pa4]}
          pointerEvents="box-none"
        >
          {isFileToOpen ? (
            <TLBlueLink
              style={atoms.f5}
              onPress={() => openLinkingURL({ url, forceExternalBrowser: true })}
            >
              {name}
            </TLBlueLink>
          ) : (
            <TLText style={atoms.tc}>{t('errors.default2')}</TLText>
          )}
        </View>
      )}
    </View>
  );
}
