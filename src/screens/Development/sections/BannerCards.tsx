/*
 * Shows the shared banners one below another with the same sample title and text, which makes
 * their layouts easy to compare. All the data is made up here, so the page needs no answer from
 * the service to draw them.
 */
import { LoyaltyProgramBannerContent } from '@/shared/banners/LoyaltyProgramBannerContent';
import { LoyaltyProgramBannerSimple } from '@/shared/banners/LoyaltyProgramBannerSimple';
import { NeedUploadDocumentsBannerContent } from '@/shared/banners/NeedUploadDocumentsBannerContent';
import { PriorityRentBannerContent } from '@/shared/banners/PriorityRentBannerContent';
import { SessionProlongationBannerContent } from '@/shared/banners/SessionProlongationBannerContent';
import { useLocale } from '@packages/localisation';

import { Section } from '../Section';

/**
 * One empty handler serves all the banners, as a press has nowhere to lead on this page.
 */
const press = () => undefined;

/** What the service offers on the home screen. It sends the words too. */
export function BannerCards() {
  const { getLocale } = useLocale();
  // The banners take finished strings and not locale keys, so the keys are resolved here, in the
  // language of `useLocale`.
  const title = getLocale('renew_your_subscription');
  const text = getLocale('extend_subscribe_available');
  return (
    <Section title="Banners">
      <NeedUploadDocumentsBannerContent variant="default" title={title} badge="3" onPress={press} />
      <LoyaltyProgramBannerContent title={title} description={text} onPressBanner={press} />
      <LoyaltyProgramBannerSimple variant="simple" title={title} onPress={press} />
      <SessionProlongationBannerContent title={title} text={text} onPress={press} />
      <PriorityRentBannerContent variant="default" title={title} text={text} onPress={press} />
    </Section>
  );
}
