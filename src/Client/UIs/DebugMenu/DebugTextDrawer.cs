/*
 * Builds a status text anew on each DrawDebugText call and shows it as one label. The Append
 * methods write to one shared static builder, so it is cleared first and they run in display
 * order. The asset bundle line is separate: its caller stores its style, and it appears only while
 * there is a status.
 */
using System;
using System.Text;
using GameEngine;
using Tech.Engine;
using Tech.Engine.AssetBundles;
using Platform = Client.TeacherPlatform.TeacherPlatform;

namespace Client.UIs.DebugMenu;

/// <summary>Draws the debug menu's status texts: play time, top screen, classroom navigation and asset bundle status.</summary>
public sealed class DebugTextDrawer : DebugMenuBase
{
    /// <summary>
    /// A window 600 pixels high gets a padding of 600 / 150 = 4 pixels; one of 1080 gets 7.2,
    /// rounded to 7.
    /// </summary>
    private const float PaddingsPerScreenHeight = 150;

    private static readonly StringBuilder Text = new();

    /// <summary>
    /// Built on the first draw and then kept, so the padding stays at the value for the window
    /// height of that moment.
    /// </summary>
    private static GuiStyle? _guiStyle;

    public static void DrawDebugText()
    {
        Text.Clear();
        AppendPlayTime();
        Text.Append("\nScreen: ").Append(ScreenManager.Current);
        if (Platform.Instance is { } platform)
            AppendNavigation(platform);
        // Unlike a box, a label lets taps through to the game.
        Gui.Label(Text.ToString(), _guiStyle ??= CreateBoxStyle());
    }

    /// <param name="style">Created here if it is still null; the caller keeps it.</param>
    public static void DrawAssetBundleStatusText(ref GuiStyle? style)
    {
        // The font size is fixed when the style is made: a window 1600 pixels wide gives 1600 /
        // 800 * 16 = 32.
        style ??= new GuiStyle
        {
            Normal = new GuiStyleState { TextColor = MenuDrawer.TextColor },
            Pressed = new GuiStyleState { TextColor = MenuDrawer.TextColor },
            FontSize = (int)(Window.Width / MenuDrawer.ReferenceWidth * MenuDrawer.FontSize),
        };
        if (!string.IsNullOrEmpty(AssetBundleManager.StatusText))
            Gui.Label(AssetBundleManager.StatusText, style);
    }

    private static GuiStyle CreateBoxStyle()
    {
        var texture = new Texture(1, 1, "Debug Text Background");
        texture.SetPixel(0, 0, new Color(0, 0, 0, 0.6f));
        texture.Apply();
        var padding = (int)MathF.Round(Window.Height / PaddingsPerScreenHeight);
        return new GuiStyle
        {
            Normal = new GuiStyleState { Background = texture, TextColor = Color.White },
            Alignment = UiAlignment.MiddleLeft,
            WordWrap = true,
            Padding = new UiPadding(padding, padding, padding, padding),
        };
    }

    private static void AppendPlayTime()
    {
        // The text of a time span can end in fractions of a second, which the cut to eight
        // characters drops: 00:12:30.5000000 becomes 00:12:30. Once the end time has passed, no
        // timer is added.
        var remaining = GameManager.EndTime - Clock.Now;
        if (!GameManager.IsRecordingPlaytime)
            Text.Append("Not recording game time");
        else if (remaining > TimeSpan.Zero)
            Text.Append("Timer: ").Append(remaining.ToString().AsSpan(0, "hh:mm:ss".Length));
    }

    private static void AppendNavigation(Platform platform)
    {
        // The label precedes the null check, so it stands alone while there is no navigation.
        Text.Append("\nSection: ");
        if (platform.Navigation is not { } navigation)
            return;
        Text.Append(navigation.CurrentSection);
        if (platform.ActiveSection is { } section)
            Text.Append($" ({section.GetType().Name})");
        if (navigation.CurrentNavigationPackage is { } package)
            Text.Append($"\nDisplayMode: {package.LevelsSectionDisplayMode}");
        if (Platform.IsRunningLessonPlay)
            Text.Append('\n').Append(navigation.PlayLessons.DebugText);
    }
}
