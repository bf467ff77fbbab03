import type { DeletionTicket } from '@/api/accountDeletion';
import { Badge } from '@/shared/texts/Badge';
import { pickText, useLocale } from '@packages/localisation';

type DeleteAccountRequestStatusBadgeProps = { ticket: DeletionTicket };

/** How a request to delete the account stands. */
export function DeleteAccountRequestStatusBadge({ ticket }: DeleteAccountRequestStatusBadgeProps) {
  const { getLocale, lang } = useLocale();
  const { status, statusName } = ticket;
  const ownName = status in names && getLocale(names[status as keyof typeof names]);
  const text = (statusName && pickText(statusName, lang)) || ownName;
  return text ? (
    <Badge kind="current" style={{ alignSelf: 'center' }}>
      {text}
    </Badge>
  ) : null;
}

/** For requests that come without words of the service. */
const names = { CREATED: 'created', REJECTED: 'rejected' } as const;
