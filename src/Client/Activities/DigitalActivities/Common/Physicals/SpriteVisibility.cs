using GameEngine;
using Tech.Engine;

namespace Client.Activities.DigitalActivities.Common.Physicals;

/// <summary>Shows and hides all sprites of a piece, which stays active meanwhile.</summary>
public static class SpriteVisibility
{
    public static void ShowSprites(this Physical2D piece, bool shown) =>
        piece.SceneObject.GetBelow<SpriteRenderer>(inactiveToo: true).ForEach(renderer => renderer.Enabled = shown);
}
