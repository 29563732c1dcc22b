/*
 * Wraps a canvas prefab as a button that runs one given action at each click; it starts inactive,
 * so its owner has to activate it before it can be used.
 */
using System;
using Client.Activities.DigitalActivities.Common.UIs;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Activities2D.MemoryMatch.Physicals;

/// <summary>One of the teacher's buttons beside the table.</summary>
public sealed class MemoryMatchMenuButton(Scope scope, object prefabKey, Action pressed) : CanvasPiece(scope, prefabKey)
{
    public void SetSprite(Sprite sprite) => SceneObject.Get<UiImage>()!.Sprite = sprite;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObject.Get<UiButton>()!.Clicked += pressed;
        SetActive(false);
    }
}
