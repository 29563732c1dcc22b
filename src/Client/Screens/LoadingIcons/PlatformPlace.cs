using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LoadingIcons;

/// <summary>Where the loading icons of the classroom stand: above everything, so that nothing below them can be touched.</summary>
internal static class PlatformPlace
{
    public static void Take(SceneObject icon)
    {
        icon.Transform.SetParent(TeacherPlatform.TeacherPlatform.Instance!.HighlightsContainer!.Transform, keepWorld: false);
        icon.Transform.LocalScale = Vector3.One;
        icon.Transform.LocalPosition = Vector3.Zero;

        var blocker = new SceneObject("InputBlocker").Add<UiImage>();
        blocker.Transform.SetParent(icon.Transform, keepWorld: false);
        blocker.Transform.MoveToFirst();
        blocker.Color = Color.Clear;
        // A little larger, so that no edge is left out.
        blocker.UiRect.SizeDelta = GameCanvas.CanvasRectTransform.Rect.Size + new Vector2(2);
        blocker.UiRect.AnchoredPosition = Vector2.Zero;
    }
}
