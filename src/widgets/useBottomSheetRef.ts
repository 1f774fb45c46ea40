/*
 * Holds one sheet ref in state, so rerenders return the same object.
 */
import { useState } from 'react';
import { createBottomSheetRef, type BottomSheetRef } from '@/core/kit/createBottomSheetRef';

export const useBottomSheetRef = (): BottomSheetRef => useState(createBottomSheetRef)[0];
