/*
 * Keeps the picture hidden until the first SetPicture call, which reveals it, swaps the texture
 * and starts the spin with its sound.
 */
using Client.Animations.Activities.Firework.Physicals.FireworkSignInternals.Animations.FireworkSignController;
using Client.Layouts.Activities.Firework.Physicals.FireworkSign;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Activities.Firework.Physicals;

/// <summary>The board that spins round to show the picture of a round's word.</summary>
public sealed class FireworkSign(Scope scope) : Physical(scope)
{
    private readonly FMODEvent _spinSound = new(FMOD.Banks.Firework.sfx.Activities.Firework.BoardRotate, scope, fadeOutOnStop: true);
    /// <summary>
    /// Assigned in PostInstantiate; Picture and SetPicture dereference it, so neither works before
    /// that.
    /// </summary>
    private FireworkSignLayout _layout = null!;

    public SceneObject Picture => _layout.Picture;

    public override object PrefabKey => Assets.Activities.Firework.Physicals.FireworkSign;

    /// <summary>Turns the board round to a picture, with its sound.</summary>
    public void SetPicture(Texture? picture)
    {
        Picture.Active = true;
        // The texture changes at once, before the spin starts, not halfway through the turn. A
        // null picture clears the texture but leaves the object active.
        _layout.PictureMeshRenderer.Material!.MainTexture = picture;
        AnimationUtility.Play(_layout.Animator, FireworkSignControllerAnimations.SignSpin);
        _spinSound.Play();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new FireworkSignLayout(SceneObject);
        Picture.Active = false;
    }
}
