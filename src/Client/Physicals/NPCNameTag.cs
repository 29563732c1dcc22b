using System.Numerics;
using Client.Layouts.World.Physicals.Actors.NameTagNPC;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>The name tag of an NPC or a story character, with an optional portrait.</summary>
public sealed class NPCNameTag(Scope scope) : BaseNameTag(scope)
{
    public const float NameTagEnterAnimTime = 0.667f;
    public const float NameTagExitAnimTime = 0.533f;

    private const float IconHeightMetres = 0.34f;

    /// <summary>The width of the part of the board that the portrait's round frame covers, in metres.</summary>
    private const float FrameOverlap = 0.04f;

    private NameTagNPCLayout _layout = null!;

    public override object PrefabKey => Assets.World.Physicals.Actors.NameTagNPC;

    protected override float LetterHeight => 0.145f;

    protected override bool DefaultOn => true;

    protected override bool UpdateVisibility => true;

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
        portrait.Transform.LocalScale = new Vector3(IconHeightMetres / icon.Size.Y);
        frame.LocalPosition = new Vector3(-_layout.Name.MeshBounds.Size.X / 2 - IconHeightMetres / 2 - FrameOverlap, 0, 0);
    }

    protected override void CreateLayout() => _layout = new NameTagNPCLayout(SceneObject);

    protected override Transient ShowAnimationTransient() => Play(_layout.Animator, "NameTagNPCEnter", NameTagEnterAnimTime);

    protected override Transient HideAnimationTransient() => Play(_layout.Animator, "NameTagNPCExit", NameTagExitAnimTime);
}
