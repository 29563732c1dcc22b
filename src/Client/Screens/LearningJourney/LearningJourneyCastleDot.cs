using Client.Layouts.Screens.LearningJourney.LearningJourneyUI;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.LearningJourney;

/// <summary>Where the journey's path ends: a castle, which is grey until the child has got there.</summary>
public sealed class LearningJourneyCastleDot : LearningJourneyDot
{
    private const float FadeTweenTime = 1.5f;

    private readonly UiImage _unlocked;
    private bool _hasUnlocked;

    public LearningJourneyCastleDot(SceneObject sceneObject, Scope scope) : base(sceneObject, scope)
    {
        _unlocked = new LearningJourneyCastleDotLayout(sceneObject).UnlockedImage;
        _unlocked.Color = Color.White.WithAlpha(0);
    }

    protected override float BigFocusedScale => 1.15f;

    public override void SetFocused(bool focused)
    {
        base.SetFocused(focused);
        if (focused)
            UnlockCastle();
    }

    public void UnlockCastle()
    {
        if (!_hasUnlocked)
            this.NewGlide(FadeTweenTime, share => _unlocked.Color = Color.White.WithAlpha(share));
        _hasUnlocked = true;
    }
}
