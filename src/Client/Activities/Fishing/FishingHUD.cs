using Client.Activities.Common;
using Client.Layouts.Activities.Fishing.UIs.FishingHUD;
using Tech.Engine;

namespace Client.Activities.Fishing;

/// <summary>Shows one fish for each pelican that got the right fish at the first try.</summary>
public sealed class FishingHUD(FishingActivity activity) : Physical(activity)
{
    private IconRow _fish = null!;

    public override object PrefabKey => activity.ActivityVariant.HUD;

    public override bool CanvasObject => true;

    public int Score
    {
        get => _fish.Count;
        set => _fish.Count = value;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _fish = new IconRow(new FishingHUDLayout(SceneObject).FishIcon);

        // The overlay of the tutorial, which was created just before this, has to cover it.
        Transform.SiblingIndex--;
    }
}
