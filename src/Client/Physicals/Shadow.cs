using System;
using System.Numerics;
using Client.Areas;
using Client.Layouts.Common.Physicals.Shadow;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>The soft round shadow under a character or a learning object, which follows it.</summary>
public sealed class Shadow : Physical
{
    /// <summary>The height above the ground that prevents z-fighting, in metres.</summary>
    public const float ZFightingOffset = 0.002f;

    private const string BoneName = "skin_shadow_jnt";
    private const string BodyName = "skin_joint_group";
    private const float NavMeshSearchMetres = 100;

    private static Scope? _masterScope;

    private bool _hasShadowBone;

    /// <summary>The body of the owner, which animations can move away from the owner's position: into a bed or down a slide.</summary>
    private Transform? _body;

    private Shadow(Scope scope) : base(scope)
    {
    }

    /// <summary>The ways to determine the height of a shadow.</summary>
    public enum Anchor
    {
        /// <summary>Not used at present.</summary>
        Y0 = 0,

        Feet = 1,

        /// <summary>Not used at present.</summary>
        NavMesh = 2,

        /// <summary>The lower side of the box collider. Not used at present.</summary>
        ZBottom = 3,
    }

    public override object PrefabKey => Assets.Common.Physicals.Shadow;

    /// <summary>Not used at present.</summary>
    public ShadowLayout Layout { get; private set; } = null!;

    /// <summary>Creates the master of all shadows, which loads with the scope.</summary>
    public static Shadow Initialize(Scope scope)
    {
        _masterScope = scope;
        return new Shadow(scope);
    }

    public static Shadow Create(Physical target, Anchor anchor = Anchor.Feet)
    {
        var scope = _masterScope is { IsDeleted: false } ? _masterScope : throw new InvalidOperationException("Shadow.Initialize() has not been called.");
        var shadow = target.SetDependant(scope.CloneMaster<Shadow>());
        shadow.SetParent(target);
        shadow.SceneObjectName = target.SceneObjectName + "_shadow";
        var joints = target.SceneObject.GetBelow<Transform>(inactiveToo: true);
        var bone = joints.Find(static joint => joint.Name == BoneName);
        shadow._body = bone == null ? joints.Find(static joint => joint.Name == BodyName) : null;
        shadow._hasShadowBone = bone != null;
        var followed = bone ?? target.Transform;
        shadow.NewService().Tick += () => shadow.SnapTo(followed, anchor);
        shadow.SnapTo(followed, anchor);
        return shadow;
    }

    public void SnapTo(Transform transform, Anchor anchor)
    {
        if (!transform.Exists())
            return;
        SetActive(transform.SceneObject.ActiveInScene);
        Position = Below(transform, anchor) + new Vector3(0, ZFightingOffset, 0);
        if (_body.Exists())
            Position = _body.Position.SetY(Position.Y);
        if (_hasShadowBone)
            LocalScale = transform.LocalScale;
    }

    /// <summary>Not used at present.</summary>
    public void SetScale(Vector3 scale) => LocalScale = scale;

    /// <summary>Not used at present.</summary>
    public void SetScale(float scale) => SetScale(new Vector3(scale));

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new ShadowLayout(SceneObject);
    }

    private static Vector3 Below(Transform transform, Anchor anchor) => anchor switch
    {
        Anchor.Y0 => transform.Position.SetY(0),
        Anchor.Feet => transform.Position,
        Anchor.NavMesh => OnGround(transform.Position),
        Anchor.ZBottom => transform.Position - new Vector3(0, transform.Get<BoxCollider>()!.Size.Y / 2, 0),
        _ => throw new NotImplementedException(anchor.ToString()),
    };

    private static Vector3 OnGround(Vector3 point)
    {
        var mask = NavMeshMasks.Of(AreaManager.Instance?.Current?.AreaName);
        return Navigation.NearestPoint(point, NavMeshSearchMetres, mask, out var ground) ? ground : point.SetY(0);
    }
}
