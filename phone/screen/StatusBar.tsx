/*
 * Draws the phone's top bar from the cells that hold the state of the phone's parts. The outer
 * component picks the colour and takes the height from the device's insets. Clock, connection and
 * battery each read their own cell, so a change in one redraws that sign without the others.
 */
import { useEffect, useState } from 'react';
import { state as appState } from '../parts/appState';
import { ahead, now } from '../parts/clock';
import { facts } from '../parts/deviceFacts';
import { state as network } from '../parts/network';
import { content } from '../parts/statusBar';
import { useCell } from '../useCell';
import { useDevice } from '../useDevice';

/** Clock, connection and battery. The app draws what lies behind them. */
export function StatusBar() {
  const { platform, hasNotch, insets } = useDevice();
  const isAppInFront = useCell(appState) !== 'background';
  // The app's wish for light signs counts only while it is in front; in the background they are
  // dark, whatever it asked for.
  const color = useCell(content) === 'light-content' && isAppInFront ? 'light' : 'dark';
  return (
    <div
      className={`status-bar ${platform} ${color} ${hasNotch ? 'with-notch' : ''}`}
      style={{ height: insets.top }}
    >
      <Clock />
      <span className="signs">
        <Connection />
        <Battery />
      </span>
    </div>
  );
}

function Clock() {
  // The value isn't used: reading the cell redraws the clock at once when it changes, not at the
  // next tick.
  useCell(ahead);
  const [, draw] = useState(0);
  useEffect(() => {
    // React takes now for an updater and keeps what it returns. The new value serves only to cause
    // a redraw; the time is read afresh below.
    const timer = setInterval(() => draw(now), 1000);
    return () => clearInterval(timer);
  }, []);
  // Only the minutes are padded: five past nine shows as 9:05.
  const time = new Date(now());
  return (
    <time>
      {time.getHours()}:{String(time.getMinutes()).padStart(2, '0')}
    </time>
  );
}

function Connection() {
  // The bars stand for any connection. What is neither none nor wifi gets its cellular generation
  // in capitals, "4g" as 4G, or an empty word if there is none.
  const { type, details } = useCell(network);
  if (type === 'none') return <span className="word">Offline</span>;
  return (
    <>
      <svg viewBox="0 0 17 11" width="17" height="11" aria-hidden="true">
        <path d="M0 7h3v4H0zM4.7 5h3v6h-3zM9.3 2.5h3V11h-3zM14 0h3v11h-3z" />
      </svg>
      {type === 'wifi' ? (
        <svg viewBox="0 0 16 11" width="16" height="11" aria-hidden="true">
          <path d="M8 8l2 1.6L8 11.6 6 9.6zM8 4.3c1.7 0 3.2.6 4.4 1.6l-1.3 1.4a4.9 4.9 0 0 0-6.2 0L3.6 5.9A7 7 0 0 1 8 4.3zM8 .4c2.7 0 5.2 1 7.1 2.7l-1.3 1.4a8.7 8.7 0 0 0-11.6 0L.9 3.1A10.6 10.6 0 0 1 8 .4z" />
        </svg>
      ) : (
        <span className="word">{details?.cellularGeneration?.toUpperCase()}</span>
      )}
    </>
  );
}

function Battery() {
  // The level is a share of 1: at 0.5 the filling is 10 units wide, and at 1 it ends at 22, just
  // inside the shell.
  const { batteryLevel, isBatteryCharging } = useCell(facts);
  return (
    <svg viewBox="0 0 27 12" width="27" height="12" aria-hidden="true">
      <rect x=".5" y=".5" width="23" height="11" rx="3.5" className="shell" />
      <path d="M25 4v4c.9-.3 1.5-1.1 1.5-2s-.6-1.7-1.5-2z" opacity=".45" />
      <rect
        x="2"
        y="2"
        width={20 * batteryLevel}
        height="8"
        rx="2"
        className={isBatteryCharging ? 'charging' : undefined}
      />
    </svg>
  );
}
