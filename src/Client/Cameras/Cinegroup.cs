using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Enums;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Cinecameras;

/// <summary>A virtual camera that keeps several points of the world in view.</summary>
public sealed class Cinegroup : Physical
{
    private const float TargetRadiusMetres = 0.5f;

    /// <summary>Creates a group without targets and without a camera. <see cref="Spawn"/> adds both.</summary>
    public Cinegroup(string name, Scope scope, GroupCentre mode) : base(scope)
    {
        State = PhysicalState.Loaded;
        Instantiate();
        SceneObjectName = name;
        TargetGroup = AddChild("Focus").SceneObject.Add<TargetGroup>();
        TargetGroup.CentreMode = mode;
    }

    public override object? PrefabKey => null;

    public Cinecamera Cinecamera { get; private set; } = null!;

    public TargetGroup TargetGroup { get; }

    public GroupFraming LookTransposer { get; } = new();

    /// <summary>Not used at present.</summary>
    public Vector3 CameraHorizontalAngle
    {
        get => TargetGroup.Transform.Forward;
        set => TargetGroup.Transform.Rotation = Rotations.Looking(value, Vector3.UnitY);
    }

    /// <summary>The fraction of the view that the group fills. Not used at present.</summary>
    public float GroupFrameSize
    {
        get => LookTransposer.Size;
        set => LookTransposer.Size = value;
    }

    /// <summary>Creates a group and its camera, which starts with the current view. All ground positions are framed at the same height.</summary>
    public static Cinegroup Spawn(
        Scope scope, IEnumerable<Vector3>? groundPositions, IEnumerable<Vector3>? otherPositions, string groupName, GroupCentre mode, LerpMode blendIn)
    {
        Vector3[] ground = [.. groundPositions ?? []];
        var height = ground.Length > 0 ? ground.Average(static place => place.Y) : 0;
        var group = new Cinegroup(groupName + " (Group)", scope, mode);
        var targets = group.TargetGroup.Targets;
        foreach (var place in ground.Select(place => place with { Y = height + TargetRadiusMetres }).Concat(otherPositions ?? []))
            targets.Add(group.CreateTarget("Target " + targets.Count, place, 1, TargetRadiusMetres));
        group.AddCamera(groupName + " Camera", blendIn);
        return group;
    }

    public GroupTarget CreateTarget(string name, Vector3 position, float weight, float radius)
    {
        var target = AddChild(name);
        target.Position = position;
        return new GroupTarget(target, weight, radius);
    }

    public void Delete(LerpMode blendOutMode)
    {
        Cinecamera.Delete(blendOutMode);
        Delete();
    }

    /// <summary>Not used at present.</summary>
    public void Delete(CameraBlend blendOutDefinition)
    {
        Cinecamera.Delete(blendOutDefinition);
        Delete();
    }

    private void AddCamera(string name, LerpMode blendIn)
    {
        Cinecamera = SetDependant(new Cinecamera(Scope, name, GameCamera.VirtualCameraRender, blendIn));
        Cinecamera.VirtualCamera.LookAt = TargetGroup.Transform;
        Cinecamera.VirtualCamera.Framing = LookTransposer;
    }

    private Transform AddChild(string name)
    {
        var child = new SceneObject(name).Transform;
        child.SetParent(Transform, keepWorld: false);
        return child;
    }
}
