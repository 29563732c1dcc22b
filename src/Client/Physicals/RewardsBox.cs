using Client.Assets.Sequences.RewardCoinsAndItem.Physicals;
using Client.Layouts.Activities.GMSequence.GMPresent;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>A closed present that the player can tap. It only raises <see cref="Interactable.OnInteract"/> and does not open. Not used at present.</summary>
public sealed class RewardsBox(Scope scope) : Interactable(scope)
{
    private bool _interactAtRange;

    public GMPresentLayout Layout => field ??= new GMPresentLayout(SceneObject);

    public override object PrefabKey => MysteryBox.MysteryBox;

    public override bool InteractAtDistance => _interactAtRange;

    public void SetInteractableAtRange(bool atRange) => _interactAtRange = atRange;
}
