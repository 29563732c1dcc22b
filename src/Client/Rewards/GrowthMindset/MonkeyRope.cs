using Client.Animations.Activities.GMSequence.Rope.RopeController;
using Client.Layouts.Sequences.GrowthMindset.Physicals.Rope.Rope;
using Tech.Engine;

namespace Client.Sequences.GrowthMindset;

/// <summary>The vine on which the tutor swings. Its animations are synchronised with his.</summary>
public sealed class MonkeyRope(Scope scope) : Physical(scope)
{
    public override object PrefabKey => Assets.Sequences.GrowthMindset.Physicals.Rope.Rope;

    private RopeLayout Layout => field ??= new RopeLayout(SceneObject);

    public void PlayRopeSwingIn() => AnimationUtility.Play(Layout.RopeAnimator, RopeControllerAnimations.GmSwingIn);

    /// <summary>Not used at present.</summary>
    public void Pause(bool shouldPause) => Layout.RopeAnimator.Speed = shouldPause ? 0 : 1;

    public void PlayRopeSwingOut() => AnimationUtility.Play(Layout.RopeAnimator, RopeControllerAnimations.GmExit);
}
