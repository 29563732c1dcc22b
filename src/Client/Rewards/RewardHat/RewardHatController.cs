using Client.GameData.Common;
using Client.Layouts.Sequences.RewardHat.Physicals.RewardHatController;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Sequences.RewardHat;

/// <summary>The stand in front of the avatar that presents one or two hats, and its camera. Not used at present.</summary>
/// <param name="shouldCreateCamera">Whether the stand has a camera. Always true at present.</param>
public sealed class RewardHatController(Scope scope, OutfitData hatAData, OutfitData? hatBData, bool shouldCreateCamera = true) : Physical(scope)
{
    private RewardHatControllerLayout _layout = null!;

    public StudentHat HatA { get; } = new(scope, hatAData.Object);

    public StudentHat? HatB { get; } = hatBData == null ? null : new(scope, hatBData.Object);

    public StudentHat[] Hats => HatB == null ? [HatA] : [HatA, HatB];

    public Animator Animator => _layout.Animator;

    /// <summary>The position for the tutor beside the hats. Not used at present.</summary>
    public SceneObject MonkeyPost => _layout.MonkeyPosSceneObject;

    public override object PrefabKey => Assets.Sequences.RewardHat.Physicals.RewardHatController;

    /// <summary>Returns the hat in a container object, or null for any other object.</summary>
    public StudentHat? HatAt(SceneObject container)
    {
        if (container == _layout.HatAContainerSceneObject)
            return HatA;
        return container == _layout.HatBContainerSceneObject ? HatB : null;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RewardHatControllerLayout(SceneObject);
        ReplacePlaceholder(HatA, _layout.HatASceneObject);
        ReplacePlaceholder(HatB, _layout.HatBSceneObject);
        if (shouldCreateCamera)
            CameraStand.Replace(_layout.CameraCamera, this, "Reward Hat Camera");
        else
            _layout.CameraSceneObject.Destroy();
    }

    private static void ReplacePlaceholder(StudentHat? hat, SceneObject placeholder)
    {
        hat?.Instantiate();
        hat?.SetParentAndReset(placeholder.Transform.Parent!);
        placeholder.Destroy();
    }
}
