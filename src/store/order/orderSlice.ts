/*
 * Holds the one order that is being put together and the rules by which it changes. Most fields
 * have a setter and a clearing action, paired in two tables from which the reducer builds its
 * cases; fields with a rule of their own are written out after them. The record mixes the
 * customer's choices with facts that come with the profile, such as `priorityRent`. The two meet
 * in `priorityRentAvailable`, which is computed again when the tariff or the permission is set.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { CatalogColor, CatalogEngine, CatalogModel, PeriodPlan, TariffPlan } from '@/api/catalog';
import type { ActiveUserNotification } from '@/api/client';
import type { FreedomDealership } from '@/api/dealerships';
import type { RentOption } from '@/api/orders';
import type { PromotionBenefit } from '@/api/promotions';
import type { VehicleId } from '@/api/VehicleId';
import type { ClockTime } from '@/base/days';
import { isTariffFreedom, isTariffVozodered } from '@/base/tariffs';

import { TYPES_ORDER } from '../actionTypes';
import { become, storeIn } from '../cases';

/** Home delivery of the car. */
export type OrderDelivery = {
  /**
   * Separate from the address: switching it off keeps the address and the coordinates, and setting
   * an address does not switch it on.
   */
  status: boolean;
  address: string | null;
  latitude: number | null;
  longitude: number | null;
};

/** The order that the customer is putting together. A pre-booking knows only the ids of what was chosen. */
export type OrderState = {
  /** Given by the backend when it has created the order. */
  orderID: string | null;
  /** The pre-booked car whose order is being completed. */
  priorityRentVehicleID: VehicleId | null;
  /** The tariff, one of `TARIFFS_IDS`. */
  typeOrder: string | null;
  /**
   * The records of the choices are partial: `{ model_id: 'dorna' }` is a valid model here. Readers
   * can't count on a name or a price being there.
   */
  model: Partial<CatalogModel> | null;
  engine: Partial<CatalogEngine> | null;
  color: Partial<CatalogColor> | null;
  /**
   * Either kind of plan may be stored, so a field that only one of them has must be checked before
   * use.
   */
  plan: Partial<TariffPlan> | Partial<PeriodPlan> | null;
  /** Months. */
  period: number | null;
  fleet: string | null;
  tariff: unknown;
  /** Roubles a month. */
  price: number | null;
  selectedFrom: ClockTime | null;
  selectedTill: ClockTime | null;
  dealership: Partial<FreedomDealership> | null;
  options: RentOption[] | null;
  delivery: OrderDelivery;
  preorder: { status: boolean };
  /** The customer accepted the notice about pre-orders. */
  preorderInfoNotified: boolean;
  /** The customer may book the next car before the present rent ends. */
  priorityRent: boolean;
  /** The day on which the present rent ends. */
  priorityRentStart: ClockTime | null;
  /** The first day that the calendar offers for the next car. */
  priorityRentStartCalendarDate: ClockTime | null;
  /** `priorityRent`, as far as it goes with the chosen tariff. */
  priorityRentAvailable: boolean;
  /**
   * A single record, in spite of the plural name.
   */
  activeUserNotifications: ActiveUserNotification | null;
  selectedBenefit: PromotionBenefit | null;
  halfYearTogetherSessionEndDate: ClockTime | null;
  /** The customer has no rent of their own; being somebody's additional driver does not count. */
  noSession: boolean;
};

/**
 * A function and not a constant, so that a call gives new `delivery` and `preorder` objects. It
 * also serves directly as the case for `clearAllOrderFields`, which passes arguments that it
 * ignores.
 */
const newOrder = (): OrderState => ({
  orderID: null,
  priorityRentVehicleID: null,
  typeOrder: null,
  model: null,
  engine: null,
  color: null,
  plan: null,
  period: null,
  fleet: null,
  tariff: null,
  price: null,
  selectedFrom: null,
  selectedTill: null,
  dealership: null,
  options: null,
  delivery: { status: false, address: null, latitude: null, longitude: null },
  preorder: { status: false },
  preorderInfoNotified: false,
  priorityRent: false,
  priorityRentStart: null,
  priorityRentStartCalendarDate: null,
  priorityRentAvailable: false,
  activeUserNotifications: null,
  selectedBenefit: null,
  halfYearTogetherSessionEndDate: null,
  noSession: false,
});

