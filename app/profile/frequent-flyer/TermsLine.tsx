import { t } from '../../i18n/translator';
import { openLinkingURL } from '../../services/links/openLinkingURL';
import { TLBlueLink } from '../../ui/text/TLBlueLink';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';

/** `terms` names a group of texts, one of which is the address. A language may leave that empty. */
export function TermsLine({ terms }: { terms: string }) {
  const url = t(`${terms}.link`);
  return (
    <TLText I18nId={`${terms}.text`} style={[atoms.f6, atoms.darkestGray, atoms.mv3]}>
      {url ? (
        <>
          {' '}
          <TLBlueLink nested I18nId={`${terms}.cta`} onPress={() => openLinkingURL({ url })} />
        </>
      ) : null}
    </TLText>
  );
}
