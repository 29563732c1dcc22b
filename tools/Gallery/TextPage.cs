using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A page of texts on a canvas of 1152 x 784, measured from its upper left corner.</summary>
public abstract class TextPage : GalleryScene
{
    private UiRect _page = null!;

    public sealed override void Build()
    {
        _page = new InterfaceStage().Canvas.UiRect;
        Fill();
    }

    protected abstract void Fill();

    protected UiText Text(Rect area, string text, string font = "Nunito", float size = 20)
    {
        var made = Part<UiText>(area);
        made.Font = ContentPack.Load<Font>($"FontData/{font}/{font} SDF");
        made.Color = InterfaceStage.Ink;
        made.FontSize = size;
        made.Text = text;
        return made;
    }

    protected UiImage Block(Rect area, string color)
    {
        var block = Part<UiImage>(area);
        block.Color = Color.FromHex(color);
        return block;
    }

    private T Part<T>(Rect area) where T : UiPart, new()
    {
        var part = new SceneObject(typeof(T).Name).Add<T>();
        part.Transform.SetParent(_page.Transform, keepWorld: false);
        part.UiRect.AnchorMin = part.UiRect.AnchorMax = part.UiRect.Pivot = Vector2.UnitY;
        part.UiRect.Size = area.Size;
        part.UiRect.AnchoredPosition = new Vector2(area.X, -area.Y);
        return part;
    }
}
