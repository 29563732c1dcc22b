/*
 * Controls a ball's picture, velocity and kinematic state through the layout that PostInstantiate
 * builds from its scene object. Spawn clones this ball and puts the picture on the clone, while
 * MoveTo hands a linear tween to Glidex.
 */
using System.Numerics;
using Client.Layouts.Common.Physicals.SolidSprite;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>A ball with a picture on it, which can be thrown. Not used at present.</summary>
public sealed class SolidSprite(Scope scope) : Interactable(scope)
{
    private SolidSpriteLayout _layout = null!;

    public override object PrefabKey => Assets.Common.Physicals.SolidSprite;

    public bool IsKinematic
    {
        get => _layout.Rigidbody.IsKinematic;
        set => _layout.Rigidbody.IsKinematic = value;
    }

    public SolidSprite Spawn(Texture texture)
    {
        var ball = this.Clone();
        ball.SetImage(texture);
        return ball;
    }

    public void SetImage(Texture texture) => _layout.Sphere.Material!.MainTexture = texture;

    public void SetVelocity(Vector3 velocity) => _layout.Rigidbody.Velocity = velocity;

    /// <param name="time">The duration of the movement, in milliseconds.</param>
    public Transient MoveTo(Vector3 position, float time) => Glidex.MoveTo(SceneObject, position, time / 1000, Glidex.EaseType.linear);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        // IsKinematic, SetImage and SetVelocity use this field without a null check, so it must be
        // set before they are called.
        _layout = new SolidSpriteLayout(SceneObject);
    }
}
