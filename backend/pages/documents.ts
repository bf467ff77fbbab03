/*
 * Serves sample rental documents as an HTML page in Russian or English, or as a small PDF when the
 * name ends in .pdf. For a page the query supplies the language, the car and the dates; facts
 * turns them into rows, leaves out those without a value, and page wraps them with the title and
 * the terms. The PDF is built from the name alone and ignores the query. Nothing is kept between
 * requests.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';

import { cars, type Car } from '../world/cars.ts';
import { cityOf } from '../world/cities.ts';
import { wallClock } from '../world/dates.ts';
import type { Language, Text } from '../world/texts.ts';
import { page } from './page.ts';
import { pdf } from './pdf.ts';

const titles: Record<string, Text> = {
  contract: { ru: 'Договор аренды автомобиля', en: 'Car rental agreement' },
  'acceptance-act': { ru: 'Акт приёма автомобиля', en: 'Vehicle acceptance act' },
  prolongation: { ru: 'Условия продления', en: 'Terms of the extension' },
  privacy: { ru: 'Политика конфиденциальности', en: 'Privacy policy' },
  agreement: { ru: 'Пользовательское соглашение', en: 'User agreement' },
  consent: { ru: 'Согласие на обработку данных', en: 'Consent to data processing' },
};

const labels = {
  ru: { car: 'Автомобиль', license: 'Номер', place: 'Место выдачи', start: 'Начало', until: 'До' },
  en: { car: 'Car', license: 'Plate', place: 'Pick-up point', start: 'Start', until: 'Until' },
};

const terms: Text = {
  ru: 'Это образец: настоящий документ готовит сервис. Арендодатель передаёт автомобиль исправным и с полным пакетом страховок, арендатор возвращает его в тот же дилерский центр.',
  en: 'This is a sample: the real document comes from the service. The lessor hands the car over in working order and fully insured, the lessee brings it back to the same dealership.',
};

/** A day, or an hour in UTC, which is told by the dealership's clock. */
const printStart = (start: string, car: Car) =>
  start.includes('T')
    ? wallClock(Date.parse(`${start}Z`), cityOf(car.dealership.city).timeZone)
        .slice(0, 16)
        .replace('T', ' ')
    : start;

function facts(lang: Language, query: Record<string, string | undefined>) {
  const words = labels[lang];
  // Without a vehicle_id Number gives NaN, which equals no id, so the page simply lacks the car's
  // rows.
  const car = cars.find(({ id }) => id === Number(query.vehicle_id));
  // The start needs the car, whose city sets the clock for an hour; the end is cut to its day and
  // shows even when no car is found.
  const rows = [
    [words.car, car?.model.name],
    [words.license, car?.license.toUpperCase()],
    [words.place, car?.dealership.address[lang]],
    [words.start, car && query.start_date && printStart(query.start_date, car)],
    [words.until, query.date_end?.slice(0, 10)],
  ];
  return html`<dl>
    ${rows
      .filter(([, value]) => value)
      .map(
        ([label, value]) =>
          html`<dt>${label}</dt>
            <dd>${value}</dd>`,
      )}
  </dl>`;
}

/** Contracts, acts and rules: a page, or a PDF file where the name says so. */
export const documents = new Hono().get('/:name', ({ req, html: send }) => {
  const name = req.param('name');
  // Decided before the language is read, so the file is in English either way: acceptance-act.pdf
  // prints "acceptance act".
  if (name.endsWith('.pdf'))
    return pdf(['Velmora Carvesta', '', name.slice(0, -4).replaceAll('-', ' '), '', terms.en.slice(0, 62)]);
  const lang = req.query('language') === 'en' ? 'en' : 'ru';
  // A name that is not listed still gets a page, under this general title.
  const title = titles[name] ?? { ru: 'Документ', en: 'Document' };
  return send(
    page(
      lang,
      title[lang],
      html`${facts(lang, req.query())}
        <p>${terms[lang]}</p>`,
    ),
  );
});
