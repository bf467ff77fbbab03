/*
 * Opens a date dialog, keeps the confirmed day and prints it.
 */
import { useState } from 'react';

import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { DatePickerDialog } from '@platform/DatePickerDialog';

import { Section } from '../Section';

/**
 * Taken once at load, and used both as the first value and as the latest day allowed.
 */
const today = new Date();

export function DatePickerSection() {
  const [isOpen, setOpen] = useState(false);
  // Printed with toISOString, which is in UTC: 01:00 at UTC+3 shows as 22:00 of the day before.
  const [date, setDate] = useState(today);
  return (
    <Section title="DatePickerDialog">
      <StepButton kind="side" onPress={() => setOpen(true)}>
        Choose a day
      </StepButton>
      <TextVelmora size={14}>{date.toISOString()}</TextVelmora>
      {isOpen && (
        <DatePickerDialog
          title="A day up to today"
          value={date}
          maximumDate={today}
          locale="en"
          confirmText="Choose"
          cancelText="Cancel"
          onConfirm={(chosen) => {
            setDate(chosen);
            // Unmounts the dialog, as cancelling does, though that leaves the date as it was.
            setOpen(false);
          }}
          onCancel={() => setOpen(false)}
        />
      )}
    </Section>
  );
}
