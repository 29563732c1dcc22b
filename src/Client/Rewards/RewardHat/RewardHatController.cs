using Client.GameData.Common;
using Client.Layouts.Sequences.RewardHat.Physicals.RewardHatController;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Sequences.RewardHat;

/// <summary>The little stage before the avatar on which one or two hats are offered, with its camera.</summary>
public sealed class RewardHatController(Scope scope, OutfitData hatAData, OutfitData? hatBData, bool shouldCreateCamera = true) : Physical(scope)
{
    private RewardHatControllerLayout _layout = null!;

    public StudentHat HatA { get; } = new(scope, hatAData.Object);

    public StudentHat? HatB { get; } = hatBData == null ? null : new(scope, hatBData.Object);

    public StudentHat[] Hats => HatB == null ? [HatA] : [HatA, HatB];

    public Animator Animator => _layout.Animator;

    /// <summary>Where the tutor may stand beside the hats.</summary>
    public SceneObject MonkeyPost => _layout.MonkeyPosSceneObject;

    public override object PrefabKey => Assets.Sequences.RewardHat.Physicals.RewardHatController;

    /// <summary>The hat to whose place a collider belongs.</summary>
    public StudentHat? HatAt(SceneObject hit) => hit == _layout.HatAContainerSceneObject ? HatA : hit == _layout.HatBContainerSceneObject ? HatB : null;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RewardHatControllerLayout(SceneObject);
        Offer(HatA, _layout.HatASceneObject);
        Offer(HatB, _layout.HatBSceneObject);
        if (shouldCreateCamera)
            CameraStand.Replace(_layout.CameraCamera, this, "Reward Hat Camera");
        else
            _layout.CameraSceneObject.Destroy();
    }

    private static void Offer(StudentHat? hat, SceneObject placeholder)
    {
        hat?.Instantiate();
        hat?.SetParentAndReset(placeholder.Transform.Parent!);
        placeholder.Destroy();
    }
}
