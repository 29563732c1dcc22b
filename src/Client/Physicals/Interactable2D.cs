using System;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>A 2D object with events for taps, which nothing raises. Not used at present.</summary>
public sealed class Interactable2D : Physical2D
{
    public Interactable2D(Scope scope) : base(scope)
    {
    }

    /// <inheritdoc cref="Physical(SceneObject, Scope, bool)"/>
    public Interactable2D(SceneObject sceneObject, Scope scope, bool preserveSceneObject) : base(sceneObject, scope, preserveSceneObject)
    {
    }

#pragma warning disable CS0067 // Nothing raises the events.
    public new event Action? OnMouseDown;

    public event Action? OnClick;

    public event Action? OnHold;
#pragma warning restore CS0067

    public override object? PrefabKey => null;
}
