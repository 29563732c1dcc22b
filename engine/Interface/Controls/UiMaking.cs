using System.Numerics;

namespace GameEngine;

/// <summary>Creates the parts of a control that its template omitted.</summary>
internal static class UiMaking
{
    /// <summary>Adds an element that fills its parent, as far as a margin leaves it room.</summary>
    public static T Fill<T>(string name, Component parent, Vector2 margin = default) where T : UiGraphic, new()
    {
        var made = new SceneObject(name) { Layer = parent.SceneObject.Layer };
        var rect = made.Add<UiRect>();
        made.Transform.SetParent(parent.Transform, keepWorld: false);
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        rect.SizeDelta = -2 * margin;
        rect.AnchoredPosition = Vector2.Zero;
        return made.Add<T>();
    }

    /// <summary>Finds a control's label on its object or below, ignoring nested buttons, and adds one if there is none.</summary>
    public static UiText TextOf(UiControl control, UiGraphic? except = null) =>
        control.Get<UiText>() ?? TextBelow(control.Transform, except) ?? Line("Text", control);

    /// <summary>Adds a line of text that fills its parent.</summary>
    public static UiText Line(string name, Component parent)
    {
        var line = Fill<UiText>(name, parent, new Vector2(12, 4));
        line.Alignment = UiAlignment.MiddleLeft;
        line.FontSize = 24;
        line.Color = Color.Black;
        line.WordWrap = false;
        line.TakesPointer = false;
        return line;
    }

    private static UiText? TextBelow(Transform place, UiGraphic? except)
    {
        for (var i = 0; i < place.ChildCount; i++)
        {
            var child = place.Child(i);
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