export const orderInitialState = newOrder();

/** A setter of one field. Screens also empty a field by setting `null`. */
const setter = <Field extends keyof OrderState>(type: string) =>
  createAction<OrderState[Field] | undefined>(type);
/**
 * The same for one field of the delivery; the type argument ties the payload to that field.
 */
const deliverySetter = <Field extends keyof OrderDelivery>(type: string) =>
  createAction<OrderDelivery[Field] | undefined>(type);

export const setOrderID = setter<'orderID'>(TYPES_ORDER.SET_ORDER_ID);
export const clearOrderID = createAction(TYPES_ORDER.CLEAR_ORDER_ID);
/**
 * Has no clearing action beside it: sending null is the way to forget the car.
 */
export const setPriorityRentVehicleId = setter<'priorityRentVehicleID'>(
  TYPES_ORDER.SET_PRIORITY_RENT_VEHICLE_ID,
);
/**
 * Besides storing the tariff, this decides whether the next car can be booked with it.
 */
export const setOrderTypeOrder = setter<'typeOrder'>(TYPES_ORDER.SET_ORDER_TYPE_ORDER);
export const setOrderModel = setter<'model'>(TYPES_ORDER.SET_ORDER_MODEL);
export const setOrderEngine = setter<'engine'>(TYPES_ORDER.SET_ORDER_ENGINE);
export const setOrderColor = setter<'color'>(TYPES_ORDER.SET_ORDER_COLOR);
export const setOrderPlan = setter<'plan'>(TYPES_ORDER.SET_ORDER_PLAN);
export const setOrderPeriod = setter<'period'>(TYPES_ORDER.SET_ORDER_PERIOD);
export const setOrderFleet = setter<'fleet'>(TYPES_ORDER.SET_ORDER_FLEET);
export const setOrderPrice = setter<'price'>(TYPES_ORDER.SET_ORDER_PRICE);
export const clearOrderPrice = createAction(TYPES_ORDER.CLEAR_ORDER_PRICE);
export const setOrderSelectedFrom = setter<'selectedFrom'>(TYPES_ORDER.SET_ORDER_SELECTED_FROM);
export const setOrderSelectedTill = setter<'selectedTill'>(TYPES_ORDER.SET_ORDER_SELECTED_TILL);
export const setOrderDealership = setter<'dealership'>(TYPES_ORDER.SET_ORDER_DEALERSHIP);
export const setOrderOptions = setter<'options'>(TYPES_ORDER.SET_ORDER_OPTIONS);
/** Without a delivery, the customer comes for the car. */
export const setOrderDelivery = createAction<OrderDelivery | undefined>(TYPES_ORDER.SET_ORDER_DELIVERY);
export const setOrderPreorderInfoNotified = createAction<boolean>(
  TYPES_ORDER.SET_ORDER_PREORDER_INFO_NOTIFIED,
);
/**
 * Takes a plain boolean, unlike the setters: the flag is either granted or not, and null is no
 * value for it.
 */
export const setOrderPriorityRent = createAction<boolean>(TYPES_ORDER.SET_ORDER_PRIORITY_RENT);
export const setOrderPriorityRentStart = setter<'priorityRentStart'>(
  TYPES_ORDER.SET_ORDER_PRIORITY_RENT_START,
);
export const setOrderPriorityRentStartCalendarDate = setter<'priorityRentStartCalendarDate'>(
  TYPES_ORDER.SET_ORDER_PRIORITY_RENT_START_CALENDAR_DATE,
);
/**
 * Writes `noSession` and sends no order, whatever the name of its type suggests.
 */
export const setOrderPriorityRentNoSession = createAction<boolean>(
  TYPES_ORDER.SEND_PRIORITY_ORDER_NO_SESSION,
);
export const setActiveUserNotifications = setter<'activeUserNotifications'>(
  TYPES_ORDER.SET_USER_NOTIFICATIONS,
);
export const setSelectedBenefit = setter<'selectedBenefit'>(TYPES_ORDER.SET_SELECTED_BENEFIT);
/**
 * Replaces the whole record, including what the profile has brought: `priorityRent`, its dates and
 * `noSession` go back to false or null until they are set again.
 */
