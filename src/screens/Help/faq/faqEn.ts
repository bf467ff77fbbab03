/*
 * Holds the English questions and answers as plain data, grouped by category in the order in which
 * they are shown and numbered. faqContent reads the list once and gives each question an id by its
 * position, counting on from group to group. Phone numbers, e-mail addresses and most web
 * addresses are filled in from the shared contacts while the module loads, so a changed contact
 * needs no edit in the texts. The Russian list has to follow the same order, or one id would mean
 * different questions in the two languages.
 */
import {
  CARVESTA_EMAIL,
  CARVESTA_PHONE_NUMBER,
  CARVESTA_WEB_SITE,
  CARVESTA_WEB_SITE_BONUSES,
  INFO_CARVESTA_EMAIL,
  INSURER_APP_WEB_SITE,
} from '@/base/contacts';

import type { FaqTexts } from './FaqTexts';

export const faqEn: FaqTexts = [
  {
    categoryId: 1,
    title: 'Force Majeure',
    questions: [
      {
        question: 'Why can’t I start my subscription?',
        answer: `It is usually one of these small things:

1. It’s too early. The “Take the car” button appears at the start time, by the dealership’s clock.
2. Your phone’s clock is off. Switch on automatic date and time.
3. The car didn’t respond. Step closer and tap the button again.

Still stuck? Call us: ${CARVESTA_PHONE_NUMBER}.`,
      },
      {
        question: 'Why can’t I finish my subscription?',
        answer: `Check these one by one:

1. The car is parked at the dealership shown on the finish screen. It won’t work anywhere else.
2. Your phone is online.
3. The final bill is paid, if there is anything to pay.

All good, but it still won’t finish? Stay with the car and call ${CARVESTA_PHONE_NUMBER}.`,
      },
      {
        question: 'Something is missing from the car. What should I do?',
        answer: `If you are still at the dealership, tell the staff before you accept the car. They will bring the missing item or make a note that it wasn’t there.

Only noticed later? Write to us right away, so that nobody bills you for it.`,
      },
      {
        question: 'I’ve returned the car but left my things in it. How do I get them back?',
        answer: `Call the dealership where you left the car: your things are probably waiting there. The address is in your contract: open “My rides” in the menu, then “History”.

If the car has already gone to the next customer, call us and we’ll get in touch with them.`,
      },
      {
        question: 'I’ve had an accident. What do I do right now?',
        answer: `People come first. The car is insured.

1. Stop, switch on the hazard lights and put out the warning triangle. It’s in the trunk.
2. If anyone is hurt, call 112.
3. Call the traffic police, and don’t move anything until they arrive.
4. Take photos of the cars, the plates and the scene.
5. Report the accident to the insurer: ${INSURER_APP_WEB_SITE}
6. Call us: ${CARVESTA_PHONE_NUMBER}.`,
      },
      {
        question: 'I have a flat tire or an empty tank. What now?',
        answer: `Pull over, switch on the hazard lights and put out the warning triangle.

If there is a spare wheel in the trunk, you can fit it yourself. If there isn’t, or if you are out of fuel, call ${CARVESTA_PHONE_NUMBER}. We’ll find someone to help.`,
      },
      {
        question: 'I’m out of washer fluid. What should I use?',
        answer: `Any ready-made fluid for the season, which means antifreeze washer fluid in winter. The tank is under the hood; look for a cap with a windshield and drops on it.

Avoid plain water: it can freeze and crack the tank.`,
      },
      {
        question: 'The car has been towed. How do I get it back?',
        answer: `1. Find out where it is: call 112 or check https://www.gosuslugi.ru. For Moscow there is also https://www.mos.ru
2. Call us: ${CARVESTA_PHONE_NUMBER}. The car belongs to the company, so we’ll tell you which papers to bring.
3. Pick it up soon: the car pound charges by the day.`,
      },
      {
        question: 'The car isn’t where I left it. Has it been stolen?',
        answer: `Tap “Where the car is” on the ride screen first. One of your drivers may have taken it, or a tow truck.

If it does look like theft, call 112 and then us. We can see where the car is and will help the police.`,
      },
      {
        question: 'A warning light has come on. Can I keep driving?',
        answer: `Look at the color.

Red: pull over, switch off the engine and call us.
Yellow: you can drive on, but gently and not for long. Book a visit to your dealership.
Green or blue: all is well, something is simply switched on.

The manual in the glove box explains each symbol.`,
      },
      {
        question: 'My plans have suddenly changed. Can I return the car early?',
        answer: `Yes. Tap “Finish the subscription” on the ride screen. Before you agree to anything, the app shows how much we will refund or keep.

The terms depend on your tariff, so check the amount before you set off for the dealership.`,
      },
      {
        question: 'My payment failed. What should I do?',
        answer: `Check that there is enough money on the card and that it has no limit for online payments. Then try again or use another card.

If the app says that a payment is already being processed, give it ten minutes. There is no need to pay twice.`,
      },
      {
        question: 'I have unused kilometers. Will you pay me back for them?',
        answer: `Not with a monthly subscription. But you can use them later, for as long as your subscription continues.`,
      },
    ],
  },
  {
    categoryId: 2,
    questions: [
      {
        question: 'What is a car subscription?',
        answer: `You pay once a month and drive the car as if it were yours. Insurance and vehicle tax are included. When you no longer need it, just give it back. No ads, no haggling with buyers.`,
      },
      {
        question: 'How is a subscription different from a car loan?',
        answer: `The car doesn’t become yours, but neither do an owner’s worries. You don’t have to save up for a down payment, follow used-car prices or look for a buyer.`,
      },
      {
        question: 'Who can subscribe?',
        answer: `Citizens of Russia who are 25 or older and have been driving for more than 3\u00a0years. We go by the date on your driver’s license.`,
      },
      {
        question: 'How long does the document check take?',
        answer: `Up to three days. You don’t have to keep an eye on your phone: we’ll send a notification when it’s done.`,
      },
      {
        question: 'Why was I turned down after the check?',
        answer: `That was our security service’s decision. If you think it’s a mistake, write to ${CARVESTA_EMAIL} and we’ll ask them to take another look.`,
      },
      {
        question: 'Which documents do I need on the road?',
        answer: `Your driver’s license. The registration certificate and the insurance policy are in the car, so just leave them there.`,
      },
      {
        question: 'What does the subscription price include?',
        answer: `The car, insurance, vehicle tax and the mileage of your tariff.

Fuel, car washes, parking, toll roads and fines are up to you.`,
      },
      {
        question: 'Is there a deposit or a down payment?',
        answer: `No. When you subscribe, you pay for the first month and for any extras you’ve chosen. That’s all.`,
      },
      {
        question: 'Which fuel does the car take, and who pays for it?',
        answer: `Fuel is on you. The “Fuel” tile on the ride screen shows which kind the car needs and which side the tank is on.`,
      },
      {
        question: 'How many kilometers are included?',
        answer: `As many as you chose with your tariff. The limit is shown next to the price, and what is left of it is on the ride screen, under “Available mileage”.`,
      },
      {
        question: 'What happens if I go over the mileage limit?',
        answer: `Nothing dramatic: the car won’t stop. You’ll get a bill for the extra kilometers in the app and have three days to pay it. The price per kilometer is set by your tariff.`,
      },
      {
        question: 'Does unused mileage carry over to the next month?',
        answer: `Yes, automatically. If you drive little in January, you can drive more in February.`,
      },
      {
        question: 'Does the drive to a service appointment count?',
        answer: `Yes. We go by the odometer, and it counts everything: work, weekends and trips to the dealership.`,
      },
      {
        question: 'Where can I find my contract?',
        answer: `Under “My rides” in the menu, right below your car. You can open it, save it to your phone or send it to someone.`,
      },
      {
        question: 'I have a new passport or driver’s license. What should I do?',
        answer: `When it’s time to update your photos, a reminder appears on the home screen. Tap it and take new pictures.

No reminder, but your documents have changed? Write to us.`,
      },
      {
        question: 'How do I know whether I owe anything?',
        answer: `Open “Payments” in the menu. A red dot next to a line means that there is an unpaid bill behind it.`,
      },
      {
        question: 'Why can’t I get a new subscription?',
        answer: `It’s usually one of these:
- you have an unpaid bill;
- you already have an active subscription;
- we are still checking your documents;
- you’ve asked us to delete your account.

None of them? Call us and we’ll sort it out.`,
      },
      {
        question: 'How do I pay a traffic fine?',
        answer: `Camera fines come to us, because we own the car, and we pass them on to you in the app.

1. Open “Payments” in the menu.
2. Choose “Fines and recalculations”.
3. Tap “Pay” next to the fine.`,
      },
      {
        question: 'What if a fine isn’t mine?',
        answer: `Tap the fine to see the time, the place and the camera photo. If neither you nor one of your drivers was at the wheel, don’t pay. Write to ${CARVESTA_EMAIL} and include the order number.`,
      },
      {
        question: 'What are recalculations?',
        answer: `That’s what we call bills that aren’t part of your monthly payment: for extra kilometers, damage, lost accessories, towing or a late return. Tap one to see how we got the amount.`,
      },
      {
        question: 'Can anyone else drive my car?',
        answer: `Yes, up to three people. Each of them goes through the same check as you did. Under the contract you are still responsible for the car, so invite people you trust.`,
      },
      {
        question: 'How do I add a driver?',
        answer: `First, the driver signs up in the app and gets their documents approved. Then:

1. Open “Drivers” on the ride screen.
2. Tap “Add a driver” and enter their phone number.
3. Ask them to accept the invitation in their own app.

You can remove a driver in the same place: swipe their card to the left.`,
      },
      {
        question: 'Who changes the tires for winter and summer?',
        answer: `We send the tires to your dealership, and you pick the day. When the season comes, you’ll find the booking on the ride screen.`,
      },
      {
        question: 'Will I get another car while mine is being repaired?',
        answer: `That depends on how long the repair takes and which cars the dealership has. Call us before you drop the car off, and we’ll look for a solution together.`,
      },
    ],
  },
  {
    categoryId: 3,
    title: 'About the service',
    questions: [
      {
        question: 'What does Velmora Carvesta do?',
        answer: `We offer Velmora cars for as long as you need one, from a few days to a year. You choose, pay for, unlock, extend and return the car in a single app.`,
      },
      {
        question: 'Which tariff is right for me?',
        answer: `Vizezad: a new car for six months.
Vozodered: six months too, but the car may have a few kilometers on it.
Vavova: one to three months.
Country: a few days, for a vacation, a weekend away or a visit to friends.

The home screen shows prices and available cars.`,
      },
      {
        question: 'Which cities are you in?',
        answer: `Tap the name of the city on the home screen to see the full list. Yours isn’t there? You can pick up a car in a nearby city and drive it at home.`,
      },
      {
        question: 'Where are you located?',
        answer: `You pick up cars at dealerships. Their addresses are on the map when you book, and on our website: ${CARVESTA_WEB_SITE}

The company’s legal address and registration details are in the rental contract.`,
      },
      {
        question: 'Where can I drive?',
        answer: `Anywhere in Russia. You don’t need our permission to go to another region.`,
      },
      {
        question: 'Can I take the car abroad?',
        answer: `Sometimes, but ask us first. Tap “Operation area” on the ride screen and tell us where you’re headed. We’ll answer by e-mail.

Don’t plan to leave tomorrow, though: the paperwork takes time.`,
      },
      {
        question: 'How can I contact you?',
        answer: `Whichever way you like:
- call ${CARVESTA_PHONE_NUMBER};
- write to ${CARVESTA_EMAIL};
- open “Chat with Operator” in the Notification Center.

We answer messages by e-mail. If it’s urgent, call.`,
      },
      {
        question: 'Where can I read a sample contract and the rules?',
        answer: `Under “Documents” in the menu. You’ll find sample contracts, the terms of use and the privacy policy. You don’t have to sign up to read them.`,
      },
    ],
  },
  {
    categoryId: 4,
    title: 'Vizezad rate',
    questions: [
      {
        question: 'What is Vizezad?',
        answer: `A six-month subscription to a new car. You pay month by month, and at the end you decide: extend, switch to another model or say goodbye.`,
      },
      {
        question: 'What counts as a new car?',
        answer: `One that none of our customers has driven before you. It has no more than 500\u00a0km on the odometer and is no more than 3\u00a0years old.`,
      },
      {
        question: 'Can I swap cars halfway through?',
        answer: `No, you choose a car for the whole term. If it really isn’t for you, you can finish early and start a new subscription.`,
      },
      {
        question: 'Which mileage limit should I choose?',
        answer: `Take the distance you drive in a normal week and multiply it by four and a half. If you end up between two options, go for the higher one: a kilometer within the limit usually costs less than one above it.`,
      },
      {
        question: 'What makes up the monthly payment?',
        answer: `The price of the car with the mileage you chose, plus any extras. You see the total before you pay, and it stays the same until the end of the term.`,
      },
      {
        question: 'How do I pay for the next month?',
        answer: `A few days before the paid month ends, a reminder with a “Pay” button appears on the ride screen. All upcoming dates are in the payment schedule.`,
      },
      {
        question: 'What if I don’t pay on time?',
        answer: `The app will warn you, and you’ll have another 24\u00a0hours. After that, the car is locked and won’t start until you’ve paid.

Can’t make it in time? Call us beforehand: ${CARVESTA_PHONE_NUMBER}.`,
      },
      {
        question: 'Which extras can I add?',
        answer: `Tinted windows, an oil pan guard or a driver kit, for example. The list depends on the car and appears just before the contract. Extras can’t be added after you’ve paid.`,
      },
      {
        question: 'When can I pick up the car?',
        answer: `On the day you choose in the calendar. Available days are shown in dark type. Subscriptions don’t start on public holidays.`,
      },
      {
        question: 'Can I move the start date?',
        answer: `Yes, as long as the subscription hasn’t started. Tap the start date below your car and choose another day within a month. The price stays the same.`,
      },
      {
        question: 'Can I cancel before the subscription starts?',
        answer: `Yes. Tap “Cancel” below the start date. If there are more than 24\u00a0hours to go, you get everything back. If there are fewer, you get everything back too, but pay a fine: the price of one day.

You’ll see the exact amount before you confirm.`,
      },
      {
        question: 'Will you bring the car to my door?',
        answer: `Where we deliver, you’ll see delivery among the extras. It isn’t there? Then the car is waiting for you at the dealership.`,
      },
      {
        question: 'What does “on pre-order” mean?',
        answer: `The car is still on its way to the dealership. It will take at least three weeks, but it’s yours for certain. To reserve it, you pay for the first month right away.`,
      },
      {
        question: 'When does the car need maintenance?',
        answer: `The ride screen shows how many kilometers are left. When the number turns red, book a visit to your dealership. Its address is on the back of the car’s card.`,
      },
      {
        question: 'Can I extend Vizezad?',
        answer: `Yes. Towards the end of the term, you’ll find an offer on the ride screen. If you’re happy with the car, just accept it, and there is nothing to return.`,
      },
      {
        question: 'Why do you check my documents again when I extend?',
        answer: `A lot can change in six months: your passport, your address, your license. If a check is needed, the app will ask for new photos. Take them early, so that you don’t run out of time.`,
      },
      {
        question: 'How much does it cost to finish Vizezad early?',
        answer: `With fewer than 30\u00a0days left, usually nothing. With more, we keep our costs: a long subscription is cheaper than a short one, so the price has to be worked out again.

Tap “Finish the subscription” to see the amount. You can still change your mind.`,
      },
      {
        question: 'What time do I have to return the car on the last day?',
        answer: `There’s no rush: when Vizezad ends, you have another 24\u00a0hours. Just make sure that the dealership is open.`,
      },
      {
        question: 'What do I get for staying with you?',
        answer: `A bonus for your next subscription: extra days or extra kilometers. You’ll see it on the home screen when it’s ready. The rules are here: ${CARVESTA_WEB_SITE_BONUSES}`,
      },
      {
        question: 'Can I book my next car in advance?',
        answer: `Yes, it’s a privilege for regular customers. Choose a model while you still have the current one, and simply change cars on the last day. The offer appears in the catalog, above the list of cars.`,
      },
      {
        question: 'Can I have two cars at once?',
        answer: `Usually it’s one subscription per customer. We open a second one to people who have been with us for a long time. If you’re one of them, the app will simply let you book.`,
      },
    ],
  },
  {
    categoryId: 5,
    title: 'Vavova rate',
    questions: [
      {
        question: 'Who is Vavova for?',
        answer: `Anyone who needs a car for one, two or three months: while your own is being repaired, for a summer in the country or for a job in another city.`,
      },
      {
        question: 'Does the price of Vavova depend on how long I take it?',
        answer: `Yes. The longer you take the car, the less you usually pay per month. You can compare the options when you choose the period.`,
      },
      {
        question: 'Is the Vavova mileage enough for me?',
        answer: `You get 2\u00a0500\u00a0km a month. That’s more than 80\u00a0km every single day, enough for most people’s commute and weekends.`,
      },
      {
        question: 'What is bonus mileage?',
        answer: `Kilometers that we give away during promotions. They’re already part of your limit: the number crossed out next to it is what you’d have without them.`,
      },
      {
        question: 'What’s the difference between Vavova and Country?',
        answer: `Vavova goes by the month, Country by the day. If you need a car for three weeks or more, compare both prices: a full month may well be cheaper.`,
      },
      {
        question: 'Where do I pick up a Vavova car?',
        answer: `At the dealership you choose on the map. The nearest one is at the top of the list. That’s also where you return the car.`,
      },
      {
        question: 'How soon can I be on the road?',
        answer: `Very soon, if your documents are already approved: we only need to wash the car and get it ready. The calendar shows the earliest day.`,
      },
      {
        question: 'Do I pay for all three months at once?',
        answer: `No, only for the first one. You pay for the others one at a time, as they come up.`,
      },
      {
        question: 'How do I report scratches that were there before me?',
        answer: `Walk around the car before you accept it.

1. Open the “Damage map” to see what is already on it.
2. Found something new? Tap “Add a damage”.
3. Choose the place and the kind: a scratch, a chip, a dent.
4. Take a photo and send it.

Five minutes now will spare you an argument later.`,
      },
      {
        question: 'There’s a new scratch on the car. What now?',
        answer: `Don’t hide it and don’t touch it up. Call us the same day, and we’ll tell you whether the insurer needs any papers. If it’s reported straight away, the insurance will most likely cover the repair.`,
      },
      {
        question: 'How do I extend Vavova?',
        answer: `Tap “Prolong the subscription” on the ride screen. This adds one month. Need another? Do it again.`,
      },
      {
        question: 'How many times can I extend?',
        answer: `Until your subscription has lasted 11\u00a0months. After that, it’s better to start a new one, and by then there will be new models to choose from.`,
      },
      {
        question: 'Do I get money back if I return the car after a week?',
        answer: `Yes, some of it. During the first ten days, we keep a tenth of what you paid for each day you had the car and refund the rest. After the tenth day, there is no refund.`,
      },
      {
        question: 'How do you count the days if I return the car early?',
        answer: `In periods of 24\u00a0hours from the moment your subscription began. A period that has started counts in full, so an hour early is better than five minutes late.`,
      },
      {
        question: 'Can I switch from Vavova to Vizezad?',
        answer: `Yes, but it will be a new subscription and most likely a different car. Finish Vavova, pay the final bill if there is one, and choose a car in the catalog.`,
      },
      {
        question: 'What do I do on the last day of Vavova?',
        answer: `Decide whether you want to extend. If not, come to the dealership while it’s open. Unlike Vizezad, Vavova doesn’t give you an extra day to return the car.`,
      },
      {
        question: 'Can I turn down the car when I come to pick it up?',
        answer: `Yes, until you accept it. Tap “Decline the car” at the bottom of the inspection screen and call support. We’ll help you close the subscription.`,
      },
      {
        question: 'Can I choose the color and the configuration?',
        answer: `Yes, from what is available in your city. Pick a model, then a configuration, then a color. Each step shows how many cars there are.`,
      },
    ],
  },
  {
    categoryId: 6,
    title: 'Country rate',
    questions: [
      {
        question: 'What is Country?',
        answer: `Car rental by the day. Choose your dates, find a car on the map and head for the countryside, the sea or your family.`,
      },
      {
        question: 'How many days can I rent a car for?',
        answer: `Three or more. If you don’t know exactly when you’ll be back, take fewer: you can extend the rental on the road.`,
      },
      {
        question: 'Is a day cheaper if I rent for longer?',
        answer: `Yes, the daily price goes down as the rental gets longer. Try adding a day or two: sometimes the whole trip costs hardly any more.`,
      },
      {
        question: 'When should I book a car for my trip?',
        answer: `You can start on any of the next ten days, but not today: we need time to get the car ready. If you book in the evening, the earliest start is the day after tomorrow.`,
      },
      {
        question: 'What time does the rental start and end?',
        answer: `You choose the hour, and it’s the same on both days: if you pick the car up at 12:00, return it by 12:00. The time is local to the dealership.`,
      },
      {
        question: 'Why can’t I select some days in the calendar?',
        answer: `Either all the cars are taken, or it’s a public holiday and the dealership is closed. People do cancel, so check again later.`,
      },
      {
        question: 'How does mileage work with Country?',
        answer: `The kilometers of all your days add up. You can use most of them on the first day and spend the rest of the trip on foot. The terms that open before you book say how many are included and what an extra one costs.`,
      },
      {
        question: 'What am I not allowed to do?',
        answer: `- Smoke in the car.
- Drive after drinking.
- Go off-road.
- Hand the wheel to anyone you haven’t added as a driver.

You’ll find the other rules in the contract.`,
      },
      {
        question: 'Do you have child seats?',
        answer: `Yes, you can add one or more among the extras. Not every dealership has them, so book early, and check the size when you pick up the car.`,
      },
      {
        question: 'What are the pick-up and return hours for Country?',
        answer: `From 8:00 to 22:00. If your flight lands at night, start the rental the next morning.`,
      },
      {
        question: 'How much fuel should be in the tank when I return the car?',
        answer: `As much as there was when you got it. If some is missing, we’ll add the liters to your final bill. It’s usually cheaper to fill up yourself.`,
      },
      {
        question: 'I’m running late with the return. What happens?',
        answer: `When your paid time is up, you’re charged by the hour. The app shows the price. This can go on for 12\u00a0hours at most.

Running later than that? It’s better to extend by a day.`,
      },
      {
        question: 'Do I get money back for days I don’t use?',
        answer: `Yes. Return the car early, and the refund will appear on your final bill.`,
      },
      {
        question: 'How do I extend my trip?',
        answer: `Tap “Prolong the subscription” on the ride screen, choose a new last day and pay the difference. There are shortcuts for one day, two days and a week.`,
      },
      {
        question: 'Why can’t I extend my Country rental?',
        answer: `Most likely someone else has booked the car, or you have an unpaid bill. A bill is easily fixed: pay it and try again. If the car is taken, call us and we’ll look for another one.`,
      },
      {
        question: 'Can I leave a couple of days later than planned?',
        answer: `Yes. Before the rental starts, you can move it within the coming week: tap the start date and choose a new day and hour. The number of days stays the same.`,
      },
      {
        question: 'How do I pay for toll roads?',
        answer: `By card or in cash at the barrier. If there is no barrier, pay after the trip: open “Payments” in the menu and tap “Payment for toll roads”. Don’t leave it too long, or you’ll get a fine.`,
      },
      {
        question: 'Can I return the car in another city?',
        answer: `No, only where you picked it up. Leave yourself enough time for the drive back.`,
      },
      {
        question: 'When will I get my refund after returning the car?',
        answer: `Within 14\u00a0days, on the card you paid with. It’s usually faster, but that’s up to your bank.`,
      },
      {
        question: 'Do you deliver Country cars?',
        answer: `No, you’ll need to come and get yours. The map shows which dealership has the model you like.`,
      },
    ],
  },
  {
    categoryId: 7,
    questions: [
      {
        question: 'Can a company subscribe?',
        answer: `Yes, with Vizezad Business. Your company gets new cars for a monthly payment and doesn’t have to buy or look after a fleet of its own.`,
      },
      {
        question: 'Is Vizezad Business open to sole traders?',
        answer: `Yes, companies and individual entrepreneurs are both welcome. As an entrepreneur, you enter an OGRNIP instead of an OGRN and don’t need a KPP.`,
      },
      {
        question: 'How does a company become a customer?',
        answer: `1. Write to ${INFO_CARVESTA_EMAIL}. Tell us how many cars you need, and in which city.
2. A manager will help you register the company.
3. Sign the contract and pay the invoice.
4. Choose a car.`,
      },
      {
        question: 'Which company details should I have ready?',
        answer: `The TIN, OGRN and KPP, the company’s addresses, the director’s name, the bank’s BIK and the account number. The app finds most of this by the TIN, and you only need to check it.`,
      },
      {
        question: 'The app can’t find my company by its TIN. What now?',
        answer: `Try searching by name. A very young company may not be in the register yet. In that case, leave the TIN and fill in the rest yourself.`,
      },
      {
        question: 'How soon will you look at our application?',
        answer: `We handle company applications on working days from 9:00 to 18:00, Moscow time. If you send yours on Friday night, a manager will call on Monday.`,
      },
      {
        question: 'Why can’t my company choose a car yet?',
        answer: `The catalog opens once the contract is signed and the invoice is paid. If you’ve done both and it’s still closed, send proof of payment to ${INFO_CARVESTA_EMAIL}.`,
      },
      {
        question: 'How does a company pay?',
        answer: `By bank transfer, against our invoice. Nobody has to use a personal card.`,
      },
      {
        question: 'Where do you send invoices and accounting documents?',
        answer: `To the e-mail of the contact person you named at registration. New accountant? Let us know the address, so that nothing gets lost.`,
      },
      {
        question: 'Why was our company turned down?',
        answer: `As with private customers, it’s up to the security service. The company’s director can ask for details: ${CARVESTA_EMAIL}.`,
      },
      {
        question: 'Can I register a different organization instead?',
        answer: `Yes, if you have more than one. Each is checked separately, so you’ll need to enter the details again.`,
      },
      {
        question: 'Which cars are available to companies?',
        answer: `The ones that dealerships have set aside for Vizezad Business. Companies have a catalog of their own, so models and prices may differ from what private customers see.`,
      },
      {
        question: 'Can we receive the car at our branch office?',
        answer: `Cars are handed over at dealerships only. But you can choose any city we work in, even if your company is registered elsewhere.`,
      },
      {
        question: 'Who accepts the car on the company’s behalf?',
        answer: `The employee who is signed in to the app. They inspect the car and accept it for the company, so choose someone with a good eye.`,
      },
      {
        question: 'How do I let an employee use the car?',
        answer: `Add them as an additional driver. Their documents are checked like everybody else’s, so start a few days before the trip.`,
      },
      {
        question: 'Who pays for employees’ fines?',
        answer: `The company is responsible to us. The app shows when and where it happened, so it’s easy to tell who was driving.`,
      },
      {
        question: 'Can a company cancel its order?',
        answer: `Yes, until the start time. After that the cancel button disappears, and you’ll need to call your manager.`,
      },
      {
        question: 'How does a company extend its subscription?',
        answer: `Write to your manager at least two weeks before the end. They’ll prepare a new invoice, and the car stays with you.`,
      },
      {
        question: 'What if the company no longer needs the car?',
        answer: `You can return it early. If there’s more than a month left, the company covers our costs. The app shows the amount beforehand.`,
      },
      {
        question: 'We need several cars. Is there a discount?',
        answer: `Write to ${INFO_CARVESTA_EMAIL} and tell us which models you’d like, and for how long. We’ll put together an offer for the whole fleet.`,
      },
    ],
  },
  {
    categoryId: 8,
    title: 'Support and roadside assistance',
    questions: [
      {
        question: 'When is support available?',
        answer: `Around the clock, every day. Call ${CARVESTA_PHONE_NUMBER} in the middle of the night or on New Year’s Eve, and someone will answer.`,
      },
      {
        question: 'What should I tell the operator to get help faster?',
        answer: `Your plate number, where you are and what happened. The plate is on the ride screen. For the place, the nearest house number or kilometer post works best.`,
      },
      {
        question: 'My car has broken down. Who will come?',
        answer: `A tow truck or a mechanic, depending on what’s wrong. Call ${CARVESTA_PHONE_NUMBER} and we’ll arrange everything. There’s no need to find a tow truck yourself.

While you wait, stand well away from the traffic.`,
      },
      {
        question: 'How do I file an insurance claim after an accident?',
        answer: `Once the police have left, it’s the insurer’s turn.

1. Open ${INSURER_APP_WEB_SITE}
2. Enter the policy number. It’s on the ride screen, under “Insurance policies”.
3. Attach your photos and the papers from the police.
4. Send us the claim number.

Don’t put it off: you only have a few days.`,
      },
    ],
  },
  {
    categoryId: 9,
    title: 'Mobile application for iOS and Android',
    questions: [
      {
        question: 'Where can I download the app?',
        answer: `From the App Store or Google Play: search for Velmora Carvesta. If it doesn’t come up, open ${CARVESTA_WEB_SITE} on your phone.`,
      },
      {
        question: 'How do I sign in?',
        answer: `With your phone number. There’s no password to remember: we call you and read out four digits, and you type them in.`,
      },
      {
        question: 'I’m not getting the call with the code. What should I do?',
        answer: `Check the number, and make sure that your phone doesn’t block unknown callers. When the countdown ends, you can ask for another call. The old digits won’t work after that.`,
      },
      {
        question: 'How do I turn on a PIN, Face ID or fingerprint?',
        answer: `Under “Profile” in the menu. If you forget your PIN, don’t worry: log out and sign in with your phone number.`,
      },
      {
        question: 'How do I sign up?',
        answer: `You’ll need your passport, your driver’s license and about ten minutes.

1. Sign in with your phone number.
2. Take photos of your documents.
3. Enter your e-mail, so that we can send you the paperwork.
4. Add a bank card.
5. Wait for the check to finish.`,
      },
      {
        question: 'How do I get my document photos accepted the first time?',
        answer: `1. Take the documents out of their covers.
2. Lay them on a dark table by a window. Leave the flash off, as it causes glare.
3. Fit the whole spread into the frame, corners included.
4. Read the photo yourself. If the letters are blurry, retake it.
5. For the selfie, hold your passport under your chin and keep your face clear.`,
      },
      {
        question: 'Why do I have to add a card, and why was I charged 1\u00a0₽?',
        answer: `You’ll use this card to pay for your rentals. We charge one ruble to make sure that it works and return it right away. You enter the card details on the payment system’s page, so we never see them.`,
      },
      {
        question: 'How do I change my bank card?',
        answer: `Go to “Payments”, open “Added cards” and add the new one. To remove the old one, press and hold it. You can do this 14\u00a0days after your subscription ends, once all bills are paid.`,
      },
      {
        question: 'How do I choose another city?',
        answer: `Tap the name of the city at the top of the home screen. The catalog, the prices and the dealerships change right away.`,
      },
      {
        question: 'How do I subscribe to Vizezad, Vozodered or Vavova?',
        answer: `1. Tap the tariff on the home screen.
2. Choose a model, a configuration and a color.
3. Choose the mileage or, for Vavova, the period.
4. Pick a start date and a dealership.
5. Add extras if you need any.
6. Read the contract and pay for the first month.`,
      },
      {
        question: 'How do I book a car with Country?',
        answer: `1. Tap Country on the home screen.
2. Choose the first and the last day, then the hour.
3. Swipe through the cars below the map and tap a dealership.
4. Tap “Subscribe” and read the terms.
5. Accept the contract and pay for the trip.`,
      },
      {
        question: 'The model I want isn’t available. Can you let me know when it is?',
        answer: `Yes. Tap the model and agree to be notified. We’ll send you a message as soon as there is a car. Popular models go fast, so don’t wait too long.`,
      },
      {
        question: 'Do I have to sign a paper contract?',
        answer: `No. The contract opens just before you pay. When you tap “Agree”, you’ve signed it.`,
      },
      {
        question: 'How do I take over the car?',
        answer: `Bring your driver’s license and be there when the subscription starts.

1. Walk up to the car and tap “Take the car”. The doors will unlock.
2. Look it over inside and out, and check the keys and the papers.
3. Read the acceptance act and agree to it.

That’s it, off you go!`,
      },
      {
        question: 'What’s on the ride screen?',
        answer: `Everything you need as a driver: the days, kilometers and fuel you have left, your next payment, drivers, insurance policies and the digital key. It’s also where you extend and finish the subscription.

If you’ve left this screen, go back to it through “My rides” in the menu.`,
      },
      {
        question: 'How do I unlock the car with my phone?',
        answer: `Pull up the Zentrik key at the bottom of the ride screen. It has buttons for the doors, the trunk and the lights. Flash them if you can’t find the car in a parking lot.`,
      },
      {
        question: 'Can I warm up the engine in advance?',
        answer: `Yes. Open the Zentrik key and hold the engine button for one second. Make sure that the car is outside and not in a closed garage.`,
      },
      {
        question: 'I’m offline, and my phone won’t unlock the car. What now?',
        answer: `Use the regular key that came with the car. Your phone controls the car over the internet, so it may not work in an underground parking lot or in the woods. That’s why you shouldn’t leave the key in the car.`,
      },
      {
        question: 'How do I finish my subscription?',
        answer: `1. Drive to the dealership where you picked up the car.
2. Switch off the engine and take your things.
3. Put the key and the papers in the glove box.
4. Get out and tap “Finish the subscription”.
5. Check the final bill, and pay it if there is anything to pay.

Thank you for driving with us!`,
      },
      {
        question: 'How do I delete my account?',
        answer: `There’s a button at the bottom of the “Profile” screen. Finish your subscription and pay your bills first. We’ll delete your data within 30\u00a0days and let you know by e-mail.`,
      },
    ],
  },
];
