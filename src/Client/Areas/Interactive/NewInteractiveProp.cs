using Client.Screens;
using Tech.Engine;

namespace Client.InteractiveWorld;

/// <summary>What the child holds while she plays with something: a watering can, a coin.</summary>
/// <param name="prefabKey">Its template.</param>
/// <param name="bone">The path of the joint that holds it, below the child's rig.</param>
/// <param name="scope">Its owner.</param>
public sealed class NewInteractiveProp(object prefabKey, string bone, Scope scope) : Physical(scope)
{
    public const string DefaultBone = "skin_joint_group/skin_prop_1_jnt";

    public NewInteractiveProp(object prefabKey, Scope scope) : this(prefabKey, DefaultBone, scope)
    {
    }

    public override object PrefabKey => prefabKey;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetParent(GameWorldRuntime.Player.Layout.RigGroupTransform.SceneObject.Find(bone)!, worldPositionStays: false);
    }
}
