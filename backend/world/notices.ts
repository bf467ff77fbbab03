/*
 * Makes a full set of messages, news and notices in both languages, with the dates reckoned from
 * the `now` it is given. Each call builds new objects and leaves it to the caller to put them on
 * an account. The entries differ in shape on purpose of coverage: a message has either a plain
 * `body` with an `action` or an `htmlArea` without one, and the second news item has no picture
 * and no dates. The picture of the first follows the pattern of `carPicture` but is written out,
 * so renaming the model Pelion or the paint Oxford Blue means changing it by hand.
 */
import type { Account } from './Account.ts';
import { DAY, isoText } from './dates.ts';

/**
 * Goes as it stands into the `href` of the third message and of `descriptionHtml`, in both
 * languages. Nothing escapes it there, so it must not contain a double quote, which would end the
 * attribute early. The texts around it are HTML too, unlike `body`, `mainText` and `description`,
 * which hold no tags; keep markup to the fields that are named for it.
 */
const site = 'https://carvesta.velmora.example';

/** One of everything that the service may have to say to a customer. */
export const allNotices = (
  now: number,
): Pick<Account, 'messages' | 'news' | 'documentNotices' | 'periodApplication'> => ({
  messages: [
    {
      _id: 'message-1',
      title: { ru: 'Документы проверены', en: 'Your documents are approved' },
      body: {
        ru: 'Можно выбирать автомобиль: каталог открыт.',
        en: 'You can choose a car now: the catalog is open.',
      },
      date: isoText(now - DAY),
      read: false,
      action: 'APPROVED',
    },
    {
      _id: 'message-2',
      title: { ru: 'Приглашение', en: 'Invitation' },
      body: {
        ru: 'Вас приглашают стать дополнительным водителем.',
        en: 'You are invited to become an additional driver.',
      },
      date: isoText(now - 2 * DAY),
      read: false,
      action: 'ADD_DRIVER_REQUEST',
    },
    {
      _id: 'message-3',
      title: { ru: 'Сезонные шины', en: 'Seasonal tires' },
      htmlArea: {
        ru: `<p>Записаться на <b>шиномонтаж</b> можно в приложении.</p><p><a href="${site}">Подробнее</a></p>`,
        en: `<p>You can book <b>tire fitting</b> in the app.</p><p><a href="${site}">More</a></p>`,
      },
      date: isoText(now - 12 * DAY),
      read: true,
    },
  ],
  news: [
    {
      _id: 'news-1',
      title: { ru: 'Новый Pelion уже в подписке', en: 'The new Pelion has arrived' },
      mainText: {
        ru: 'Семь мест, полный привод и дизель, которого хватает до моря.',
        en: 'Seven seats, all-wheel drive and a tank that lasts to the sea.',
      },
      additionalText: { ru: 'Предзаказ открыт во всех городах.', en: 'Pre-orders are open in every city.' },
      image: '/cars/pelion/oxford_blue/threeQuarter.png',
      startDate: isoText(now - 3 * DAY),
      endDate: isoText(now + 30 * DAY),
    },
    {
      _id: 'news-2',
      title: { ru: 'Бонусные километры', en: 'Bonus kilometres' },
      mainText: {
        ru: 'Продлите подписку до конца месяца и получите 1 000 км в подарок.',
        en: 'Extend your subscription this month and get 1 000 km as a gift.',
      },
    },
  ],
  documentNotices: [
    {
      type: 'EXPIRED_PASSPORT',
      data: {
        title: { ru: 'Паспорт скоро закончится', en: 'Your passport is about to expire' },
        body: {
          ru: 'Обновите фотографии паспорта, чтобы подписка не прервалась.',
          en: 'Renew the photos of your passport to keep your subscription going.',
        },
      },
    },
    {
      type: 'UPLOAD_DUPLICATE_DLICENSE',
      data: {
        title: { ru: 'Права уже загружены', en: 'This licence is already on file' },
        body: {
          ru: 'Такое водительское удостоверение есть у другого клиента. Напишите в поддержку.',
          en: 'Another customer has the same driving licence. Please write to support.',
        },
      },
    },
  ],
  periodApplication: {
    title: { ru: 'Дополнительный месяц', en: 'One more month' },
    description: {
      ru: 'Дилерский центр предлагает продлить подписку.',
      en: 'The dealership offers to extend your subscription.',
    },
    descriptionHtml: {
      ru: `<p class="first-line">Условия не меняются.</p><p>Договор: <a href="${site}">на сайте</a></p>`,
      en: `<p class="first-line">The terms stay as they are.</p><p>The contract is <a href="${site}">on our site</a></p>`,
    },
  },
});
