using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.PhonicsGrid.UIs;

namespace Client.Activities.DigitalActivities.FlashPhonics;

/// <summary>A cell out of which tiles pop up.</summary>
public sealed class PhonicGrid(Scope scope) : Physical2D(scope)
{
    public PhonicPhysical? Tile { get; set; }

    public bool Occupy => IsNotNullAndNotDeleted(Tile);

    public override object PrefabKey => Templates.PhonicGrid;
}
