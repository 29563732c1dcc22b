/*
 * Picks one of two meshes in the same prefab to match the player's gender. PostInstantiate builds
 * the layout from the scene object and then chooses the mesh. The bone, gender and light probe
 * members read that layout, so they work only after instantiation.
 */
using System.Linq;
using Client.Layouts.World.Physicals.Actors.Monkey;
using Client.Screens;
using Client.Stories;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Account;

namespace Client.Physicals.Characters;

/// <summary>The monkey Tamba, who is the tutor: a boy for boys and a girl for girls.</summary>
public sealed class Monkey(Scope scope) : AnimalActor(scope, ActorNames.Monkey)
{
    public MonkeyLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.Monkey;

    public override string RealName => "Tamba";

    public override Transform PropBone => Layout.SkinProp1JntTransform;

    public override bool UseNameTag => false;

    /// <summary>
    /// Without a player the comparison with null is false, so the girl mesh is shown.
    /// </summary>
    public bool IsBoy => GameWorldRuntime.PlayerOrNull?.Data.Gender == Gender.Boy;

    public void SetGender(bool boy)
    {
        Layout.MonkeyBoyMeshSceneObject.Active = boy;
        Layout.MonkeyGirlMeshSceneObject.Active = !boy;
    }

    public void SetLightProbesInfluence(bool on) => SetLightProbesInfluence(on ? 1f : 0f);

    public void SetLightProbesInfluence(float influence)
    {
        // Both meshes are set, the hidden one too, so a later SetGender needs no second call.
        foreach (var material in Layout.MonkeyBoySkinnedMeshRenderer.Materials.Concat(Layout.MonkeyGirlSkinnedMeshRenderer.Materials))
            material?.SetFloat("_LightProbeInfluence", influence);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new MonkeyLayout(SceneObject);
        SetGender(IsBoy);
    }
}
