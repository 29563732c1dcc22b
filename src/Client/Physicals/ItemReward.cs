using Client.Assets.Sequences.RewardCoinsAndItem.Physicals;
using Client.Layouts.Activities.GMSequence.ItemReward;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>The picture of a reward item, with its particles. Not used at present.</summary>
public sealed class ItemReward(Scope scope) : Physical(scope)
{
    public ItemRewardLayout Layout => field ??= new ItemRewardLayout(SceneObject);

    public override object PrefabKey => RewardItem.RewardItem;

    public void SetToDefaultLayer() => Layout.RewardParticlesSceneObjects.ForEach(static sparkle => sparkle.Layer = (int)Layers.GMAdditive);
}
