using System.Numerics;
using Client.Animations.Activities.GMSequence.Background3.GM_background;
using Client.Layouts.Sequences.GrowthMindset.Physicals.Background.GM_background;
using Tech.Engine;
using Tech.Flow;

namespace Client.Sequences.GrowthMindset;

/// <summary>The sky with rainbow and stars that opens behind the avatar.</summary>
public sealed class Background1(Scope scope) : Physical(scope)
{
    private static readonly Vector3 BeforeCamera = new(0, -2.22f, 4.74f);

    public override object PrefabKey => Assets.Sequences.GrowthMindset.Physicals.Background.GMBackground;

    private GMBackgroundLayout Layout => field ??= new GMBackgroundLayout(SceneObject);

    public void Init(Physical camera, bool withGlow)
    {
        SetParentAndReset(camera.SceneObject);
        LocalPosition = BeforeCamera;
        Layout.GMBackgroundRainbowGlowParticleSystem.SceneObject.Active = withGlow;
    }

    public Transient WipeOut()
    {
        AnimationUtility.Play(Layout.GMBackgroundAnimator, GMBackgroundAnimations.GMBackgroundEnd);
        return NewTimerf(AnimationUtility.GetCurrentClipLengthSeconds(Layout.GMBackgroundAnimator));
    }

    public void StopEmittingParticles() =>
        Layout.GMBackgroundRainbowGlowParticleSystem.Emission = Layout.GMBackgroundStarsParticleSystem.Emission = false;
}
