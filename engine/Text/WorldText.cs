using System.Numerics;

namespace GameEngine;

/// <summary>A text in the world, where font size 10 is one unit high. It is drawn as the mesh drawer on its object says.</summary>
public class WorldText : RichText
{
    private MeshDrawer _drawer = null!;

    /// <summary>Switches the text off, sorts it, and holds its material.</summary>
    public MeshDrawer Drawer => _drawer;

    private protected override float Unit => 0.1f;

    internal override void Join(SceneObject owner)
    {
        base.Join(owner);
        _drawer = owner.Get<MeshDrawer>() ?? owner.Add<MeshDrawer>();
        MaterialChanged();
    }

    private protected override void MaterialChanged()
    {
        base.MaterialChanged();
        _drawer.SharedMaterial = SharedFontMaterial;
    }
}
