import { t } from '../../i18n/translator';

/** Of the Australian licence and passport forms. */
export const namePlaceholders = (isRedesigned: boolean) =>
  isRedesigned
    ? {
        givenNames: t('idCheck.formFields.givenNamePlaceholder'),
        otherGivenNames: t('idCheck.formFields.middleNamePlaceholder'),
        surname: t('idCheck.formFields.surnamePlaceholder'),
      }
    : {
        givenNames: t('idCheck.auCreditHeader.firstNames'),
        otherGivenNames: t('idCheck.auCreditHeader.middleNames'),
        surname: t('idCheck.auCreditHeader.lastName'),
      };
