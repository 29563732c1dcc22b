/*
 * Compares the window's size with the last one seen on every engine update, and tells subscribers
 * when either dimension differs.
 */
using System;
using GameEngine;
using Tech.Engine;

namespace Client.EntrySequence;

/// <summary>Raises an event when the screen size changes, and once in its first frame.</summary>
public sealed class ScreenSizeChangeChecker
{
    /// <summary>
    /// Both sizes start at 0, so a 1280 by 720 window counts as changed at the first update.
    /// </summary>
    private int _lastScreenHeight;
    private int _lastScreenWidth;

    private ScreenSizeChangeChecker() => EngineMessagesProxy.Instance.OnUpdate += Update;

    public event Action? OnScreenSizeChanged;

    public static ScreenSizeChangeChecker? Instance { get; private set; }

    /// <summary>
    /// Repeated calls keep the first instance, so Update is subscribed once.
    /// </summary>
    public static void Initialize() => Instance ??= new ScreenSizeChangeChecker();

    private void Update()
    {
        if (Window.Width == _lastScreenWidth && Window.Height == _lastScreenHeight)
            return;
        OnScreenSizeChanged?.Invoke();
        _lastScreenHeight = Window.Height;
        _lastScreenWidth = Window.Width;
    }
}
