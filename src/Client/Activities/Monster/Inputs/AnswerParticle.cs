using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Assets.Activities.Monster.Physicals_;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Monster.Inputs;

/// <summary>Base of the two particle effects of a spell, between which its look is blended.</summary>
public abstract class AnswerParticle(Scope scope) : Physical(scope)
{
    private Dictionary<ParticleSystem, float> _fullRates = [];
    private List<LerpRenderer> _renderLerps = [];
    private float _emission;

    /// <summary>The strength of the effect, from 0 to 1.</summary>
    public float Emission
    {
        get => _emission;
        set
        {
            _emission = value;

            // The effects are deleted with the answer's SpellHint. That can happen before the answer explodes, because the hint also depends on the camera.
            if (IsDeleted)
                return;

            foreach (var (system, rate) in _fullRates)
                system.Rate = value * rate;

            foreach (var lerp in _renderLerps)
                lerp.Emission = value;

            RefreshName();
        }
    }

    /// <summary>Links the renderers that have the same name in both effects, so that one takes over from the other at the same size.</summary>
    public static void Pair(AnswerParticle min, AnswerParticle max)
    {
        var fullLooks = max.GetRenderersByName();
        min._renderLerps = [];
        max._renderLerps = [];
        foreach (var (name, small) in min.GetRenderersByName())
        {
            if (!fullLooks.TryGetValue(name, out var full))
                continue;

            var smallScale = small.Transform.LocalScale;
            var fullScale = full.Transform.LocalScale;
            min._renderLerps.Add(new LerpRenderer(small, fullScale, smallScale, tiebreaker: false));
            max._renderLerps.Add(new LerpRenderer(full, smallScale, fullScale, tiebreaker: true));
        }
    }

    public void Attach(Transform parent)
    {
        Transform.SetParent(parent, keepWorld: false);
        LocalRotation = Quaternion.Identity;
        LocalPosition = Vector3.Zero;
    }

    /// <summary>Removes all living particles. Not used at present.</summary>
    public void Clear()
    {
        foreach (var system in _fullRates.Keys)
            system.Clear(withChildren: false);
    }

    public void RefreshName() => SceneObjectName = $"{GetType().Name} {PrefabKey} {(int)(_emission * 100)}%";

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _fullRates = SceneObject.GetBelow<ParticleSystem>(inactiveToo: true).ToDictionary(static system => system, static system => system.Rate);
        Emission = 0;
        SceneObject.GetBelow<RigidBody>(inactiveToo: true).ForEach(static body => body.Destroy());
        SceneObject.GetBelow<Collider>(inactiveToo: true).ForEach(static collider => collider.Destroy());
    }

    private Dictionary<string, Renderer> GetRenderersByName() =>
        SceneObject.GetBelow<Renderer>(inactiveToo: true).Distinct(new UniqueName()).ToDictionary(static renderer => renderer.Name);

    /// <summary>The small look of a spell.</summary>
    public sealed class Min(Scope scope) : AnswerParticle(scope)
    {
        public override object PrefabKey => Spells.MagicProjectileMin;
    }

    /// <summary>The full look of a spell.</summary>
    public sealed class Max(Scope scope) : AnswerParticle(scope)
    {
        public override object PrefabKey => Spells.MagicProjectileMax;
    }
}
