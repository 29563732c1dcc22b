using System.Numerics;
using GameEngine;

namespace Gallery;

/// <summary>A page of texts on a canvas of 1152 x 784. Positions are measured from the upper left corner.</summary>
public abstract class TextPage : GalleryScene
{
    private UiRect _page = null!;

    public sealed override void Build()
    {
        _page = new InterfaceStage().Canvas.UiRect;
        Fill();
    }

    /// <summary>Adds the texts to the page.</summary>
    protected abstract void Fill();

    protected UiText Text(Rect area, string text, string font = "Nunito", float size = 20)
    {
        var label = Part<UiText>(area);
        label.Font = ContentPack.Load<Font>($"FontData/{font}/{font} SDF");
        label.Color = InterfaceStage.Ink;
        label.FontSize = size;
        label.Text = text;
        return label;
    }

    /// <summary>Adds a white rectangle behind the following texts.</summary>
    protected void AddCard(Rect area) => Part<UiImage>(area).Color = Color.White;

    private T Part<T>(Rect area) where T : UiPart, new()
    {
        var part = new SceneObject(typeof(T).Name).Add<T>();
        part.Transform.SetParent(_page.Transform, keepWorld: false);
        part.UiRect.AnchorMin = Vector2.UnitY;
        part.UiRect.AnchorMax = Vector2.UnitY;
        part.UiRect.Pivot = Vector2.UnitY;
        part.UiRect.Size = area.Size;
        part.UiRect.AnchoredPosition = new Vector2(area.X, -area.Y);
        return part;
    }
}
