using System.Numerics;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.MemoryMatch_.UI;

namespace Client.Activities.Activities2D.MemoryMatch.Physicals;

/// <summary>The teacher's button that deals new cards.</summary>
public sealed class MemoryMatchShuffleButton(Scope scope) : MemoryMatchRestartButton(scope)
{
    private const float HeightInWorld = 0.8f;

    public override object PrefabKey => Templates.ShuffleButton;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        if (!WrenfoldApp.IsWorld)
            return;
        var rect = SceneObject.Get<UiRect>()!;
        rect.AnchorMin = rect.AnchorMin with { Y = HeightInWorld };
        rect.AnchorMax = rect.AnchorMax with { Y = HeightInWorld };
        rect.AnchoredPosition = Vector2.Zero;
    }
}
