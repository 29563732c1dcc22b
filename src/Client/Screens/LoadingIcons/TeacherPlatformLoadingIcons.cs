using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LoadingIcons;

/// <summary>Places loading icons on the teacher platform, where they block all input.</summary>
internal static class TeacherPlatformLoadingIcons
{
    /// <summary>The size by which the input blocker exceeds the canvas, so that rounding leaves no edge uncovered.</summary>
    private static readonly Vector2 BlockerMargin = new(2);

    /// <summary>Moves an icon in front of everything else on the teacher platform, and adds an input blocker behind it.</summary>
    public static void MoveToPlatform(SceneObject icon)
    {
        icon.Transform.SetParent(TeacherPlatform.TeacherPlatform.Instance!.HighlightsContainer!.Transform, keepWorld: false);
        icon.Transform.LocalScale = Vector3.One;
        icon.Transform.LocalPosition = Vector3.Zero;

        var blocker = new SceneObject("InputBlocker").Add<UiImage>();
        blocker.Transform.SetParent(icon.Transform, keepWorld: false);
        blocker.Transform.MoveToFirst();
        blocker.Color = Color.Clear;
        blocker.UiRect.SizeDelta = GameCanvas.CanvasRectTransform.Rect.Size + BlockerMargin;
        blocker.UiRect.AnchoredPosition = Vector2.Zero;
    }
}
