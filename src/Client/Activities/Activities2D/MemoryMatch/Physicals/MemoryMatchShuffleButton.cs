using System.Numerics;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.MemoryMatch_.UI;

namespace Client.Activities.Activities2D.MemoryMatch.Physicals;

/// <summary>The button that deals new cards. Only games outside the world show it.</summary>
public sealed class MemoryMatchShuffleButton(Scope scope) : MemoryMatchRestartButton(scope)
{
    /// <summary>The vertical position in the World edition, as a fraction of the parent's height. No game there shows the button at present.</summary>
    private const float AnchorYInWorldEdition = 0.8f;

    public override object PrefabKey => Templates.ShuffleButton;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        if (!WrenfoldApp.IsWorld)
            return;
        var rect = SceneObject.Get<UiRect>()!;
        rect.AnchorMin = rect.AnchorMin with { Y = AnchorYInWorldEdition };
        rect.AnchorMax = rect.AnchorMax with { Y = AnchorYInWorldEdition };
        rect.AnchoredPosition = Vector2.Zero;
    }
}
