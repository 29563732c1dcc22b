using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>A text in the world, where font size 10 is one unit high. It is drawn as the mesh renderer on its object says.</summary>
public class WorldText : RichText
{
    /// <summary>Switches the text off, sorts it, and holds its material.</summary>
    public MeshRenderer Renderer { get; private set; } = null!;

    internal Bounds WorldBounds => MeshBounds.Transformed(Transform.ToWorld);

    private protected override float Unit => 0.1f;

    internal override void Join(SceneObject owner)
    {
        base.Join(owner);
        Renderer = owner.Get<MeshRenderer>() ?? owner.Add<MeshRenderer>();
        Renderer.Text = this;
        MaterialChanged();
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        // A canvas shows the text by its renderer, like every mesh that stands among its elements.
        UiRect.Graphic = null;
    }

    /// <summary>Adds the letters to what a camera is about to draw.</summary>
    internal void AddTo(DrawList list, Material material, DrawOrder order)
    {
        RefreshShape();
        var vertices = Shape.Vertices;
        if (vertices.Length == 0 || Tint.Alpha <= 0)
            return;
        var toWorld = Transform.ToWorld;
        var tint = Tint.Color;
        var added = list.AddTriangles(
            vertices.Length, TextMaterials.DrawnFor(material), CollectionsMarshal.AsSpan(Shape.Pages), order);
        for (var i = 0; i < vertices.Length; i++)
        {
            added[i] = vertices[i];
            added[i].Position = Vector3.Transform(vertices[i].Position, toWorld);
            if (tint != Color.White)
                added[i].Color = (Color.FromPacked(vertices[i].Color) * tint).Packed;
        }

        list.Last.IsFlat = DrawOnTop;
    }

    private protected override void MaterialChanged()
    {
        base.MaterialChanged();
        Renderer.SharedMaterial = SharedFontMaterial;
    }
}
