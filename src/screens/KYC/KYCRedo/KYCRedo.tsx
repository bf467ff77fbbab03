import type { ScreenProps } from '@/base/ScreenProps';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';

import { DocumentPicture } from '../DocumentPicture';

/** The photos have to be taken again. */
export const KYCRedo = ({ navigation }: ScreenProps<'KYCRedo'>) => (
  <MessagePage
    picture={<DocumentPicture mark="retaken" />}
    title="there_is_a_problem"
    why="documents_captured_clearly_please_take_a_photo_again"
    bottom={<StepButton locale="reshoot" onPress={() => navigation.navigate('KYCPassport')} />}
  />
);
