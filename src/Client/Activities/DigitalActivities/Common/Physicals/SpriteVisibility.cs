using GameEngine;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.Common.Physicals;

/// <summary>Hides pieces that lie on the table already, but are dealt one after the other.</summary>
public static class SpriteVisibility
{
    public static void ShowSprites(this Physical2D piece, bool shown) =>
        piece.SceneObject.GetBelow<SpriteRenderer>(inactiveToo: true).ForEach(renderer => renderer.Enabled = shown);
}
