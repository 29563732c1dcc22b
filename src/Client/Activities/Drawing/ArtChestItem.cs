using Client.Assets.Activities.Common.Content;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Drawing;

/// <summary>A paint bucket, brush or other prop in the art chest.</summary>
public sealed class ArtChestItem(Scope scope, Props prefabKey) : Physical(scope)
{
    public override object PrefabKey => prefabKey;

    public void AttachToPropBone(Transform propBone) => SetParentAndReset(propBone);
}
