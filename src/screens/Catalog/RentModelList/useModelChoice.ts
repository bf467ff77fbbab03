/*
 * Turns a press on a model into a navigation or a question, and keeps the order slice in step.
 * choose stores the car first; if it is out of stock, the question stays open until
 * acceptPreorder, askForNotification or forgetQuestion closes it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { CatalogModel } from '@/api/catalog';
import { useGate } from '@/shared/useGate';
import {
  setOrderColor,
  setOrderDelivery,
  setOrderEngine,
  setOrderFleet,
  setOrderModel,
  setOrderPreorderInfoNotified,
  setPriorityRentVehicleId,
  setSelectedBenefit,
} from '@/store/order/orderSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

import { useFreshChoice } from '../useFreshChoice';

/** Nothing may be left of an abandoned pre-booking either. */
const noCar = [
  setOrderModel(null),
  setOrderPreorderInfoNotified(false),
  setOrderColor(null),
  setOrderFleet(null),
  setOrderEngine(null),
  setPriorityRentVehicleId(null),
  setSelectedBenefit(null),
  setOrderDelivery(undefined),
];

/** What a press on a model leads to. A car that is not there is asked about first. */
export function useModelChoice(typeOrder: string | null) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { pass, isPassing } = useGate();
  // The car is kept together with the question, because the notification route needs it as a
  // parameter after the dialog is answered.
  const [question, setQuestion] = useState<{ about: 'preorder' | 'notification'; car: CatalogModel }>();
  const forgetQuestion = () => setQuestion(undefined);

  useFreshChoice(noCar);

  // With stock the customer moves on at once. A model with 0 in stock and 5 on pre-order asks
  // about the pre-order; with 0 and 0 it offers a notification.
  function choose(car: CatalogModel) {
    APP_ANALYTIC_EVENTS.model_chosen(car.model, typeOrder ?? undefined);
    dispatch(setOrderModel(car));
    if (car.availability !== 0) navigation.navigate('RentModelFuelList');
    else setQuestion({ about: car.availability_preorder === 0 ? 'notification' : 'preorder', car });
  }

  // The consent is stored before navigating, so the trims screen finds it and doesn't ask again.
  function acceptPreorder() {
    forgetQuestion();
    dispatch(setOrderPreorderInfoNotified(true));
    navigation.navigate('RentModelFuelList');
  }

  // Closing first loses nothing: question is the value of this render and still holds the car. The
  // navigation is handed to the gate as a continuation, so a guest signs in before it runs.
  function askForNotification() {
    forgetQuestion();
    if (question) pass(() => navigation.navigate('NotifyAboutCar', { car: question.car }));
  }

  return {
    choose,
    questionAbout: question?.about,
    forgetQuestion,
    acceptPreorder,
    askForNotification,
    isPassing,
  };
}
