using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.InteractiveWorld;

/// <summary>A hand prop that the player holds during an interaction, such as a watering can or a coin.</summary>
public sealed class NewInteractiveProp : Physical
{
    public const string DefaultBone = "skin_joint_group/skin_prop_1_jnt";

    private readonly string _bone = DefaultBone;

    /// <param name="bone">The path of the bone that holds the prop, below the player's rig group.</param>
    public NewInteractiveProp(object prefabKey, string bone, Scope scope) : this(prefabKey, scope) => _bone = bone;

    public NewInteractiveProp(object prefabKey, Scope scope) : base(scope) => PrefabKey = prefabKey;

    /// <summary>Wraps an existing scene object. Not used at present.</summary>
    public NewInteractiveProp(SceneObject sceneObject, Scope scope, bool preserveSceneObject) : base(sceneObject, scope, preserveSceneObject)
    {
    }

    public override object? PrefabKey { get; }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetParent(GameWorldRuntime.Player.Layout.RigGroupTransform.SceneObject.Require(_bone), worldPositionStays: false);
    }
}
