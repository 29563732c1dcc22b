using System;
using System.Numerics;
using Client.Animations.Activities.GMSequence.Background3.GM_background;
using Client.Layouts.Sequences.GrowthMindset.Physicals.Background.GM_background;
using Tech.Engine;
using Tech.Flow;

namespace Client.Sequences.GrowthMindset;

/// <summary>The backdrop of the growth mindset sequence, a sky with a rainbow and stars.</summary>
public sealed class Background1(Scope scope) : Physical(scope)
{
    private static readonly Vector3 OffsetFromCamera = new(0, -2.22f, 4.74f);

    public override object PrefabKey => Assets.Sequences.GrowthMindset.Physicals.Background.GMBackground;

    private GMBackgroundLayout Layout => field ??= new GMBackgroundLayout(SceneObject);

    public void Init(Physical camera, bool withGlow)
    {
        SetParentAndReset(camera.SceneObject);
        LocalPosition = OffsetFromCamera;
        Layout.GMBackgroundRainbowGlowParticleSystem.SceneObject.Active = withGlow;
    }

    /// <summary>Fills the same part of the view when the camera changes its field of view, so that the edges of the pictures stay out of sight.</summary>
    public void AdaptToFieldOfView(float oldDegrees, float newDegrees)
    {
        var growth = MathF.Tan(float.DegreesToRadians(newDegrees) / 2) / MathF.Tan(float.DegreesToRadians(oldDegrees) / 2);
        var scale = new Vector3(growth, growth, 1);
        LocalScale = scale;
        LocalPosition = OffsetFromCamera * scale;
    }

    /// <summary>Plays the closing animation. The returned transient ends with it.</summary>
    public Transient WipeOut() => NewTimer(Layout.GMBackgroundAnimator.PlayTimed(GMBackgroundAnimations.GMBackgroundEnd));

    public void StopEmittingParticles()
    {
        Layout.GMBackgroundRainbowGlowParticleSystem.Emission = false;
        Layout.GMBackgroundStarsParticleSystem.Emission = false;
    }
}