export const clearAllOrderFields = createAction(TYPES_ORDER.CLEAR_ALL_ORDER_FIELDS);

/** @public Nothing sends these: a screen sets `null`, or the whole delivery. */
export const clearOrderTypeOrder = createAction(TYPES_ORDER.CLEAR_ORDER_TYPE_ORDER),
  clearOrderModel = createAction(TYPES_ORDER.CLEAR_ORDER_MODEL),
  clearOrderEngine = createAction(TYPES_ORDER.CLEAR_ORDER_ENGINE),
  clearOrderColor = createAction(TYPES_ORDER.CLEAR_ORDER_COLOR),
  clearOrderPlan = createAction(TYPES_ORDER.CLEAR_ORDER_PLAN),
  clearOrderPeriod = createAction(TYPES_ORDER.CLEAR_ORDER_PERIOD),
  clearOrderFleet = createAction(TYPES_ORDER.CLEAR_ORDER_FLEET),
  clearOrderSelectedFrom = createAction(TYPES_ORDER.CLEAR_ORDER_SELECTED_FROM),
  clearOrderSelectedTill = createAction(TYPES_ORDER.CLEAR_ORDER_SELECTED_TILL),
  clearOrderDealership = createAction(TYPES_ORDER.CLEAR_ORDER_DEALERSHIP),
  clearOrderOptions = createAction(TYPES_ORDER.CLEAR_ORDER_OPTIONS),
  setOrderDeliveryStatus = createAction(TYPES_ORDER.SET_ORDER_DELIVERY_STATUS),
  clearOrderDeliveryStatus = createAction(TYPES_ORDER.CLEAR_ORDER_DELIVERY_STATUS),
  setOrderDeliveryAddress = deliverySetter<'address'>(TYPES_ORDER.SET_ORDER_DELIVERY_ADDRESS),
  clearOrderDeliveryAddress = createAction(TYPES_ORDER.CLEAR_ORDER_DELIVERY_ADDRESS),
  setOrderDeliveryLatitude = deliverySetter<'latitude'>(TYPES_ORDER.SET_ORDER_DELIVERY_LATITUDE),
  clearOrderDeliveryLatitude = createAction(TYPES_ORDER.CLEAR_ORDER_DELIVERY_LATITUDE),
  setOrderDeliveryLongitude = deliverySetter<'longitude'>(TYPES_ORDER.SET_ORDER_DELIVERY_LONGITUDE),
  clearOrderDeliveryLongitude = createAction(TYPES_ORDER.CLEAR_ORDER_DELIVERY_LONGITUDE);
/** @public Nothing sends these either: their fields stay empty. */
export const setOrderTariff = setter<'tariff'>(TYPES_ORDER.SET_ORDER_TARIFF),
  clearOrderTariff = createAction(TYPES_ORDER.CLEAR_ORDER_TARIFF),
  setOrderPreorderStatus = createAction(TYPES_ORDER.SET_ORDER_PREORDER_STATUS),
  clearOrderPreorderStatus = createAction(TYPES_ORDER.CLEAR_ORDER_PREORDER_STATUS),
  setHalfYearTogetherSessionEndDate = setter<'halfYearTogetherSessionEndDate'>(
    TYPES_ORDER.SET_HALF_YEAR_SESSION_END_DATE,
  );

/**
 * A row is the setter first and the clearing action second; the loop in the reducer relies on that
 * order. A row is enough to give a field both cases. `typeOrder` is absent because setting it has
 * a further effect, and `delivery` because its fields lie one level deeper.
 */
const fieldActions = {
  orderID: [setOrderID, clearOrderID],
  model: [setOrderModel, clearOrderModel],
  engine: [setOrderEngine, clearOrderEngine],
  color: [setOrderColor, clearOrderColor],
  plan: [setOrderPlan, clearOrderPlan],
  period: [setOrderPeriod, clearOrderPeriod],
  fleet: [setOrderFleet, clearOrderFleet],
  tariff: [setOrderTariff, clearOrderTariff],
  price: [setOrderPrice, clearOrderPrice],
  selectedFrom: [setOrderSelectedFrom, clearOrderSelectedFrom],
  selectedTill: [setOrderSelectedTill, clearOrderSelectedTill],
  dealership: [setOrderDealership, clearOrderDealership],
  options: [setOrderOptions, clearOrderOptions],
} as const;

