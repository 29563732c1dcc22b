using Client.Animations.Sequences.RewardCoinsAndItem.Physicals.RewardItem.RewardItemController;
using Client.Layouts.Sequences.RewardCoinsAndItem.Physicals.RewardItem.RewardItem;
using GameEngine;
using Tech.Engine;

namespace Client.Sequences.RewardCoinsOrItem.Physicals;

/// <summary>The picture of the outfit from a present, which flies to the player.</summary>
public sealed class RewardItem(Scope scope) : Physical(scope)
{
    private RewardItemLayout _layout = null!;

    public override object PrefabKey => Assets.Sequences.RewardCoinsAndItem.Physicals.RewardItem.RewardItem;

    public void SetItemSprite(Sprite picture) => _layout.RewardsImageSpriteRenderer.Sprite = picture;

    /// <summary>Plays the animation of the arrival.</summary>
    public void Settle() => _layout.RewardItemAnimator.SetBool(RewardItemControllerAnimations.Parameters.Settle, true);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RewardItemLayout(SceneObject);
    }
}
