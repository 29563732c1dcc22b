using System;
using System.Collections.Generic;
using Client.Layouts.Activities.Firework.UIs.FireworkGameHud;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Firework.Physicals;

/// <summary>Collects a rocket for each round that was won at the first try.</summary>
public sealed class FireworkGameHud(Scope scope) : Physical(scope)
{
    private readonly Stack<SceneObject> _rocketIcons = [];
    private FireworkGameHudLayout _layout = null!;

    public int RocketCount
    {
        get => _rocketIcons.Count;
        set
        {
            while (_rocketIcons.Count < value)
                _rocketIcons.Push(NewIcon());
            while (_rocketIcons.Count > value)
                _rocketIcons.Pop().Destroy();
        }
    }

    public override object PrefabKey => Assets.Activities.Firework.UIs.FireworkGameHud;

    public override bool CanvasObject => true;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new FireworkGameHudLayout(SceneObject);
        _layout.FireworkIcon.Active = false;

        // Stay behind the tutor and his overlay.
        Transform.SiblingIndex = Math.Max(Transform.SiblingIndex - 1, 0);
    }

    private SceneObject NewIcon()
    {
        var icon = _layout.FireworkIcon.Clone();
        icon.Transform.ResetLocalTransform(_layout.FireworkAccumulation.Transform);
        icon.Active = true;
        return icon;
    }
}
