using System.Numerics;
using Client.Layouts.World.Physicals.Actors.NameTagNPC;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>The name tag of an NPC or a story character, with an optional portrait.</summary>
public sealed class NPCNameTag(Scope scope) : ActorNameTag(scope)
{
    public const float NameTagEnterAnimTime = 0.667f;
    public const float NameTagExitAnimTime = 0.533f;

    // Both lengths are in the units of the name's text, because the template scales the text and the portrait.
    private const float IconHeight = 0.34f;

    /// <summary>The gap between the portrait and the name. The portrait's round frame fills it.</summary>
    private const float PortraitGap = 0.04f;

    private NameTagNPCLayout _layout = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.NameTagNPC;

    public void Initialise(Actor actor, string name, Sprite? icon = null)
    {
        AttachTo(actor);
        WriteName(_layout.Name, name);
        var portrait = _layout.IconSpriteRenderer;
        var frame = portrait.Transform.Parent!;
        frame.SceneObject.Active = icon != null;
        if (icon == null)
            return;
        portrait.Sprite = icon;
        portrait.Transform.LocalScale = new Vector3(IconHeight / icon.Size.Y);
        frame.LocalPosition = new Vector3(-_layout.Name.MeshBounds.Size.X / 2 - IconHeight / 2 - PortraitGap, 0, 0);
    }

    protected override void CreateLayout() => _layout = new NameTagNPCLayout(SceneObject);

    protected override Transient ShowAnimationTransient() => Play(_layout.Animator, "NameTagNPCEnter", NameTagEnterAnimTime);

    protected override Transient HideAnimationTransient() => Play(_layout.Animator, "NameTagNPCExit", NameTagExitAnimTime);
}
