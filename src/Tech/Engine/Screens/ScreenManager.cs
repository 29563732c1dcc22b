using System;
using System.Collections.Generic;
using Tech.Flow;
using Tech.General;

namespace Tech.Engine;

/// <summary>The stack of screens. It notifies a screen that loses or regains the top.</summary>
public static class ScreenManager
{
    private static readonly List<Screen> Screens = [];

    // Set while screens are being removed. Back then does nothing, because deleting a screen can call it.
    private static bool _isRemovingScreens;

    /// <summary>Called before a screen is pushed.</summary>
    public static Action? OnScreenPushed { get; set; }

    /// <summary>Called with the screen before it is pushed. Not used at present.</summary>
    public static Action<Screen>? OnScreenPushedWithScreen { get; set; }

    /// <summary>Called for each screen that <see cref="Back(Screen)"/> removes.</summary>
    public static Action? OnScreenPopped { get; set; }

    /// <summary>The screen on top, or null.</summary>
    public static Screen? Current => Screens.Count > 0 ? Screens[^1] : null;

    public static int Count => Screens.Count;

    /// <summary>Starts passing each frame's input to the top screen.</summary>
    public static void Initialize() => _ = new ScreenManagerService();

    public static bool Owns(Screen screen) => Screens.Contains(screen);

    public static bool Owns<T>() => Screens.Exists(static screen => screen is T);

    public static bool CurrentIs<T>() => Current is T;

    /// <summary>Returns the lowest screen of exactly that class, or null. Not used at present.</summary>
    public static Screen? GetScreen(Type screenType) => Screens.Find(screen => screen.GetType() == screenType);

    /// <summary>Returns the lowest screen of exactly that class, or null.</summary>
    /// <remarks>It allocates nothing, so it can be called in every frame.</remarks>
    public static T? GetScreen<T>() where T : Screen => (T?)Screens.Find(static screen => screen.GetType() == typeof(T));

    /// <summary>Returns the lowest screen that derives from a class or implements an interface, or null.</summary>
    public static Screen? GetScreenImplementing(Type screenType) => Screens.Find(screenType.IsInstanceOfType);

    public static bool OwnsPopup() => Screens.Exists(static screen => screen.IsPopup);

    /// <summary>Puts a screen on top.</summary>
    public static TScreen Overlay<TScreen>(TScreen screen) where TScreen : Screen
    {
        Current?.LostFocus();
        Add(screen, -1);
        return screen;
    }

    /// <summary>Puts a screen at the bottom of the stack. A screen that is already on it moves below the others of its type.</summary>
    public static TScreen Underlay<TScreen>(TScreen screen) where TScreen : Screen
    {
        if (Screens.Remove(screen))
            Screens.Insert(Math.Max(0, Screens.FindIndex(static other => other is TScreen)), screen);
        else
            Add(screen, 0);
        return screen;
    }

    /// <param name="screen">A screen that is not on the stack.</param>
    /// <param name="index">Its place from the bottom, or -1 to push it.</param>
    public static void Add(Screen screen, int index)
    {
        if (Owns(screen))
            throw new InvalidOperationException("Attempted to add same screen to manager twice: " + screen);
        if (index == -1)
        {
            OnScreenPushed?.Invoke();
            OnScreenPushedWithScreen?.Invoke(screen);
            Screens.Add(screen);
        }
        else
        {
            Screens.Insert(index, screen);
        }

        LogScreenStack(nameof(Add));
    }

    /// <summary>Deletes a screen and all above it, and gives the focus to the one below.</summary>
    public static void Back(Screen screenToRemove)
    {
        var index = Screens.IndexOf(screenToRemove);
        if (index < 0 || _isRemovingScreens)
            return;
        _isRemovingScreens = true;
        try
        {
            var leaving = Screens[index..];
            for (var i = leaving.Count - 1; i >= 0; i--)
                Pop(leaving[i], screenToRemove);
        }
        finally
        {
            _isRemovingScreens = false;
        }

        Current?.GainedFocus();
    }

