/*
 * Shows a payment page for an order held in world.gatewayOrders and a result page after it.
 * Posting the form marks the order paid, runs its pay method and redirects to the result; the
 * refusal link goes to the same result route, which removes the unpaid order. Both routes share
 * that map, so a refused order's payment page answers 404 from then on.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';

import type { World } from '../world/World.ts';
import { page } from './page.ts';

const texts = {
  ru: {
    title: 'Оплата картой',
    binding: 'Привязка карты',
    sum: 'К оплате',
    email: 'E-mail для чека',
    holder: 'Владелец карты',
    pay: 'Оплатить',
    refuse: 'Отказать в оплате',
    bank: 'Приложение банка',
    gone: 'Заказ не найден',
    paid: 'Оплата прошла',
    refused: 'Оплата не прошла',
  },
  en: {
    title: 'Card payment',
    binding: 'Adding a card',
    sum: 'To pay',
    email: 'E-mail for the receipt',
    holder: 'Card holder',
    pay: 'Pay',
    refuse: 'Refuse the payment',
    bank: 'Bank application',
    gone: 'There is no such order',
    paid: 'The payment went through',
    refused: 'The payment failed',
  },
};

const resultOf = (id: string, outcome: 'paid' | 'refused', lang: string) =>
  `/gateway-result/${outcome}?orderId=${id}&lang=${lang}`;

/**
 * The payment gateway's pages. The application learns the outcome from the address alone: a paid order comes
 * to it through a redirect, a refused one straight. An order takes its money once, and its page says so ever after.
 * One that was refused, or not paid in time, is gone.
 */
export const gateway = (world: World) =>
  new Hono()
    .on(['GET', 'POST'], '/gateway/:id', ({ req, html: send, redirect }) => {
      const lang = req.query('lang') === 'en' ? 'en' : 'ru';
      const words = texts[lang];
      const order = world.gatewayOrders.get(req.param('id'));
      // The deadline counts for unpaid orders only, and openUntil equal to the present moment is
      // already too late. Because this comes before the POST branch, a late payment never reaches
      // pay.
      if (!order || (!order.isPaid && order.openUntil <= world.now()))
        return send(page(lang, words.gone, ''), 404);
      if (req.method === 'POST' && !order.isPaid) {
        // Set before pay runs, so a second POST skips this branch and the money is not taken
        // twice.
        order.isPaid = true;
        order.pay();
      }
      // Catches a fresh payment and any later visit alike. Status 303 makes the browser fetch the
      // result with GET instead of repeating the POST.
      if (order.isPaid) return redirect(resultOf(order.id, 'paid', lang), 303);
      const sum = order.sum.toLocaleString('ru-RU');
      // The form has no action, so it posts to its own address and keeps lang in the query. Its
      // inputs have no name, so the browser does not send what is typed there.
      return send(
        page(
          lang,
          order.isCardBinding ? words.binding : words.title,
          html`<dl>
              <dt>${words.sum}</dt>
              <dd><b>${sum} ₽</b></dd>
            </dl>
            <form method="post">
              <label>${words.email}<input id="email" type="email" /></label>
              ${order.isCardBinding ? html`<label>${words.holder}<input id="cardholder" /></label>` : ''}
              <button>${words.pay}</button>
            </form>
            <div class="side">
              <a href="bank://pay/${order.id}">${words.bank}</a> ·
              <a href="${resultOf(order.id, 'refused', lang)}">${words.refuse}</a>
            </div>`,
        ),
      );
    })
    .get('/gateway-result/:outcome', ({ req, html: send }) => {
      const lang = req.query('lang') === 'en' ? 'en' : 'ru';
      const isPaid = req.param('outcome') === 'paid';
      const id = req.query('orderId') ?? '';
      // A paid order stays in the map even if its refusal address is opened.
      if (!isPaid && !world.gatewayOrders.get(id)?.isPaid) world.gatewayOrders.delete(id);
      return send(page(lang, texts[lang][isPaid ? 'paid' : 'refused'], ''));
    });
