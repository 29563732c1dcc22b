using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Cinecameras;
using Client.EditorWorldData.RuntimeObjects;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.InteractiveWorld;

/// <summary>An interactive prop that the player walks to and uses, such as a bench, a fountain or a flower bed.</summary>
public class NewInteractiveObject : Interactable
{
    public const float NameTagHeightOffset = 0.38f;

    // The player has to stand exactly at the interaction point, but the end of a path is not exact to the last digit.
    private const float Reach = 0.01f;

    private readonly NewInteractiveRuntimeObject _data;
    private InteractiveObjectNameTag? _nameTag;
    private Cinecamera? _interactedCamera;
    private Ride? _ride;
    private List<NewInteractiveProp> _propInstances = [];

    /// <summary>Creates a prop that loads its own template.</summary>
    public NewInteractiveObject(NewInteractiveRuntimeObject data, Area scope) : base(scope)
    {
        _data = data;
        Area = scope;
        Props = MakeProps(data, scope);
    }

    /// <summary>Wraps an object of the area's scene.</summary>
    public NewInteractiveObject(NewInteractiveRuntimeObject data, Area scope, SceneObject sceneObject)
        : base(sceneObject, scope, preserveSceneObject: false)
    {
        _data = data;
        Area = scope;
        Props = MakeProps(data, scope);
        ReadAnimationTables();
        RevealPlayerBehindThing();
    }

    public NewInteractiveRuntimeObject Record => _data;

    /// <summary>The masters of the hand props.</summary>
    public List<NewInteractiveProp> Props { get; }

    /// <summary>The seconds for which the hand props stay after an interaction.</summary>
    public float PropLifetime => _data.PropLifetime;

    /// <summary>Whether the interaction lasts until the player taps elsewhere.</summary>
    public bool UsesLoopingAnimation => _data.UsesLoopingAnimation;

    public override object? PrefabKey => _data.PrefabType;

    public override Vector3 InteractionPoint => _data.InteractionPoint;

    public override float InteractRange => Reach;

    public override Quaternion InteractRotation => _data.InteractionPointRotation;

    protected Area Area { get; }

    /// <summary>Interactive props cannot be used during an activity, because its animator controller lacks their animations.</summary>
    public override bool CanInteract() => !GameManager.PlayerIsInActivity();

    public override void Interact(Actor actor)
    {
        base.Interact(actor);
        if (_data.InteractedCamera is { } camera)
        {
            _interactedCamera?.Delete();
            _interactedCamera = new Cinecamera(Scope, "Interacted Camera", camera, _data.InteractedCameraLerpMode);
        }

        _nameTag?.SetNameTagEnabled(false);
        _propInstances.ForEach(static prop => prop.Delete());
        _propInstances = Props.ConvertAll(static prop => prop.Clone());
        if (_data.PlayerAnimation is { } animation)
            Play(actor, animation);
        if (SceneObject.Find("Seat") is { } seat)
            _ride = SetDependant(new Ride(actor, seat.Transform));
        if (SceneObject.Get<Animator>() is { } animator)
        {
            // From 0 to 99, so that an animator can choose among reactions by percentage.
            animator.SetInt("RandomInteraction", Rand.NextInt(100));
            animator.ResetTrigger("Exit");
            animator.SetTrigger("Enter");
        }

        InteractiveWorldController.ReportTap(_data.Name);
    }

    public override void EndInteraction()
    {
        base.EndInteraction();
        if (IsDeleted)
            return;
        _ride?.GetOff();
        SceneObject.Get<Animator>()?.SetTrigger("Exit");
        if (_interactedCamera is { } camera)
            NewTimerf(_data.InteractedCameraExitDelay).Deleted += _ => camera.Delete(_data.InteractedCameraLerpMode);
        if (UsesLoopingAnimation)
            StartLifetime();
        _nameTag?.SetNameTagEnabled(true);
    }

    /// <summary>Deletes the hand props after <see cref="PropLifetime"/>.</summary>
    public void StartLifetime()
    {
        var lifetime = NewTimerf(PropLifetime);
        _propInstances.ForEach(prop => lifetime.SetDependant(prop));
    }

    /// <summary>The height in the world of the highest visible point, with the models in their rest pose; at least 0.</summary>
    public float GetTallestPoint() => MathF.Max(0, FindRestingBounds().Max.Y);

    protected override IEnumerator LoadInternal()
    {
        if (string.IsNullOrEmpty(_data.CustomNameTag))
            yield break;
        _nameTag = SetDependant(new InteractiveObjectNameTag(Area));
        yield return _nameTag.Load();
        if (SceneObject != null)
            CreateNameTag();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObjectName = "InteractiveObject_" + _data.Name;
        Position = _data.Position;
        Rotation = _data.Rotation;
        LocalScale = _data.LocalScale;
        RevealPlayerBehindThing();
        if (SceneObject.Get<Renderer>() is { } renderer)
        {
            renderer.LightMapIndex = _data.LightmapIndex + Area.LightMapIndex;
            renderer.LightMapPlace = _data.LightmapScaleOffset;
            renderer.RealtimeLightMapIndex = _data.RealtimeLightmapIndex;
            renderer.RealtimeLightMapPlace = _data.RealtimeLightmapScaleOffset;
        }

        if (_nameTag != null)
            CreateNameTag();
    }

    protected override void Step()
    {
        if (!SceneObject.Exists())
            return;
        if (_nameTag is { IsInstatiated: true } && GameWorldRuntime.PlayerOrNull is { IsInstatiated: true } player)
            _nameTag.ShowNear(player, this);
        base.Step();
    }

    private static List<NewInteractiveProp> MakeProps(NewInteractiveRuntimeObject data, Area area)
    {
        if (data.PropTypes != null)
            return [.. data.PropTypes.Select((key, i) => new NewInteractiveProp(key, data.PropBones![i], area))];
        return data.PropType != null ? [new NewInteractiveProp(data.PropType, area)] : [];
    }

    /// <summary>Lets the player show through a thing, but not through an animal. The hair of a child behind a horse would look like a wound.</summary>
    private void RevealPlayerBehindThing()
    {
        if (SceneObject.GetBelow<SkinnedMeshRenderer>(inactiveToo: true).Count == 0)
            RevealPlayerBehind();
    }

    private void Play(Actor actor, Animation animation)
    {
        var playing = actor.NewAnimation(animation);
        if (UsesLoopingAnimation)
            return;
        playing.Deleted += _ =>
        {
            EndInteraction();
            StartLifetime();
        };
    }

    /// <summary>Returns the bounds of the visible object in the world. Those of a skinned mesh would contain all poses of its animations.</summary>
    private Bounds FindRestingBounds()
    {
        Bounds? all = null;
        foreach (var renderer in SceneObject.GetBelow<Renderer>())
        {
            if (renderer is ParticleSystem)
                continue;
            var part = renderer is SkinnedMeshRenderer { SharedMesh: { } mesh } ? mesh.Bounds.Transformed(renderer.Transform.ToWorld) : renderer.Bounds;
            all = all?.With(part) ?? part;
        }

        return all ?? new Bounds(Position, Position);
    }

    private void CreateNameTag()
    {
        var top = GetTallestPoint();
        var middle = FindRestingBounds().Centre;
        _nameTag!.Instantiate();
        _nameTag.SceneObjectName = _data.CustomNameTag + "_NameTag";
        _nameTag.Initialise(_data.CustomNameTag!);
        // The object's own position is that of its foot. A kite, for example, flies far beside it.
        _nameTag.Position = middle with { Y = top + NameTagHeightOffset };
        _nameTag.SetParent(this);
    }
}
