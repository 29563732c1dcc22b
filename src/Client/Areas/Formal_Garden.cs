using Client.Activities.Drawing;
using Client.Areas.Generated;
using Client.EditorWorldData;
using GameEngine;

namespace Client.Areas;

/// <summary>The garden where children paint.</summary>
public sealed class Formal_Garden : Area
{
    public override AreaNames AreaName => AreaNames.Formal_Garden;

    public override RuntimeObjectCamera DefaultCamera => Formal_GardenAreaData.Global.DefaultCamera;

    public override RuntimeObjectGroup ActivityLauncherGroup => Formal_GardenAreaData.Global.ActivityLaunchers;

    /// <summary>The parent of what floats in the air near the easels; null if the scene has none.</summary>
    /// <remarks>The art class hides it while the camera shows a painting.</remarks>
    public SceneObject? _ButterfliesContainerGO { get; set; }

    public ArtChest ArtChest { get; private set; } = null!;

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        ArtChest = new ArtChest(this);
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        ArtChest.Instantiate(Formal_GardenAreaData.Global.ArtChestLocation);
        _ButterfliesContainerGO = SceneObject.FindActive("Butterflies");
    }
}
