import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { layOut } from '../../../tests/layOut';
import { TLText } from '../text/TLText';
import { TLAccordion } from './TLAccordion';
import { TLAnimatedTextLabel } from './TLAnimatedTextLabel';
import { TLCarousel } from './TLCarousel';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const open = () => screen.queryAllByRole('button', { expanded: true }).map((b) => b.textContent);

test('one section at most is open, whatever is hidden among them', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const onPress = vi.fn();
  render(
    <TLAccordion>
      <TLAccordion.Section title="Where" onPress={onPress} />
      <TLAccordion.Section title="When" hidden />
      loose text
      <TLAccordion.Section title="How" />
    </TLAccordion>,
  );
  expect(open()).toEqual([]);
  press('Where');
  expect(open()).toEqual(['Where']);
  press('How');
  expect(open()).toEqual(['How']);
  press('How');
  expect(open()).toEqual([]);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('When')).toBeNull();
  expect(screen.queryByText('loose text')).toBeNull();
  expect(warn).toHaveBeenCalledWith('Accordion Compnent must have AccordionSection child elements');
  warn.mockRestore();
});

test('a section opens to the greatest height its body has had', () => {
  render(
    <TLAccordion>
      <TLAccordion.Section title="Where">
        <TLText>Everywhere</TLText>
      </TLAccordion.Section>
    </TLAccordion>,
  );
  const body = screen.getByText('Everywhere').parentElement as Element;
  const height = () => body.parentElement?.style.height;
  layOut(body, { height: 80 });
  expect(height()).toBe('0px');
  press('Where');
  expect(height()).toBe('80px');
  layOut(body, { height: 120 });
  layOut(body, { height: 40 });
  expect(height()).toBe('120px');
});

test('a page of the carousel leaves the edge of the next one in view', () => {
  const { container } = render(
    <TLCarousel>
      <TLText>One</TLText>
      <TLText>Two</TLText>
    </TLCarousel>,
  );
  layOut(container.firstElementChild as Element, { width: 375 });
  expect(screen.getByText('One').parentElement?.style.width).toBe('351px');
});

test('the label ends at one and a half times its size', () => {
  const { container } = render(<TLAnimatedTextLabel textLabel="Offers" />);
  expect((container.firstElementChild as HTMLElement).style.transform).toBe('scale(1.5)');
});
