import { APP_COLORS } from '@/base/look/APP_COLORS';
import { AppActivityIndicator } from '@/shared/AppActivityIndicator';
import { Button } from '@/shared/Button';
import { ButtonMain } from '@/shared/ButtonMain';
import { TextVelmora } from '@/shared/TextVelmora';
import { TransparentButton } from '@/shared/TransparentButton';

import { Section } from '../Section';

export function Buttons() {
  return (
    <Section title="Button">
      <Button style={blue}>
        <TextVelmora locale="continue" font="VelmoraSansHeadMedium" size={16} color={APP_COLORS.WHITE} />
      </Button>
      <Button>
        <TextVelmora locale="add" font="VelmoraSansHeadBold" size={16} color={APP_COLORS.VELMORA_BLUE} />
      </Button>
      <Button style={blue} disabled>
        <TextVelmora locale="continue" font="VelmoraSansHeadMedium" size={16} color={APP_COLORS.WHITE} />
      </Button>
      <Button style={blue} pending>
        <AppActivityIndicator color={APP_COLORS.WHITE} />
      </Button>
      <ButtonMain text="continue" isTextIsLocale />
      <ButtonMain text="continue" isTextIsLocale disabled />
      <ButtonMain text="continue" isTextIsLocale loading />
      <TransparentButton text="cancel" isTextIsLocale />
      <TransparentButton text="cancel" isTextIsLocale disabled />
      <TransparentButton text="cancel" isTextIsLocale loading />
    </Section>
  );
}

const blue = { backgroundColor: APP_COLORS.BLUE_SKY };
