/*
 * Serves the papers of a rent: redirects to document pages, a small PDF, damage pictures and the
 * inspection checklist. The redirecting handlers are all built by leadTo, which differs only in
 * the page name it is given. The checklist is put together from a fixed text in the language of
 * the request.
 */
import { pdf } from '../pages/pdf.ts';
import { pictureAt } from '../pages/pictureAt.ts';
import type { Language } from '../world/texts.ts';
import type { CallRequest, Calls } from './Call.ts';

/**
 * The Record type makes the compiler demand an entry for each Language, so the lookup by lang
 * needs no fallback.
 */
const inspection: Record<Language, { title: string; text: string; statements: string[] }> = {
  ru: {
    title: 'Осмотр автомобиля',
    text: 'Обойдите автомобиль, проверьте кузов, салон и документы. Если всё в порядке, продолжайте.',
    statements: ['Кузов и стёкла без новых повреждений', 'Салон чистый', 'Документы и ключ на месте'],
  },
  en: {
    title: 'Car inspection',
    text: 'Walk round the car, check the body, the interior and the papers. If all is well, go on.',
    statements: ['No new damage to body or glass', 'The interior is clean', 'Papers and key are in place'],
  },
};

/** The application frames the address that it ends up at, so the token must not be in it. */
const leadTo =
  (name: string) =>
  ({ origin, lang, params }: CallRequest<Record<string, string>>) => {
    // Everything except the token is gathered into query and passed on unchanged.
    const { token: _, ...query } = params;
    // The query is spread after the language, so a language parameter in the request wins over the
    // one worked out for it. URLSearchParams takes care of the escaping.
    return Response.redirect(
      `${origin}/documents/${name}?${new URLSearchParams({ language: lang, ...query })}`,
    );
  };

export const documentCalls: Calls = {
  'GET api/pmobile/document': leadTo('contract'),
  'GET api/pmobile/document-view': leadTo('acceptance-act'),
  'GET api/pmobile/prolongate-view': leadTo('prolongation'),
  'GET api/pmobile/getpdf': leadTo('contract'),

  'GET api/pmobile/documents/:name': ({ params }: CallRequest<{ name: string }>) =>
    pdf(['Velmora Carvesta', '', params.name.replace('.pdf', '')]),

  'GET api/pmobile/images/damage/': ({ world, params }: CallRequest<{ image: string }>) =>
    pictureAt(world, `/damages/${params.image}`),

  'document/getDocumentByEnum': ({ lang, params }: CallRequest<{ enum: string }>) => {
    // The enum does not choose the text; it is only echoed in the id and the enum field.
    const { title, text, statements } = inspection[lang];
    return {
      _id: `document-${params.enum}`,
      enum: params.enum,
      title,
      text,
      additional: [
        {
          type: 'checkboxes',
          list: statements.map((statement, index) => ({ type: `check-${index}`, text: statement })),
        },
      ],
    };
  },
};
