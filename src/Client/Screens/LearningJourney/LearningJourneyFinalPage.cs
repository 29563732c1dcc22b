using Client.Layouts.Screens.LearningJourney.LearningJourneyFinalPage;
using Tech.Engine;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Master_Bank.sfx.Activities.LearningJourney;

namespace Client.Screens.LearningJourney;

/// <summary>The last page: the castle, which opens when the child first gets there and leads into the world.</summary>
public sealed class LearningJourneyFinalPage(Scope scope) : LearningJourneyPage(scope)
{
    private const float FocusedDelay = 1;
    private const string UnlockAnimName = "CastleUnlock";

    private LearningJourneyFinalPageLayout _layout = null!;
    private bool _alreadyUnlocked;

    public override object PrefabKey => Assets.Screens.LearningJourney.LearningJourneyFinalPage;

    public override void SetFocused(bool focused)
    {
        if (!focused || _alreadyUnlocked)
            return;
        _alreadyUnlocked = true;
        NewScheduleOncef(FocusedDelay, ActivateUnlockAnimation);
    }

    public void ActivateUnlockAnimation()
    {
        _layout.WhatsNextTextSceneObject.Active = _layout.EnterGWButton.SceneObject.Active = true;
        SceneObject.Find("Lock")!.Active = false;
        _layout.LearningJourneyFinalPageAnimator.Play(UnlockAnimName);
        FMODEvent.PlayOneShot(Scope, Sounds.sfx_UnlockWorld);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningJourneyFinalPageLayout(SceneObject);
        _layout.EnterGWButton.OnClick += Click;
    }
}
