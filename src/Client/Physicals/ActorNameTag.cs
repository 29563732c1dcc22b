using GameEngine;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>The name of an actor, which floats above the actor's head.</summary>
public abstract class ActorNameTag(Scope scope) : BaseNameTag(scope)
{
    /// <summary>The render queue of the names, which are drawn after ordinary transparent objects.</summary>
    private const int NameQueue = 3004;

    private Actor _actor = null!;

    protected sealed override bool DefaultOn => true;

    protected sealed override bool UpdateVisibility => true;

    /// <summary>Keeps the tag above an actor's head.</summary>
    protected void AttachTo(Actor actor) => _actor = actor;

    /// <summary>Writes a name on its board.</summary>
    protected void WriteName(WorldText text, string name)
    {
        const float Margin = 0.12f;
        Write(text, name, text.SceneObject.Find("Board")?.Get<SpriteRenderer>(), Margin);
        text.FontMaterial.Queue = NameQueue;
    }

    protected sealed override void Place()
    {
        Position = _actor.Top;
        base.Place();
    }
}
