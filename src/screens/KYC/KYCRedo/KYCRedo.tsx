import type { ScreenProps } from '@/base/ScreenProps';
import { EDGES_ONLY_BOTTOM } from '@/shared/edges';
import { OutcomePage } from '@/shared/pages/OutcomePage';
import { Paragraph } from '@/shared/texts/Paragraph';
import { StepButton } from '@/shared/buttons/StepButton';

import { DocumentPicture } from '../DocumentPicture';

/** The photos have to be taken again. */
export const KYCRedo = ({ navigation }: ScreenProps<'KYCRedo'>) => (
  <OutcomePage
    edges={EDGES_ONLY_BOTTOM}
    picture={<DocumentPicture mark="retaken" />}
    title="there_is_a_problem"
    buttons={<StepButton locale="reshoot" onPress={() => navigation.navigate('KYCPassport')} />}
  >
    <Paragraph locale="documents_captured_clearly_please_take_a_photo_again" />
  </OutcomePage>
);
