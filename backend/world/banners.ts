/*
 * Supplies the banners and loyalty benefits that the account rows hand out. Three banners are
 * constants shared by reference, so changing one in place would change it for every account that
 * holds it, while the prolongation banner is built anew on each call.
 */
import type { Banner } from './Account.ts';
import type { Benefit, Rent } from './Rent.ts';

export const loyaltyBenefits: Benefit[] = [
  { name: 'MILEAGE', count: 5000, types: [{ type: 'LIGHT', count: 3000 }] },
  { name: 'DAYS', count: 30 },
];

export const loyaltyBanner: Banner = {
  bannerType: 'loyalty',
  title: { ru: 'Год вместе', en: 'A year together' },
  description: { ru: 'Бонусы за новую подписку', en: 'Bonuses for your next subscription' },
  altTitle: { ru: 'Спасибо, что вы с нами', en: 'Thank you for staying with us' },
  benefits: loyaltyBenefits,
  both: false,
};

export const priorityBanner: Banner = {
  bannerType: 'priorityBooking',
  title: { ru: 'Следующий автомобиль без очереди', en: 'Your next car comes first' },
  description: { ru: 'Забронируйте его заранее', en: 'Book it ahead of time' },
  altTitle: { ru: 'Вам доступна приоритетная бронь', en: 'You can book with priority' },
  orderTypes: ['freedom', 'vozodered'],
};

export const documentsBanner: Banner = {
  bannerType: 'documentsRequired',
  title: { ru: 'Обновите фото документов', en: 'Renew your document photos' },
  description: { ru: 'Займёт 3 минуты', en: 'Takes 3 minutes' },
  waitPhotoStatus: false,
};

/**
 * Row 24 passes its rent, so the banner carries the ids of that rent and its car. Row 16 has no
 * rent and gets vehicle 0 with an empty session id.
 */
export const prolongationBanner = (rent?: Rent): Banner => ({
  bannerType: 'prolongation',
  title: { ru: 'Продлите подписку', en: 'Extend your subscription' },
  description: { ru: 'Цена останется прежней', en: 'At the same price' },
  vehicleId: rent?.car.id ?? 0,
  sessionId: rent?.id ?? '',
});
