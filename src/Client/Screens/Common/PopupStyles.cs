using Client.TeacherPlatform.Utility;

namespace Client.Screens.Common;

/// <summary>What the popups of several places have in common.</summary>
internal static class PopupStyles
{
    private const int WorldFontSize = 32;
    private const int SmallestWorldFontSize = 16;

    /// <summary>In the World edition the classroom's styles would be too small.</summary>
    public static void EnlargeInWorld(params TeacherDashboardText[] texts)
    {
        if (WrenfoldApp.BuildManifest.Product != BuildProduct.WrenfoldWorld)
            return;
        foreach (var text in texts)
        {
            if (text.TeacherPlatformStyle is { } style)
                text.SetCustomTeacherPlatformStyle(new TeacherPlatformStyle(style, WorldFontSize, SmallestWorldFontSize));
        }
    }

    /// <summary>Puts a popup before all else on the teacher platform, if that is there.</summary>
    public static void MoveToHighlights(Tech.Engine.Physical popup)
    {
        if (TeacherPlatform.TeacherPlatform.Instance?.HighlightsContainer is not { } container)
            return;
        popup.SetParent(container.SceneObject, worldPositionStays: false);
        popup.Transform.MoveToLast();
    }
}