/**
 * Kept apart from the table above, since these names are fields of `delivery` and not of the
 * order.
 */
const deliveryActions = {
  address: [setOrderDeliveryAddress, clearOrderDeliveryAddress],
  latitude: [setOrderDeliveryLatitude, clearOrderDeliveryLatitude],
  longitude: [setOrderDeliveryLongitude, clearOrderDeliveryLongitude],
} as const;

/**
 * An action type may have only one case: `addCase` throws on a second one. A field from the tables
 * must therefore not be handled again in the chain below.
 */
export const orderReducer = createReducer(orderInitialState, (builder) => {
  for (const [field, [set, clear]] of Object.entries(fieldActions)) {
    // Setting without a value stores undefined, while clearing stores null, so readers should
    // treat both as empty. `Object.entries` gives the field name as a plain string, hence the copy
    // with a computed key instead of an assignment to a typed field.
    builder
      .addCase(set, (state, { payload }) => ({ ...state, [field]: payload }))
      .addCase(clear, (state) => ({ ...state, [field]: null }));
  }
  for (const [field, [set, clear]] of Object.entries(deliveryActions)) {
    // The inner spread keeps the other delivery fields; without it a new address would wipe the
    // status and the coordinates.
    builder
      .addCase(set, (state, { payload }) => ({ ...state, delivery: { ...state.delivery, [field]: payload } }))
      .addCase(clear, (state) => ({ ...state, delivery: { ...state.delivery, [field]: null } }));
  }
  builder
    .addCase(setOrderTypeOrder, (state, { payload }) => {
      state.typeOrder = payload ?? null;
      // With `priorityRent` true, a Freedom or Vozodered tariff makes this true and another tariff
      // makes it false. With `priorityRent` false the tariff does not matter. The payload is
      // tested directly, so the tariff chosen before plays no part.
      state.priorityRentAvailable =
        state.priorityRent && (isTariffFreedom(payload) || isTariffVozodered(payload));
    })
    .addCase(clearOrderTypeOrder, become({ typeOrder: null }))
    .addCase(setPriorityRentVehicleId, storeIn('priorityRentVehicleID'))
    .addCase(setOrderDelivery, (state, { payload }) => {
      // An absent delivery becomes a newly built empty one, so `delivery` itself is never
      // undefined and the cases that change its status can write into it.
      state.delivery = payload ?? newOrder().delivery;
    })
    .addCase(setOrderDeliveryStatus, ({ delivery }) => {
      // `delivery` is part of the Immer draft, so the assignment ends up in the next state
      // although only the inner object was taken out.
      delivery.status = true;
    })
    .addCase(clearOrderDeliveryStatus, ({ delivery }) => {
      delivery.status = false;
    })
    .addCase(setOrderPreorderStatus, become({ preorder: { status: true } }))
    .addCase(clearOrderPreorderStatus, become({ preorder: { status: false } }))
    .addCase(setOrderPreorderInfoNotified, storeIn('preorderInfoNotified'))
    .addCase(setOrderPriorityRent, (state, { payload }) => {
      // The order of the two actions counts for Vozodered. Permission first and tariff second
      // gives `priorityRentAvailable` true; tariff first and permission second gives false, until
      // the tariff is set again. For Freedom both orders give true. Taking the permission back
      // makes it false with either tariff.
      state.priorityRent = payload;
      // Not for Vozodered: its customers choose the tariff after the profile has come, which decides above.
      state.priorityRentAvailable = payload && isTariffFreedom(state.typeOrder);
    })
    .addCase(setOrderPriorityRentStart, storeIn('priorityRentStart'))
    .addCase(setOrderPriorityRentStartCalendarDate, storeIn('priorityRentStartCalendarDate'))
    .addCase(setOrderPriorityRentNoSession, storeIn('noSession'))
    .addCase(setHalfYearTogetherSessionEndDate, storeIn('halfYearTogetherSessionEndDate'))
    .addCase(setActiveUserNotifications, storeIn('activeUserNotifications'))
    .addCase(setSelectedBenefit, storeIn('selectedBenefit'))
    .addCase(clearAllOrderFields, newOrder);
});
