using System.Numerics;

namespace GameEngine;

/// <summary>Creates the parts of a control that its template does not have.</summary>
internal static class ControlParts
{
    private const float TextSize = 24;

    private static readonly Vector2 TextMargins = new(12, 4);

    /// <summary>Adds an element that fills its parent up to a margin.</summary>
    public static T AddElement<T>(string name, Component parent, Vector2 margin = default) where T : UiGraphic, new()
    {
        var sceneObject = new SceneObject(name) { Layer = parent.SceneObject.Layer };
        var rect = sceneObject.Add<UiRect>();
        sceneObject.Transform.SetParent(parent.Transform, keepWorld: false);
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        rect.SizeDelta = -2 * margin;
        rect.AnchoredPosition = Vector2.Zero;
        return sceneObject.Add<T>();
    }

    /// <summary>Finds a control's label on its object or below, ignoring nested buttons, and adds one if there is none.</summary>
    public static UiText FindOrAddText(UiControl control, UiGraphic? except = null) =>
        control.Get<UiText>() ?? TextBelow(control.Transform, except) ?? AddText(control);

    /// <summary>Adds a single-line text that fills its parent.</summary>
    public static UiText AddText(Component parent)
    {
        var text = AddElement<UiText>("Text", parent, TextMargins);
        text.Alignment = UiAlignment.MiddleLeft;
        text.FontSize = TextSize;
        text.Color = Color.Black;
        text.WordWrap = false;
        text.TakesPointer = false;
        return text;
    }

    private static UiText? TextBelow(Transform transform, UiGraphic? except)
    {
        for (var i = 0; i < transform.ChildCount; i++)
        {
            var child = transform.Child(i);
            if (child.SceneObject.Get<IPointerClick>() != null)
                continue;
            if (child.SceneObject.Get<UiText>() is { } text && text != except)
                return text;
            if (TextBelow(child, except) is { } below)
                return below;
        }

        return null;
    }
}