    /// <summary>Deletes the only screen of a type and all screens above it. Not used at present.</summary>
    public static void Back<T>() where T : Screen
    {
        var screens = Screens.FindAll(static screen => screen is T);
        Assert.True(
            screens.Count == 1,
            "[ScreenManager:] That screen either doesn't exist or there's more than one of them! " + typeof(T).Name);
        Back(screens[0]);
    }

    /// <summary>Deletes one screen, wherever it is on the stack.</summary>
    public static void Remove(Screen screenToRemove)
    {
        var wasOnTop = Current == screenToRemove;
        Screens.RemoveAt(Screens.IndexOf(screenToRemove));
        screenToRemove.Delete();
        if (wasOnTop)
            Current?.GainedFocus();
    }

    /// <summary>Deletes all screens of exactly that class. Not used at present.</summary>
    public static void Remove(Type screenType)
    {
        while (GetScreen(screenType) is { } screen)
            Remove(screen);
    }

    public static void BringToFront(Screen screen)
    {
        if (Current == screen || Count == 1)
            return;
        Current?.LostFocus();
        Screens.RemoveAt(Screens.IndexOf(screen));
        Screens.Add(screen);
        screen.GainedFocus();
    }

    /// <summary>Moves a screen to the bottom. The top screen then gains focus, even if it already had it.</summary>
    public static void SendToBack(Screen screen)
    {
        if (Count == 1 || Screens.IndexOf(screen) == 0)
            return;
        if (Current == screen)
            screen.LostFocus();
        Screens.RemoveAt(Screens.IndexOf(screen));
        Screens.Insert(0, screen);
        Current!.GainedFocus();
    }

    /// <summary>Deletes all screens but one, or all.</summary>
    public static void RemoveAll(Screen? exceptScreen)
    {
        var wasRemovingScreens = _isRemovingScreens;
        _isRemovingScreens = true;
        try
        {
            DeleteAllBut(exceptScreen);
        }
        finally
        {
            _isRemovingScreens = wasRemovingScreens;
        }

        var wasOnTop = Current == exceptScreen;
        Screens.Clear();
        if (exceptScreen == null)
            return;
        Screens.Add(exceptScreen);
        if (!wasOnTop)
            exceptScreen.GainedFocus();
    }

    public static void ReplaceAll(Screen screen)
    {
        RemoveAll(null);
        Add(screen, -1);
    }

    /// <summary>Logs the stack from the bottom up, if debug messages are compiled in: see <see cref="Log"/>.</summary>
    public static void LogScreenStack(string location) => Log.Debug($"{location}: {string.Join(" - ", Screens)}");

    private static void Pop(Screen screen, Screen last)
    {
        if (!Screens.Remove(screen))
            return;
        OnScreenPopped?.Invoke();
        // Nothing is left to remove, so the handlers of the last screen may go back further.
        if (screen == last)
            _isRemovingScreens = false;
        screen.Delete();
    }

    private static void DeleteAllBut(Screen? exceptScreen)
    {
        foreach (var screen in Screens.ToArray())
        {
            if (screen == exceptScreen)
                continue;
            screen.Delete();
            if (!Owns(screen))
            {
                Log.Error(
                    "#{0}#[{1}] Error replacing all screens, {2} removed itself from stack when deleted",
                    nameof(ScreenManager), nameof(ScreenManager), screen.GetType().FullName);
            }
        }

        // Deleting one screen may push another.
        while (Screens.Find(screen => screen != exceptScreen && !screen.IsDeleted) is { } pushed)
            pushed.Delete();
    }

    /// <summary>Passes the input of each frame to the top screen.</summary>
    private sealed class ScreenManagerService : Service
    {
        protected override void Step()
        {
            if (Current is { IsDeleted: false, IsLoading: false } screen)
                screen.HandleInput();
        }
    }
}
