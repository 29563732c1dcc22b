using Tech.Engine;

namespace Client.Areas.Tutorials;

/// <summary>The badge over the wardrobe that invites the player to buy a first outfit.</summary>
public sealed class Sales(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Areas.Bedroom.Sales;

    public override bool CanvasObject => true;
}
