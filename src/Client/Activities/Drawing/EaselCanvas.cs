/*
 * Forwards range, position, permission and taps to the easel passed in, so that the picture and
 * its easel react as one. PostInstantiate builds the layout and the particle pause from the scene
 * object, so Paint and Reveal may be called only after that. Paint comes first and fills both
 * sprites while the painting is hidden; Reveal then shows it in place of the empty one.
 */
using System.Numerics;
using Client.Layouts.Activities.Drawing.Physicals.Canvas;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.Drawing.Physicals;

namespace Client.Activities.Drawing;

/// <summary>The painting on an easel. A tap on it is a tap on the easel.</summary>
public sealed class EaselCanvas(Scope scope, Easel easel) : Interactable(scope)
{
    /// <summary>
    /// Null until PostInstantiate has run, so Suspend and Resume skip it if they are called
    /// earlier.
    /// </summary>
    private ParticlePause? _splats;

    public CanvasLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Templates.Canvas;

    public override Vector3 InteractionPoint => easel.InteractionPoint;

    public override Quaternion InteractRotation => easel.InteractRotation;

    public override float InteractRange => easel.InteractRange;

    public override bool CanInteract() => easel.CanInteract();

    public override void PreInteract(Actor actor)
    {
        base.PreInteract(actor);
        easel.PreInteract(actor);
    }

    public override void Interact(Actor actor)
    {
        base.Interact(actor);
        easel.Interact(actor);
    }

    public override void Suspend()
    {
        base.Suspend();
        _splats?.Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        _splats?.Resume();
    }

    /// <summary>Composes the picture, which stays hidden until <see cref="Reveal"/>.</summary>
    public void Paint(Sprite backdrop, Sprite subject)
    {
        Layout.BackdropImage.Sprite = backdrop;
        Layout.PositionImage.Sprite = subject;
        Layout.PaintingSceneObject.Active = false;
    }

    public void Reveal()
    {
        Layout.EmptyPaintingSceneObject.Active = false;
        Layout.PaintingSceneObject.Active = true;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new CanvasLayout(SceneObject);
        // Built after the layout, which supplies both systems. On resume, only those that were
        // playing when the canvas was suspended start again.
        _splats = new ParticlePause(Layout.PaintSplatIdleParticleSystem, Layout.SplatsParticleSystem);
    }
}
