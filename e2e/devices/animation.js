// The animation library's own form for tests. Its values are bare ones; those of devices have operations, and last.
const { useState } = require('react');
const forTests = require('react-native-reanimated/mock');

const makeMutable = (value) => ({
  value,
  get() {
    return this.value;
  },
  set(next) {
    this.value = typeof next === 'function' ? next(this.value) : next;
  },
  modify(change) {
    this.value = change(this.value);
  },
});

module.exports = { ...forTests, makeMutable, useSharedValue: (initial) => useState(() => makeMutable(initial))[0] };
