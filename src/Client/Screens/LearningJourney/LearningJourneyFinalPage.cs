/*
 * Opens the castle once for each page object, when the page first gets the focus. SetFocused
 * records the visit and schedules ActivateUnlockAnimation, which shows the text, starts the
 * animation and plays the sound created by LoadInternal. The button that enters the world is
 * connected to the inherited Click in PostInstantiate.
 */
using System.Collections;
using Client.FMOD;
using Client.Layouts.Screens.LearningJourney.LearningJourneyFinalPage;
using Tech.Engine;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Master_Bank.sfx.Activities.LearningJourney;

namespace Client.Screens.LearningJourney;

/// <summary>The last page of a learning journey: a castle that opens on the first visit and leads into the world.</summary>
public sealed class LearningJourneyFinalPage(Scope scope) : LearningJourneyPage(scope)
{
    private const float UnlockDelaySeconds = 1;
    private const string UnlockAnimName = "CastleUnlock";

    /// <summary>The animator parameter that keeps the castle open when the page is hidden and shown again.</summary>
    private const string UnlockedParameter = "Unlocked";

    private LearningJourneyFinalPageLayout _layout = null!;
    private FMODEvent _sfxUnlockWorld = null!;
    private bool _alreadyUnlocked;

    public override object PrefabKey => Assets.Screens.LearningJourney.LearningJourneyFinalPage;

    public override void SetFocused(bool focused)
    {
        if (_alreadyUnlocked)
            return;
        // The text stays hidden until the castle opens, also when the page is told that it has no
        // focus before its first visit.
        _layout.WhatsNextTextSceneObject.Active = false;
        if (!focused)
            return;
        // Set before the delay rather than after it, so that leaving and returning within that
        // second does not schedule a second unlocking.
        _alreadyUnlocked = true;
        NewScheduleOncef(UnlockDelaySeconds, ActivateUnlockAnimation);
    }

    /// <summary>
    /// Does not check _alreadyUnlocked, so each direct call plays the animation and the sound
    /// again.
    /// </summary>
    public void ActivateUnlockAnimation()
    {
        _layout.WhatsNextTextSceneObject.Active = true;
        _layout.LearningJourneyFinalPageAnimator.SetBool(UnlockedParameter, true);
        _layout.LearningJourneyFinalPageAnimator.Play(UnlockAnimName);
        _sfxUnlockWorld.Play();
    }

    protected override IEnumerator LoadInternal()
    {
        _sfxUnlockWorld = new FMODEvent(Sounds.sfx_UnlockWorld, Scope, fadeOutOnStop: true);
        // Ends at once, without waiting for the sound to load.
        yield break;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningJourneyFinalPageLayout(SceneObject);
        _layout.EnterGWButton.OnClick += Click;
        AnimationEventFMODPlayer.AssignScope(SceneObject, Scope);
    }
}
