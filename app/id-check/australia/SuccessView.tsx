import { inOneLine } from '../../platform/inOneLine';
import { TLButton } from '../../ui/buttons/TLButton';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLTitleText } from '../../ui/text/TLTitleText';
import { atoms } from '../../ui/theme/theme';
import { IdPicture } from '../images/IdPicture';
import { Page } from '../shared/Page';

export function SuccessView({
  isRedesigned,
  onContinue,
}: {
  isRedesigned: boolean;
  onContinue: () => void;
}) {
  const label = isRedesigned
    ? 'idCheck.idCheckPreview.continue'
    : 'idCheck.auCreditHeader.continue';
  return (
    <Page foot={<TLButton I18nId={label} onPress={onContinue} />}>
      {/* One long word, which would break on narrow phones and in larger letters. */}
      <TLTitleText I18nId="idCheck.auCreditHeader.congrat" {...inOneLine} />
      {isRedesigned && <Paragraph I18nId="idCheck.auCreditHeader.idSuccess" />}
      <IdPicture kind="success" />
      {!isRedesigned && <Paragraph I18nId="idCheck.auCreditHeader.idSuccess" style={atoms.tc} />}
    </Page>
  );
}
