import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { t } from '../../i18n/translator';
import { ProductAnalytics } from '../../services/analytics/ProductAnalytics';
import { getRegistrationRedesignV1Enabled } from '../../services/flags/store/selectors';
import { TLButton } from '../../ui/buttons/TLButton';
import { Paragraph } from '../../ui/text/Paragraph';
import { TLHeader } from '../../ui/text/TLHeader';
import { UnderlinedLink } from '../../ui/text/UnderlinedLink';
import { atoms } from '../../ui/theme/theme';
import { Page } from '../shared/Page';
import { SkipLink } from '../shared/SkipLink';
import { verifyCreditHeader } from '../store/actions';
import { getIsFetching } from '../store/selectors';

interface Props {
  isPosting: boolean;
  setInHard: (inHard: boolean) => void;
  onClose: () => void;
}

const text = (key: string) => t(`idCheck.auCreditHeader.${key}`);

/** The consumer agrees that a credit reporting agency is asked, or chooses a document instead. */
export function CreditHeaderContainer({ isPosting, setInHard, onClose }: Props) {
  const dispatch = useDispatch();
  const isRedesigned = useSelector(getRegistrationRedesignV1Enabled);
  // After a check that passed this page stands again until the new status has been read.
  const isFetching = useSelector(getIsFetching);
  useEffect(() => void ProductAnalytics.logEvent('Id check - AU Credit Header - Viewed'), []);

  function agree() {
    ProductAnalytics.logEvent('Id check - AU Credit Header - Clicked');
    dispatch(verifyCreditHeader());
  }

  const foot = isRedesigned ? (
    <>
      <TLButton I18nId="idCheck.idCheckPreview.continue" disabled={isFetching} onPress={agree} />
      <SkipLink onPress={onClose} />
    </>
  ) : (
    <TLButton disabled={isFetching} onPress={agree}>
      {text('continue')}
    </TLButton>
  );
  return (
    <Page isLoading={isPosting} foot={foot}>
      <TLHeader>{text('verify')}</TLHeader>
      <Paragraph style={!isRedesigned && atoms.f4}>{text('verifyHint')}</Paragraph>
      <Paragraph style={smallPrint}>
        {text('verifyHint2')}
        <UnderlinedLink style={smallPrint} onPress={() => setInHard(true)}>
          {text('verifyHint3')}
        </UnderlinedLink>
        {text('verifyHint4')}
      </Paragraph>
    </Page>
  );
}

const smallPrint = [atoms.f6, atoms.gray40];
