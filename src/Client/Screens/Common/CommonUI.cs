namespace Client.Screens.Common;

/// <summary>The controls around the world. There are none yet; only what shall be shown is remembered.</summary>
public static class CommonUI
{
    public enum DisplayMode
    {
        Main,
        MainWithoutBottom,
        InGame,
        HIDDEN,
    }

    public static DisplayMode CurrentDisplayMode { get; private set; }

    public static void SetVisible(DisplayMode mode, bool updateStats = true, bool muteSound = false, bool force = false) =>
        CurrentDisplayMode = mode;

    internal static void Reset() => CurrentDisplayMode = DisplayMode.Main;
}
