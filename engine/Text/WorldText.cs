namespace GameEngine;

/// <summary>A text in the world, drawn by the mesh renderer on its object. A font size of 10 is one metre.</summary>
public sealed class WorldText : RichText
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
        OnMaterialChanged();
    }

    internal override void OnActivated()
    {
        base.OnActivated();
        // A canvas draws this text through its renderer, like other meshes among its elements, and not as a UI element.
        UiRect.Graphic = null;
    }

    /// <summary>Adds the letters to a camera's draw list.</summary>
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
        }
    }

    private protected override void OnMaterialChanged()
    {
        base.OnMaterialChanged();
        Renderer.SharedMaterial = SharedFontMaterial;
    }
}
