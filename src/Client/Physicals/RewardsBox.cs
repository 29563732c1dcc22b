using Client.Assets.Sequences.RewardCoinsAndItem.Physicals;
using Client.Layouts.Activities.GMSequence.GMPresent;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>A mystery box that the player opens by tapping it. Not used at present.</summary>
public sealed class RewardsBox(Scope scope) : Interactable(scope)
{
    private bool _interactAtRange;

    public GMPresentLayout Layout => field ??= new GMPresentLayout(SceneObject);

    public override object PrefabKey => MysteryBox.MysteryBox;

    public override bool InteractAtDistance => _interactAtRange;

    public void SetInteractableAtRange(bool atRange) => _interactAtRange = atRange;
}
