import { useState } from 'react';
import { useSelector } from 'react-redux';
import { findBrand } from '../store/cardValidators';
import { getConfiguration } from '../store/selectors';

const fallbacks = [
  { name: 'VISA', regex: '^4' },
  { name: 'MASTERCARD', regex: '^5' },
  { name: 'AMEX', regex: '^3[47]' },
];

/** The code of the number's brand, supported or not. While none is detected, it is the last one that was. */
export function useCardBrand(cardNumber = '') {
  const detected = findBrand(cardNumber, [...useSelector(getConfiguration), ...fallbacks])?.name;
  const [remembered, setRemembered] = useState(detected);
  if (detected && detected !== remembered) setRemembered(detected);
  return { brand: detected ?? remembered, isDetected: detected !== undefined };
}
