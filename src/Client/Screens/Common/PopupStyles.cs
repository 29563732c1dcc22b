using Client.TeacherPlatform.Utility;
using Tech.Engine;

namespace Client.Screens.Common;

/// <summary>Text sizes and placement that several popup designs share.</summary>
internal static class PopupStyles
{
    private const int WorldFontSize = 32;
    private const int SmallestWorldFontSize = 16;

    /// <summary>
    /// Gives texts a larger style in the World edition, where the classroom's would be too small. Texts with automatic sizing ignore its sizes.
    /// </summary>
    public static void EnlargeInWorld(params TeacherDashboardText[] texts)
    {
        if (!WrenfoldApp.IsWorld)
            return;
        foreach (var text in texts)
        {
            if (text.TeacherPlatformStyle is { } style)
                text.SetCustomTeacherPlatformStyle(new TeacherPlatformStyle(style, WorldFontSize, SmallestWorldFontSize));
        }
    }

    /// <summary>Moves a popup in front of everything else on the teacher platform. Does nothing in the World edition.</summary>
    public static void MoveToHighlights(Physical popup)
    {
        if (TeacherPlatform.TeacherPlatform.Instance?.HighlightsContainer is not { } container)
            return;
        popup.SetParent(container.SceneObject, worldPositionStays: false);
        popup.Transform.MoveToLast();
    }
}
