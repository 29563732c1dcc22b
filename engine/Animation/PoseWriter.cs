using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Writes poses to an object and its children, and remembers their original values.</summary>
internal sealed class PoseWriter(SceneObject root)
{
    private readonly Dictionary<AnimatedValue, BoundValue> _bindings = [];
    private BoundValue?[] _bound = [];
    private Vector4[] _rest = [];

    /// <summary>The clip set that is currently bound.</summary>
    public ClipSet? Set { get; private set; }

    /// <summary>The original values by slot.</summary>
    public ReadOnlySpan<Vector4> Rest => _rest;

    /// <summary>Binds the properties of a clip set to the objects, and skips those that do not exist.</summary>
    public void Bind(ClipSet set)
    {
        Set = set;
        _bound = new BoundValue?[set.Values.Length];
        _rest = new Vector4[_bound.Length];
        for (var i = 0; i < _bound.Length; i++)
        {
            var bound = FindBinding(set.Values[i]);
            bound?.CaptureRest();
            _bound[i] = bound;
            _rest[i] = bound?.Rest ?? (i < set.RotationCount ? Vector4.UnitW : Vector4.Zero);
        }
    }

    public void Write(Pose pose)
    {
        var values = pose.Values;
        for (var i = 0; i < values.Length; i++)
        {
            if (_bound[i] is { Exists: true } bound)
                bound.Write(values[i]);
        }
    }

    /// <summary>Restores the original values of all properties that were ever bound.</summary>
    public void Restore()
    {
        foreach (var bound in _bindings.Values)
        {
            if (bound.Exists)
                bound.Restore();
        }
    }

    private BoundValue? FindBinding(AnimatedValue value)
    {
        if (_bindings.TryGetValue(value, out var existing) && existing.Exists)
            return existing;
        if (root.Find(value.Path) is not { } sceneObject || Create(sceneObject, value.Property) is not { } bound)
            return null;
        _bindings[value] = bound;
        return bound;
    }

    private static BoundValue? Create(SceneObject sceneObject, string property) => property switch
    {
        AnimatedValue.Position => new BoundPositionOrScale(sceneObject.Transform, scale: false),
        AnimatedValue.Scale => new BoundPositionOrScale(sceneObject.Transform, scale: true),
        AnimatedValue.Rotation => new BoundRotation(sceneObject.Transform),
        AnimatedValue.Offset or AnimatedValue.Turn or AnimatedValue.Stretch => new BoundRelativeTransform(sceneObject.Transform, property),
        AnimatedValue.Sprite => BoundSprite.TryCreate(sceneObject),
        AnimatedValue.Active => new BoundActiveFlag(sceneObject),
        _ => MemberOf(sceneObject, property),
    };

    private static BoundMember? MemberOf(SceneObject sceneObject, string property)
    {
        // The field of view of a virtual camera is a member of its lens.
        if (property == "FieldOfView" && sceneObject.Get<VirtualCamera>() != null)
            property = "VirtualCamera.Lens.FieldOfView";
        var dot = property.IndexOf('.');
        foreach (var component in sceneObject.Components)
        {
            var type = component.GetType();
            var member = dot > 0 && type.Name == property[..dot] ? property[(dot + 1)..] : property;
            if (MemberAccess.Of(type, member) is { } access)
                return new BoundMember(component, access);
        }

        return null;
    }
}
