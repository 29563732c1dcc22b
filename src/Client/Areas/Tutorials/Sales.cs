using Tech.Engine;

namespace Client.Areas.Tutorials;

/// <summary>The badge over the wardrobe that says: here is something for your coins.</summary>
public sealed class Sales(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Areas.Bedroom.Sales;

    public override bool CanvasObject => true;
}
