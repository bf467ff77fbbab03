import type { BankRequisites, LegalEntityRequisites, OrganizationInfoSuggestion } from '@/api/organizations';
import type { BilingualText } from '@/base/BilingualText';
import type { Continuation } from '@/base/Continuation';

import type { CameraGuide } from './Camera/CameraGuide';
import type { Typed } from './useTyped';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      LegalEntityPaymentWait: undefined;
      LegalEntityRegistrationFail: undefined;
      /** The address of a picture, or one that the application brings along. */
      Photos: { photo?: { uri: string } | number } | undefined;
      KYCPassport:
        | {
            /** Locale key of the header's title. */
            title?: string;
            label?: BilingualText;
            badge?: BilingualText;
            /** Runs once the customer is registered. */
            onSuccess?: Continuation;
          }
        | undefined;
      CompanySearch: { onBackButtonPress?: () => void } | undefined;
      BankSearch: { company: LegalEntityRequisites; typed?: Typed };
      KYCLegalEntityCard: {
        /** What the service knows of the company, if only its INN. */
        company: Pick<OrganizationInfoSuggestion, 'data'>;
        typed?: Typed;
      };
      BankCard: { company: LegalEntityRequisites; bank: OrganizationInfoSuggestion; typed?: Typed };
      ContactsCard: { company: LegalEntityRequisites; bank: BankRequisites; typed?: Typed };
      KYCEmail: undefined;
      Camera:
        | {
            title?: string;
            type?: 'back' | 'front';
            showSwitchButton?: boolean;
            guide?: CameraGuide;
            /** A photo taken before. */
            preview?: { uri?: string; path?: string } | null;
            /** Gets the new photo, whose file is the caller's from then on; true when the old one was accepted again. */
            onPhoto?: (photo: true | { uri?: string; path: string }) => void;
            onDiscardPreview?: () => void;
          }
        | undefined;
      KYCWait: { onSuccess?: Continuation } | undefined;
      KYCRedo: undefined;
      KYCSuccess: { onSuccess?: Continuation } | undefined;
      KYCFail: { needBack?: boolean } | undefined;
      UserInGroupUnderAge: { message?: string } | undefined;
      LegalStatus: undefined;
    }
  }
}
