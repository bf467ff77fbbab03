import { TextVelmora } from '@/shared/texts/TextVelmora';

import { WelcomePage } from '../WelcomePage';

/** What it means to book the next car ahead. */
export const PriorityRentWelcome = () => (
  <WelcomePage picture={require('../../../../assets/images/screens/priority-rent.webp')}>
    <TextVelmora look="pageTitle" locale="priority_rent" />
    <TextVelmora look="text" locale="priority_rent_description" />
  </WelcomePage>
);
