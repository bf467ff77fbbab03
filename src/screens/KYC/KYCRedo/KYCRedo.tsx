import type { ScreenProps } from '@/base/ScreenProps';
import { EDGES_ONLY_BOTTOM } from '@/shared/edges';
import { StepButton } from '@/shared/StepButton';
import { TextVelmora } from '@/shared/TextVelmora';

import { DocumentPicture } from '../DocumentPicture';
import { VerificationPage } from '../VerificationPage';

/** The photos have to be taken again. */
export const KYCRedo = ({ navigation }: ScreenProps<'KYCRedo'>) => (
  <VerificationPage
    edges={EDGES_ONLY_BOTTOM}
    picture={<DocumentPicture mark="retaken" />}
    title="there_is_a_problem"
    buttons={<StepButton locale="reshoot" onPress={() => navigation.navigate('KYCPassport')} />}
  >
    <TextVelmora locale="documents_captured_clearly_please_take_a_photo_again" size={16} lineHeight={22} />
  </VerificationPage>
);
