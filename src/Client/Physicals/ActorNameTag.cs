using System.Numerics;
using Client.Screens;
using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>The name of an actor, which floats above the actor's head.</summary>
public abstract class ActorNameTag(Scope scope) : BaseNameTag(scope)
{
    /// <summary>The render queue of the names, which are drawn after ordinary transparent objects.</summary>
    private const int NameQueue = 3004;

    /// <summary>
    /// An actor is in the foreground if it is at least this much nearer to the camera than the player, in metres. Its name would cover the player
    /// and the way.
    /// </summary>
    private const float ForegroundDistance = 2;

    private Actor _actor = null!;

    protected sealed override float LetterHeight => 0.145f;

    protected sealed override bool DefaultOn => true;

    protected sealed override bool UpdateVisibility => true;

    private protected sealed override Vector3? ActorPosition => _actor.Position;

    /// <summary>Keeps the tag above an actor's head.</summary>
    protected void AttachTo(Actor actor) => _actor = actor;

    /// <summary>Writes a name on its board.</summary>
    protected void WriteName(WorldText text, string name)
    {
        const float Margin = 0.12f;
        Write(text, name, text.SceneObject.Find("Board")?.Get<SpriteRenderer>(), Margin);
        text.FontMaterial.Queue = NameQueue;
    }

    private protected sealed override NameTagPlacement NextPlacement(Camera camera, float width) =>
        NameTagPlacement.ForActor(camera, TopOf(_actor), LetterHeight, width);

    private protected sealed override bool MustYield(Camera camera) =>
        IsInForeground(camera) || IsBehindAnother() || CoversStudent(Area, camera, _actor) || CoversFriend(Area, camera, _actor)
        || RiseAboveTrail(Area, camera) > 0;

    private bool IsInForeground(Camera camera) =>
        GameWorldRuntime.PlayerOrNull is { IsInstatiated: true } player
        && Area.Distance < Vector3.Distance(player.Position, camera.Transform.Position) - ForegroundDistance;
}
