namespace GameEngine;

/// <summary>A text in the world, where font size 10 is one unit high. It is drawn as the mesh renderer on its object says.</summary>
public class WorldText : RichText
{
    /// <summary>The renderer that enables and sorts the text and holds its material.</summary>
    public MeshRenderer Renderer { get; private set; } = null!;

    internal Bounds WorldBounds => MeshBounds.Transformed(Transform.ToWorld);

    private protected override float Unit => 0.1f;

    internal override void AttachTo(SceneObject owner)
    {
        base.AttachTo(owner);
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
        if (Shape.IsEmpty || Tint.Alpha <= 0)
            return;
        var toWorld = Transform.ToWorld;
        var tint = Tint.Color;
        foreach (var run in Shape.Runs)
        {
            var added = list.AddTriangles(run.Count, TextMaterials.DrawnFor(material), run.Texture, order);
            Shape.Write(run, toWorld, tint, added);
            list.Last.IsGlyphs = run.IsGlyphs;
            list.Last.IsFlat = DrawOnTop;
        }
    }

    private protected override void MaterialChanged()
    {
        base.MaterialChanged();
        Renderer.SharedMaterial = SharedFontMaterial;
    }
}
