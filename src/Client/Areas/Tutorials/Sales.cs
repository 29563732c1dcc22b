using Tech.Engine;

namespace Client.Areas.Tutorials;

/// <summary>The badge over the wardrobe when the player can afford a new outfit.</summary>
public sealed class Sales(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Areas.Bedroom.Sales;

    public override bool CanvasObject => true;
}
