using Client.Layouts.Activities.DigitalActivities.LetsCount.Physicals.BottomElement;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.LetsCount.Physicals;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>An icon in the tally, which stands for a counted shape.</summary>
public sealed class BottomElement(Scope scope) : Physical2D(scope)
{
    public override object PrefabKey => Templates.BottomElement;

    public void SetSprite(Sprite sprite) => new BottomElementLayout(SceneObject).BottomElementImage.Sprite = sprite;
}
